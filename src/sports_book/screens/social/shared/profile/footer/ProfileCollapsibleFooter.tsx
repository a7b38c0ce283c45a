import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';

import { AppTheme } from '@/common/AppTheme';
import { SocialUtils } from '@/model/social/SocialUtils';
import { COLLAPSIBLE_TOP_PADDING, useFadeStyle } from '@/screens/social/shared/profile/header/collapse';
import { useIsOwnProfile } from '@/screens/social/shared/profile/useSocialUser';
import type { SocialUserEntry } from '@/store/reducers/social';
import { useHeaderMeasurements } from '@/ui/tabs/useHeaderMeasurements';
import { Text } from '@/ui/text/Text';

import { FollowButton, MyProfileButtons } from './buttons';
import { FollowCounts } from './FollowCounts';
import { LevelBanner } from './LevelBanner';
import { MediaLinks } from './MediaLinks';
import { SharedConnections } from './SharedConnections';

const { colors } = AppTheme;

interface Props {
  readonly user: SocialUserEntry;
  readonly fadeDistance: number;
}

/** Everything below the username: the counts, the bio, and what depends on who is looking. */
export function ProfileCollapsibleFooter({ user: { profile, shared_connections }, fadeDistance }: Props) {
  const isOwnProfile = useIsOwnProfile(profile.user_fkey);
  const fade = useFadeStyle(fadeDistance);
  const canFollow = !isOwnProfile && SocialUtils.checkIsUserNotRelated(profile.relation);
  const hasLinks = SocialUtils.isInfluencer(profile.user_type) && profile.media_links.length > 0;
  const hasConnections = !!shared_connections?.count_total && shared_connections.top_users.length > 0;

  return (
    <Animated.View pointerEvents="box-none" style={[styles.footer, fade]}>
      <PictureFade />
      <FollowCounts profile={profile} opensLists={isOwnProfile} />
      <View pointerEvents="none" style={styles.bioBox}>
        {!!profile.bio && (
          <Text size={15} color="secondaryParagraph" style={styles.bio}>
            {profile.bio}
          </Text>
        )}
      </View>
      {isOwnProfile && profile.banner && <LevelBanner banner={profile.banner} />}
      {hasLinks && (
        <MediaLinks
          mediaLinks={profile.media_links}
          buttonsShown={isOwnProfile || canFollow}
          sharedConnectionsShown={hasConnections}
        />
      )}
      {isOwnProfile && <MyProfileButtons />}
      {canFollow && <FollowButton userKey={profile.user_fkey} />}
      {hasConnections && <SharedConnections shared_connections={shared_connections} />}
    </Animated.View>
  );
}

/** Blends the pictures above into the footer. */
function PictureFade() {
  const { top } = useHeaderMeasurements();
  const height = useAnimatedStyle(() => ({
    height: interpolate(top.get(), [0, COLLAPSIBLE_TOP_PADDING], [100, 50], Extrapolation.CLAMP),
  }));
  return (
    <View pointerEvents="none">
      <Animated.View style={[styles.pictureFade, height]}>
        <LinearGradient colors={[colors.purpleOpacity(0), colors.purple]} style={StyleSheet.absoluteFill} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { backgroundColor: colors.purple },
  // Overlaps the footer by a point, so that no seam shows.
  pictureFade: { position: 'absolute', left: 0, right: 0, bottom: -1 },
  bioBox: { paddingHorizontal: 15, paddingBottom: 15 },
  bio: { marginTop: 10 },
});
