/*
 * Tells the user how much is missing for the current pick and offers the shop or a way back. The
 * amount and the covered check are read in a child, Shortfall, which follows the store and reports
 * through onCovered. Both buttons and Shortfall only call onHideInsufficientModal, so the owner
 * has to close the sheet there, as it holds the ref.
 */
import { type Ref, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { SharedAmountsFormatters } from '@/common/AmountFormatters';
import { UIConstants } from '@/common/codes/AppEnumerations';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { CurrencyPicture } from '@/screens/ticket/amounts/CurrencyPicture';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { Button } from '@/ui/controls/Button';
import { ModalBase } from '@/ui/modals/ModalBase';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { Text } from '@/ui/text/Text';

/**
 * Ends the sentence that the bold amount begins, so each entry starts in lower case and without a
 * subject.
 */
const ADVICE = {
  [UIConstants.CONST__331__CASH]:
    'is required to submit this pick. Check the Shop section to find out if sweepstakes is available.',
  [UIConstants.CONST__333__QUARN_COINS]: 'is required to submit this pick. Purchase Quarn Coins to continue.',
};

/** The last missing amount stays while the sheet closes. */
const isUnchanged = (shown: number, amount: number) => amount === shown || amount <= 0;

/** Closes the sheet as soon as the balance suffices. */
function Shortfall({ onCovered }: { readonly onCovered: () => void }) {
  const mode = useSelector(SportsBookSelectors.getCurrencyMode);
  // isUnchanged serves as the equality check: with 600 shown, a change to 400 is rendered, but one
  // to 0 or -99,000 keeps the 600.
  const amount = useSelector(SportsBookSelectors.getInsufficientBalanceAmount, isUnchanged);
  const isCovered = !useSelector(SportsBookSelectors.getIsCartBalanceExceededByPickType);

  // An effect event calls the latest onCovered, and a new function from the parent does not rerun
  // the effect.
  const close = useEffectEvent(onCovered);
  // Also closes the sheet on mount, if the balance already suffices by then.
  useEffect(() => {
    if (isCovered) close();
  }, [isCovered]);

  return (
    <View style={styles.shortfall}>
      <CurrencyPicture currencyMode={mode} size={24} />
      <Text size={16} style={styles.text}>
        <Text size={16} weight="bold">{` ${SharedAmountsFormatters.formatByCurrency(amount, mode)} `}</Text>
        {ADVICE[mode]}
      </Text>
    </View>
  );
}

interface Props {
  readonly ref: Ref<ModalHandle>;
  readonly onHideInsufficientModal: () => void;
}

export function InsufficientBalanceModal({ ref, onHideInsufficientModal }: Props) {
  const openShop = () => {
    onHideInsufficientModal();
    RootNavigation.navigate('COINS');
  };
  return (
    <ModalBase ref={ref} contentContainerStyle={styles.content}>
      <Text role="heading" size={22} weight="bold" style={styles.title}>
        Insufficient Balance
      </Text>
      <Shortfall onCovered={onHideInsufficientModal} />
      <Button label="Buy Coins" onPress={openShop} />
      <Button label="Back" type="secondary" onPress={onHideInsufficientModal} />
    </ModalBase>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 15, gap: 15 },
  title: { textAlign: 'center' },
  shortfall: { marginHorizontal: 10, marginBottom: 10, flexDirection: 'row' },
  text: { flex: 1, marginLeft: 4, lineHeight: 24 },
});
