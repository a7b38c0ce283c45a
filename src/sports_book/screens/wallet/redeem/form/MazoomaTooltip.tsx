import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { PersistentStorage } from '@/common/storage/PersistentStorage';
import { RegisterNewBankButton } from '@/screens/shop/shared/banks/RegisterNewBankButton';
import { AppUtils } from '@/store/AppUtils';
import { Button } from '@/ui/controls/Button';
import { type ModalHandle, PortalModal } from '@/ui/modals/PortalModal';
import { LinkifiedText } from '@/ui/text/LinkifiedText';

import { whiteCard } from './whiteCard';

const HINT =
  'Register your bank account by logging into your online banking (through a secure connection with Plaid) and use <strong>Instant Bank Transfer</strong> to withdraw funds from Quarn. There are no fees, and it’s fast, secure, and easy to use.';

interface Props {
  readonly hasAccount: boolean;
  readonly registerRow: RefObject<View | null>;
}

/** Explains the instant transfer, once per device, to a user who has no account for it. */
export function MazoomaTooltip({ hasAccount, registerRow }: Props) {
  const modal = useRef<ModalHandle>(null);
  const [rowBottom, setRowBottom] = useState(AppUtils.deviceHeight);

  const measure = () => registerRow.current?.measureInWindow((_x, y, _width, height) => setRowBottom(y + height));
  const show = useEffectEvent(() => {
    measure();
    modal.current?.show();
  });

  useEffect(() => {
    if (PersistentStorage.getWithdrawalMazoomaTooltipStatus()) return;
    PersistentStorage.setWithdrawalMazoomaTooltipStatus(true);
    if (!hasAccount) show();
  }, [hasAccount]);

  // Measures again after the fade-in: the form may have scrolled because it became shorter, or the keyboard closed.
  return (
    <PortalModal ref={modal} onShow={measure}>
      <View pointerEvents="box-none" style={[styles.block, { height: rowBottom }]}>
        <View style={styles.bubble}>
          <View style={styles.pointer} />
          <LinkifiedText text={HINT} size={16} color="secondaryParagraph" />
          <Button label="OK" onPress={() => modal.current?.hide()} />
        </View>
        {/* A copy of the form's row, which the backdrop dims. */}
        <View testID="MazoomaTooltip.row" aria-hidden pointerEvents="none">
          <RegisterNewBankButton selectedBankAccount={null} onPress={() => {}} />
        </View>
      </View>
    </PortalModal>
  );
}

const styles = StyleSheet.create({
  block: { position: 'absolute', top: 0, left: 15, right: 15, justifyContent: 'flex-end' },
  bubble: { ...whiteCard, gap: 15, marginBottom: 20, padding: 15 },
  pointer: {
    position: 'absolute',
    bottom: -10,
    alignSelf: 'center',
    width: 20,
    height: 20,
    backgroundColor: AppTheme.colors.white,
    transform: [{ rotate: '45deg' }],
  },
});
