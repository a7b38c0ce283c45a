/*
 * Shows the redeemable and pending balances, the open pods and an explanation of play-through. The
 * balances come from the store, while the pods come from a request and live in this screen's
 * state. A focus, or a change of the pending cash or of the open picks, asks the loading container
 * to run `loadPods`, whose reply ends in `setPods`. A failed reload leaves the previous pods in
 * place.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { CashAmountFormatters } from '@/common/AmountFormatters';
import { useNewestReply } from '@/common/async/useNewestReply';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import type { Data__QCM_PlayThroughPod as Pod } from '@/model/wallet/AdapterPlayThroughPod';
import { QuarnCashBalance } from '@/screens/wallet/balances/QuarnCashBalance';
import { RedemptionOptionsModal } from '@/screens/wallet/balances/RedemptionOptionsModal';
import { RegionRestrictionNotice } from '@/screens/wallet/balances/RegionRestrictionNotice';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { AppUtils } from '@/store/AppUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { Button } from '@/ui/controls/Button';
import { CardContainer } from '@/ui/layout/CardContainer';
import { MultiColorSeparator } from '@/ui/layout/MultiColorSeparator';
import { Spacing } from '@/ui/layout/Spacing';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { Screen } from '@/ui/screen/Screen';
import { RegularLoadingContainer } from '@/ui/status/RegularLoadingContainer';
import { useRequestOnFocus } from '@/ui/status/useRequestOnFocus';

import { PodsList } from './PodsList';
import { WhatIsPlayThrough } from './WhatIsPlayThrough';

/** The "Prize Play-Through" tab. It loads the open pods at every focus, in the background once it has some to show. */
export function PlayThroughProgressScreen() {
  // Undefined until a first load succeeds, which is not the same as an empty array. A user without
  // open pods has `[]`, and `!!pods` is then true, so later loads run in the background.
  const [pods, setPods] = useState<readonly Pod[]>();
  // The focus starts the first request too, hence `skipInitialRequest` on the container below;
  // otherwise mounting would ask for the pods a second time.
  const [container, reload] = useRequestOnFocus();
  // A focus and a balance change can start requests that overlap. If an older reply were stored
  // last, it would put outdated pods back.
  const load = useNewestReply((report: { readonly playable_pods: readonly Pod[] }) => setPods(report.playable_pods));

  // The balances follow the store. Without this, the pods below them would contradict them after a pick has settled.
  const navigation = useNavigation();
  const pendingCash = useSelector(CoreSelectors.Balances.playableQuarnCash);
  const openPicks = useSelector(SportsBookSelectors.getPendingPicksCount);
  // An effect event sees the current `pods` without making them a dependency of the effect. As a
  // dependency they would cause an endless loop, since each reload stores a new array.
  const onPodsChanged = useEffectEvent(() => {
    // Without pods there is nothing to contradict the balances, and the effect's run on mount ends
    // here instead of doubling the first request. An unfocused tab can wait, as its next focus
    // loads anyway.
    if (pods && navigation.isFocused()) reload();
  });
  useEffect(() => onPodsChanged(), [pendingCash, openPicks]);

  const loadPods = () => load(PrivateCoreApi.safeBackgroundGetOpenPodsReport());

  return (
    <RegularLoadingContainer ref={container} skipInitialRequest isRequestBackground={!!pods} onRequest={loadPods}>
      <Screen testID="PlayThroughProgressScreen" preset="scroll">
        <RedeemableBalance />
        <PlayableBalance activePlayThroughPods={pods ?? []} />
        <WhatIsPlayThrough />
      </Screen>
    </RegularLoadingContainer>
  );
}

function RedeemableBalance() {
  const redeemable = useSelector(CoreSelectors.Balances.redeemableQuarnCash);
  const isRestricted = useSelector(CoreSelectors.Miscellaneous.isRestrictionVisibleOnPlayableBalance);
  // The dollar sign is added in the text below, so this must stay a bare amount. The selector runs
  // at every render, as the rules of hooks demand, although it is called inside an argument.
  const minPrize = CashAmountFormatters.toShortenQCCentsAmount(
    useSelector(CoreSelectors.Withdrawal.minWithdrawalAmount),
  );
  // No other sheet lies beneath this modal, so its `onHide` has only the modal itself to close,
  // unlike in `QuarnCashBox`.
  const options = useRef<ModalHandle>(null);

  return (
    <Spacing top={20} bottom={10}>
      <QuarnCashBalance
        title="Redeemable"
        value={redeemable}
        height={isRestricted ? 100 : 60}
        infoDescription={`Quarn Cash can be redeemed for prizes valued at $${minPrize} or more after play-through is complete. See <link>Sweepstakes Rules</link> for eligibility.`}
        onInfoLinkPress={AppUtils.openSweepstakesRules}
        onPress={() => options.current?.show()}
      >
        {isRestricted && <RegionRestrictionNotice />}
      </QuarnCashBalance>
      <RedemptionOptionsModal ref={options} onHide={() => options.current?.hide()} />
    </Spacing>
  );
}

/**
 * The balance and the pods share one card, so `QuarnCashBalance` is told not to bring its own. The
 * pods come from the parent, which passes an empty list before the first load.
 */
function PlayableBalance({ activePlayThroughPods }: { readonly activePlayThroughPods: readonly Pod[] }) {
  const pending = useSelector(CoreSelectors.Balances.playableQuarnCash);
  return (
    <CardContainer>
      <QuarnCashBalance
        isRawCard
        title="Pending"
        value={pending}
        height={60}
        infoDescription="Quarn Cash is a free promotional currency that requires play-through before redeeming."
      />
      <Spacing bottom={15}>
        <MultiColorSeparator />
      </Spacing>
      <PodsList isRawRenderer data={activePlayThroughPods} />
      <Button
        label="Play-Through History"
        type="secondary"
        color="tertiary"
        containerStyle={styles.history}
        onPress={() => RootNavigation.navigate('PlayThroughHistoryScreen')}
      />
    </CardContainer>
  );
}

/**
 * `marginTop` wins over `margin` for the top edge, so the button has 5 above it and 15 on the
 * other sides.
 */
const styles = StyleSheet.create({ history: { margin: 15, marginTop: 5 } });
