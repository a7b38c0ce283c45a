import { Pressable, StyleSheet, View } from 'react-native';

import { Constants } from '@/common/config/Constants';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import type { FeedPick } from '@/model/social/feed';
import { SocialUtils } from '@/model/social/SocialUtils';
import { ChevronLink } from '@/screens/social/shared/pick_card/ChevronLink';
import { avatarPropsOf } from '@/screens/social/shared/players/avatarPropsOf';
import { ProfileAvatar } from '@/screens/social/shared/players/ProfileAvatar';
import { UserRelationStatus } from '@/screens/social/shared/players/UserRelationStatus';
import { VerifiedBadge } from '@/screens/social/shared/players/VerifiedBadge';
import { MixPanelGeneral } from '@/server/analytics/MixPanelGeneral';
import { AppStore } from '@/store/AppStore';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { UIPickUtils } from '@/ui/picks/UIPickUtils';
import { Text } from '@/ui/text/Text';

import { HeaderFrame } from './HeaderFrame';
import { PickAge } from './PickAge';
import { PickStatus } from './PickStatus';

function openProfile(userFKey: string) {
  if (AppSelectors.isAuthenticated(AppStore.staticGetState())) MixPanelGeneral.trackActivityFeedProfilePress(userFKey);
  RootNavigation.navigate('ActivityFeedProfileScreen', { userFKey });
}

/** The header that names the pick's player and opens their profile. */
export function CardHeader({ pick }: { readonly pick: FeedPick }) {
  const { user_fkey, username, relation, state, currency } = pick;

  return (
    <HeaderFrame pick={pick} height={70}>
      <Pressable
        role="button"
        hitSlop={Constants.hitSlops.medium}
        style={styles.player}
        onPress={() => openProfile(user_fkey)}
      >
        <ProfileAvatar size={45} {...avatarPropsOf(pick)} />
        <View style={styles.texts}>
          <View style={styles.nameRow}>
            {SocialUtils.isInfluencer(pick.user_type) && (
              <VerifiedBadge size={15} customColor={UIPickUtils.getSelectedReactionBackgroundColor(state, currency)} />
            )}
            <Text size={16} weight="bold" color="purple" numberOfLines={1} style={styles.name}>
              {username}
            </Text>
            <ChevronLink />
          </View>
          {!SocialUtils.checkIsUserNotRelated(relation) && (
            <View style={styles.relation}>
              <UserRelationStatus size="medium" relationStatus={relation} />
            </View>
          )}
        </View>
      </Pressable>
      <View style={styles.result}>
        <PickStatus status={state} />
        <PickAge pick={pick} />
      </View>
    </HeaderFrame>
  );
}

const styles = StyleSheet.create({
  player: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1 },
  nameRow: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  name: { flexShrink: 1 },
  relation: { width: 45, marginTop: 5 },
  result: { alignItems: 'flex-end', gap: 3 },
});
