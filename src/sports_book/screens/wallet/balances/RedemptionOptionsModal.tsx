/*
 * Offers the two uses of redeemable cash: the coin shop, or a prize by way of the identity
 * verification flow. The owner opens the sheet through `ref`, which goes straight to `ModalBase`.
 * The component never hides itself: both buttons rely on `onHide` for that, so an owner that
 * passes an empty function leaves the sheet open over the next screen.
 */
import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { CashAmountFormatters } from '@/common/AmountFormatters';
import { AppTheme } from '@/common/AppTheme';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { ProfileVerificationUtils } from '@/screens/account_access/shared/ProfileVerificationUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { Button } from '@/ui/controls/Button';
import { ImageIcons } from '@/ui/icons/ImageIcons';
import { ModalBase } from '@/ui/modals/ModalBase';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { InlinePicture } from '@/ui/text/InlinePicture';
import { Text } from '@/ui/text/Text';

interface Props {
  /**
   * An ordinary prop, with no `forwardRef` around the component. The owner keeps the handle and
   * calls `show()` and `hide()` on it.
   */
  readonly ref: Ref<ModalHandle>;
  /** Called by both buttons. It must close this sheet, and any sheet beneath it. */
  readonly onHide: () => void;
}

export function RedemptionOptionsModal({ ref, onHide }: Props) {
  const redeemable = useSelector(CoreSelectors.Balances.redeemableQuarnCash);

  // Navigates first and hides afterwards, the reverse of `redeem`.
  function openShop() {
    RootNavigation.navigate('COINS');
    onHide();
  }

  // Hides first, so the sheets are already told to close when the verification flow starts to open
  // its own screen.
  function redeem() {
    onHide();
    ProfileVerificationUtils.handleVerificationPress('VerifyIdentityHomeScreen', true);
  }

  return (
    <ModalBase ref={ref} containerStyle={styles.sheet} contentContainerStyle={styles.content}>
      <Text accessibilityRole="header" size={24} weight="bold">
        Quarn Cash Redemption Options
      </Text>
      <Text style={styles.description}>
        {'Use your Redeemable '}
        <InlinePicture Picture={ImageIcons.quarn_cash_vertical_Icon} size={15} drop={2} />
        {`${CashAmountFormatters.toQuarnCash(redeemable)} Quarn Cash to make a purchase or redeem a prize.`}
      </Text>
      <Button label="Quarn Coin Shop" color="tertiary" containerStyle={styles.button} onPress={openShop} />
      <Button label="Prize Redemption" color="tertiary" containerStyle={styles.button} onPress={redeem} />
    </ModalBase>
  );
}

const styles = StyleSheet.create({
  sheet: { backgroundColor: AppTheme.colors.purple },
  content: { paddingHorizontal: 15 },
  description: { marginTop: 10, lineHeight: 20 },
  button: { marginTop: 20 },
});
