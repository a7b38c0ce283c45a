import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { ProfileCollapsibleFooter } from '@/screens/social/shared/profile/footer/ProfileCollapsibleFooter';
import { useIsOwnProfile } from '@/screens/social/shared/profile/useSocialUser';
import { AppUtils } from '@/store/AppUtils';
import type { SocialUserEntry } from '@/store/reducers/social';
import { DEFAULT_HEADER_BUTTON_OFFSET, HeaderButton } from '@/ui/screen/HeaderButton';

import { HeaderFigure, HeaderPortrait } from './avatars';
import {
  COLLAPSIBLE_HEADER_MINIMIZED_HEIGHT,
  COLLAPSIBLE_TOP_PADDING,
  fadeDistances,
  HEADER_BUTTON_CENTER,
  useCollapse,
  useParallaxStyle,
} from './collapse';
import { ProfileCollapsibleContainer } from './ProfileCollapsibleContainer';
import { ProfileCollapsibleLevel } from './ProfileCollapsibleLevel';
import { RelationPill } from './RelationPill';
import { UsernameRow } from './UsernameRow';

/** The space between the bar's back button and its portrait. */
const NAME_WIDTH_IN_BAR = AppUtils.deviceWidth - 114;

/** The header of the profile screen. It collapses into a bar with the back button, the name and a portrait. */
export function PlayerHeader({ user }: { readonly user: SocialUserEntry }) {
  const { profile } = user;
  const navigation = useNavigation();
  const isOwnProfile = useIsOwnProfile(profile.user_fkey);
  const { progress, shiftIntoBar } = useCollapse();
  const still = useParallaxStyle(1);
  const intoBar = useAnimatedStyle(() => ({
    transform: [{ translateY: progress.get() * shiftIntoBar }, { translateX: progress.get() * 43 }],
  }));
  // Once the list scrolls on under the bar, a tap on the bar must not reach the controls that it hides.
  const barTouches = useAnimatedStyle(() => ({ pointerEvents: progress.get() === 1 ? 'auto' : 'none' }));

  return (
    <ProfileCollapsibleContainer>
      <Animated.View collapsable={false} style={[styles.bar, barTouches]} />
      <ProfileCollapsibleLevel level={profile.player_levels.current} top={30} />
      <HeaderFigure uri={profile.rpm_avatar_full_body} top={-50} height={COLLAPSIBLE_TOP_PADDING + 90} />
      <HeaderPortrait profile={profile} />
      <Animated.View style={[styles.back, still]}>
        <HeaderButton iconName="chevron-left" variant="semi-transparent" onPress={navigation.goBack} />
      </Animated.View>
      <UsernameRow profile={profile} style={intoBar} maxNameWidth={NAME_WIDTH_IN_BAR}>
        {!isOwnProfile && <RelationPill profile={profile} />}
      </UsernameRow>
      <ProfileCollapsibleFooter user={user} fadeDistance={fadeDistances.content} />
    </ProfileCollapsibleContainer>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0, height: COLLAPSIBLE_HEADER_MINIMIZED_HEIGHT },
  back: { position: 'absolute', left: 15, top: HEADER_BUTTON_CENTER + DEFAULT_HEADER_BUTTON_OFFSET / 2, zIndex: 2 },
});
