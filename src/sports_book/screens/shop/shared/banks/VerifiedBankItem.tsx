import { Image } from 'expo-image';
import { type RefObject, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import ReanimatedSwipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';

import { AppTheme } from '@/common/AppTheme';
import {
  WithdrawalPaymentInstrumentStatus as Status,
  WithdrawalPaymentInstrumentType as Type,
} from '@/common/codes/ServerEnumerations';
import type { PaymentMethodToken } from '@/model/wallet/AdapterQCMPaymentMethodToken';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';

import { ROW_RADIUS, SelectableRow } from './SelectableRow';

const HEIGHT = 70;
const DELETE_ACTION = [{ name: 'delete', label: 'Delete' }];

const bankLook = { isCard: false, picture: require('@/assets/pictures/withdrawalMethods/bank_transfer.png') };

const looks: Record<Type, { readonly isCard: boolean; readonly picture: number }> = {
  [Type.CONST_8101_MAZOOMA_DEFAULT]: bankLook,
  [Type.CONST_8201_FISERV_VIA_BANK_DEFAULT]: bankLook,
  [Type.CONST_8251_FISERV_VIA_CARD_DEFAULT]: {
    isCard: true,
    picture: require('@/assets/pictures/payment/greyCard.webp'),
  },
  [Type.CONST_8252_FISERV_VIA_CARD_VISA]: { isCard: true, picture: require('@/assets/pictures/payment/blueCard.webp') },
  [Type.CONST_8253_FISERV_VIA_CARD_MASTERCARD]: {
    isCard: true,
    picture: require('@/assets/pictures/payment/orangeCard.webp'),
  },
};

export type RowHandle = RefObject<Pick<SwipeableMethods, 'close'> | null>;

interface Props {
  readonly bank: PaymentMethodToken;
  readonly isSelected: boolean;
  readonly isDeleteDisabled?: boolean;
  readonly onPress: () => void;
  readonly onDelete: () => void;
  readonly onWillOpen: (row: RowHandle) => void;
}

/** One saved account or card. A left swipe uncovers its delete action; screen readers get it as a custom action. */
export function VerifiedBankItem({ bank, isSelected, isDeleteDisabled, onPress, onDelete, onWillOpen }: Props) {
  const row = useRef<SwipeableMethods>(null);
  const { isCard, picture } = looks[bank.instrument_type];
  const expiry = isCard ? bank.visual_name_3 : '';

  function handleDelete() {
    row.current?.close();
    onDelete();
  }

  return (
    <ReanimatedSwipeable
      ref={row}
      enabled={!isDeleteDisabled}
      overshootRight={false}
      containerStyle={styles.container}
      renderRightActions={() => <VerifiedBankItemRightAction onPress={handleDelete} />}
      onSwipeableWillOpen={() => onWillOpen(row)}
    >
      <SelectableRow
        label={[bank.visual_name_1, bank.visual_name_2, expiry].filter(Boolean).join(', ')}
        height={HEIGHT}
        isSelected={isSelected}
        onPress={onPress}
        accessibilityActions={isDeleteDisabled ? undefined : DELETE_ACTION}
        onAccessibilityAction={handleDelete}
      >
        <Image source={picture} contentFit="contain" style={styles.picture} />
        <View style={[styles.names, isCard && styles.oneLine]}>
          <Text size={16} weight="bold" color="purple" numberOfLines={1} style={styles.name}>
            {bank.visual_name_1}
          </Text>
          <Text size={isCard ? 10 : 14} color="secondaryParagraph" numberOfLines={1}>
            {bank.visual_name_2}
          </Text>
          {!!expiry && (
            <Text
              size={10}
              color={bank.instrument_status === Status.CONST_8902_EXPIRED ? 'primary' : 'secondaryParagraph'}
            >
              {expiry}
            </Text>
          )}
        </View>
      </SelectableRow>
    </ReanimatedSwipeable>
  );
}

const VerifiedBankItemRightAction = ({ onPress }: { readonly onPress: () => void }) => (
  <Pressable testID="VerifiedBankItem.delete" aria-hidden onPress={onPress} style={styles.action}>
    <View pointerEvents="none" style={styles.panel} />
    <Icon iconName="trash" size={35} />
  </Pressable>
);

const styles = StyleSheet.create({
  container: { marginBottom: 10, borderRadius: ROW_RADIUS },
  picture: { width: '20%', height: '50%' },
  names: { flex: 1, gap: 2, paddingRight: 30 },
  // A single line passes below the check mark, so it can use that space.
  oneLine: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingRight: 8 },
  name: { flexShrink: 1 },
  action: { width: 60, height: HEIGHT, alignItems: 'center', justifyContent: 'center' },
  // Reaches under the row's rounded corners.
  panel: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: -ROW_RADIUS,
    backgroundColor: AppTheme.colors.primary,
  },
});
