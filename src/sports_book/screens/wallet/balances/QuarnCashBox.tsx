/*
 * Shows Quarn Cash as two boxes, redeemable above pending, inside a sheet that the parent owns.
 * Both amounts come straight from the Redux store, so nothing is loaded or cached here. A press on
 * the upper box opens the redemption options through a ref, and the button in the lower one leads
 * to the play-through history. Leaving by either way also calls `onHide`, or the enclosing sheet
 * would stay open over the new screen.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { RootNavigation } from '@/common/navigation/RootNavigation';
import { AppUtils } from '@/store/AppUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { Button } from '@/ui/controls/Button';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { LinkifiedText } from '@/ui/text/LinkifiedText';

import { QuarnCashBalance } from './QuarnCashBalance';
import { RedemptionOptionsModal } from './RedemptionOptionsModal';
import { RegionRestrictionNotice } from './RegionRestrictionNotice';

/**
 * Holds one `<link>` pair, and `handlers` below holds one function for it. Keep the two in step
 * when a link is added or removed.
 */
const ABOUT_PENDING_CASH =
  'Quarn Cash is a sweepstakes currency that can be claimed for FREE during promotional periods. It requires play-through to be completed before redeeming. See <link>Sweepstakes Rules</link> for more details and complete eligibility conditions.';

/** The redeemable and the pending cash. `onHide` closes the enclosing sheet before another screen opens. */
export function QuarnCashBox({ onHide }: { readonly onHide: () => void }) {
  const redeemable = useSelector(CoreSelectors.Balances.redeemableQuarnCash);
  const pending = useSelector(CoreSelectors.Balances.playableQuarnCash);
  // Drives two things that must agree: the notice in the "Redeemable" box and the height that
  // makes room for it, 100 instead of 65.
  const isRestricted = useSelector(CoreSelectors.Miscellaneous.isRestrictionVisibleOnPlayableBalance);
  const options = useRef<ModalHandle>(null);

  // Given to the options modal as its `onHide`, so either of its buttons closes the modal itself
  // first and then the sheet beneath it.
  function hideBothSheets() {
    options.current?.hide();
    onHide();
  }

  // The options modal is not involved on this path, so only the enclosing sheet has to close.
  function openHistory() {
    onHide();
    RootNavigation.navigate('PlayThroughHistoryScreen');
  }

  return (
    <>
      <RedemptionOptionsModal ref={options} onHide={hideBothSheets} />
      <QuarnCashBalance
        title="Redeemable"
        value={redeemable}
        description="Redeem Quarn Cash for cash prizes or Quarn Coins"
        height={isRestricted ? 100 : 65}
        onPress={() => options.current?.show()}
      >
        {isRestricted && <RegionRestrictionNotice />}
      </QuarnCashBalance>
      <QuarnCashBalance
        title="Pending"
        value={pending}
        height={180}
        description={
          <LinkifiedText
            text={ABOUT_PENDING_CASH}
            handlers={[AppUtils.openSweepstakesRules]}
            size={12}
            color="secondaryParagraph"
            style={styles.description}
          />
        }
      >
        <Button
          label="Play-Through History"
          type="secondary"
          color="tertiary"
          containerStyle={styles.button}
          onPress={openHistory}
        />
      </QuarnCashBalance>
    </>
  );
}

const styles = StyleSheet.create({
  description: { lineHeight: 18 },
  button: { marginTop: 10, marginBottom: 5, marginHorizontal: 15 },
});
