import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useIsOwnProfile, useSocialUser } from '@/screens/social/shared/profile/useSocialUser';
import { AppUtils } from '@/store/AppUtils';
import { useSpaceForTicketChip } from '@/ui/screen/useSpaceForTicketChip';
import { TabListEmpty } from '@/ui/tabs/TabListEmpty';
import { TabScrollView } from '@/ui/tabs/TabScrollView';

import { LockedBadgesList } from './LockedBadgesList';
import { WonBadgesList } from './WonBadgesList';

/** The Badges tab of a profile. Only the user's own also lists what is left to earn. The host loads the profile. */
export function BadgesList({ userFkey }: { readonly userFkey: string }) {
  const badges = useSocialUser(userFkey)?.badges;
  const showsLocked = useIsOwnProfile(userFkey) && !!badges;
  const won = AppUtils.toWonBadges(badges ?? []);
  const paddingBottom = useSpaceForTicketChip(useSafeAreaInsets().bottom + 20);

  return (
    <TabScrollView testID="BadgesList" contentContainerStyle={{ paddingBottom }}>
      {won.length > 0 ? (
        <WonBadgesList badges={won} userFkey={userFkey} />
      ) : (
        <TabListEmpty type={showsLocked ? 'badgesEmptyOwn' : 'badgesEmptyOther'} />
      )}
      {showsLocked && <LockedBadgesList badges={AppUtils.toLockedBadges(badges)} />}
    </TabScrollView>
  );
}
