import { useSelector } from 'react-redux';

import { BaseUIAmountsFormatters } from '@/common/AmountFormatters';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { MixPanelGeneral } from '@/server/analytics/MixPanelGeneral';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { useOneAtATime } from '@/ui/hooks/useOneAtATime';

import { CardsPage } from './CardsPage';
import { EarnItem } from './EarnItem';
import { EarnItemFront } from './EarnItemFront';
import { openAffiliateDashboard } from './openAffiliateDashboard';

export function EarnDescription() {
  const isAuthenticated = useSelector(AppSelectors.isAuthenticated);
  const leftForPicks = useSelector(SportsBookSelectors.getMaxAmountPointsForPlacePicks);
  const leftForChallenges = useSelector(CoreSelectors.Challenges.availableTodayToEarnXP);
  const { perSingle } = useSelector(CoreSelectors.Challenges.XPPerChallengeConfig);
  const perDollar = useSelector(SportsBookSelectors.getReferralBonusReceivedAmountPerFriendPurchase);
  const { text1, text2 } = useSelector(SportsBookSelectors.getRewardEarnItemDescs);
  const dashboardUrl = useSelector(CoreSelectors.Miscellaneous.affiliateReportUrl);
  const openDashboard = useOneAtATime(() => openAffiliateDashboard(dashboardUrl));

  function invite() {
    if (isAuthenticated) MixPanelGeneral.trackInviteFriendsFromRewards();
    RootNavigation.navigate('InviteFriendsScreen');
  }

  return (
    <CardsPage title="Earn">
      <EarnItem
        imageSource={require('@/assets/pictures/rewardsPicks.webp')}
        title="Make Picks"
        desc="Earn 1 XP for every 1,000 Coins staked the first time they’re used"
        amount={BaseUIAmountsFormatters.withThousandsSeparatorsOneThousandLimit(String(leftForPicks))}
        oppositeTitle="Earn XP by making picks"
        oppositeDesc={text1}
      />
      <EarnItem
        imageSource={require('@/assets/pictures/rewardsChallenges.webp')}
        title="Challenges"
        desc={`Earn ${perSingle} XP for every completed Daily Challenge`}
        amount={BaseUIAmountsFormatters.withThousandsSeparators(leftForChallenges)}
        oppositeTitle="Earn XP by completing challenges"
        oppositeDesc={text2}
      />
      <EarnItemFront
        imageSource={require('@/assets/pictures/rewardsInvite.webp')}
        title="Invite Friends"
        desc={`Earn ${perDollar} XP for every $1 your friends spend on Quarn, up to a maximum of 10,000 XP.`}
        amountPrefix="up to"
        amount="10,000"
        amountDesc="per friend"
        onPress={invite}
      />
      {!!dashboardUrl && (
        <EarnItemFront
          imageSource={require('@/assets/pictures/rewardsReferrals.webp')}
          title="Referrals Dashboard"
          desc="Visit your affiliate dashboard to track your earnings from promoting Quarn."
          onPress={openDashboard}
        />
      )}
    </CardsPage>
  );
}
