import { useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { PickType } from '@/common/codes/AppEnumerations';
import { SGPIcon } from '@/screens/social/shared/pick_card/SGPIcon';
import { CoreUpdateCartItemAction } from '@/store/actions/cart';
import { PickUtils } from '@/store/rules/PickUtils';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { Icon } from '@/ui/icons/Icon';
import { ConfirmationModal } from '@/ui/modals/ConfirmationModal';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { UIPickUtils } from '@/ui/picks/UIPickUtils';
import { Text } from '@/ui/text/Text';

import { footerStyles } from './footerStyles';

const HIT_SLOP = { left: 20, right: 20, bottom: 20, top: 10 };

export function ParlayPickSummary() {
  const isSGP = useSelector(SportsBookSelectors.getCartPickType) === PickType.CONST_84_SAME_GAME_PARLAY_PLUS;
  const count = useSelector(SportsBookSelectors.getCartItemsCount);
  const isCoeffVisible = useSelector(SportsBookSelectors.getIsTicketParlayTotalCoeffVisible);
  const coeff = PickUtils.parseCoeff(useSelector(SportsBookSelectors.getParlayTotalCoeff));
  const confirmation = useRef<ModalHandle>(null);

  const close = () => confirmation.current?.hide();
  const deleteAll = () => {
    CoreUpdateCartItemAction.dispatchResetCart();
    close();
  };

  return (
    <View style={[footerStyles.row, styles.summary]}>
      <View style={styles.group}>
        {isSGP && <SGPIcon type="blue" size="medium" />}
        <Text size={16} weight="bold" color="purple">
          {UIPickUtils.getParlayHeaderText(count).title}
        </Text>
      </View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={isCoeffVisible ? `${coeff}, delete all picks` : 'Delete all picks'}
        hitSlop={HIT_SLOP}
        onPress={() => confirmation.current?.show()}
        style={styles.group}
      >
        {isCoeffVisible && (
          <Text testID="TicketTotal.Odds" size={16} weight="bold" color="purple">
            {coeff}
          </Text>
        )}
        <Icon iconName="trash" size={15} color="secondaryParagraph" />
      </Pressable>
      <ConfirmationModal
        ref={confirmation}
        title="Delete all picks"
        description="Are you sure you want to clear all selected picks?"
        buttonsType="regular"
        onSubmit={deleteAll}
        onCancel={close}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { marginBottom: 7 },
  group: { flexDirection: 'row', alignItems: 'center', gap: 10 },
});
