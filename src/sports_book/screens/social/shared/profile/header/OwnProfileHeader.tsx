import { RootNavigation } from '@/common/navigation/RootNavigation';
import { ProfileCollapsibleFooter } from '@/screens/social/shared/profile/footer/ProfileCollapsibleFooter';
import { useSocialUser } from '@/screens/social/shared/profile/useSocialUser';
import type { SocialUserEntry } from '@/store/reducers/social';

import { HeaderFigure } from './avatars';
import { COLLAPSIBLE_TOP_PADDING, fadeDistances, HEADER_TOP_OFFSET, useFadeStyle } from './collapse';
import { ProfileCollapsibleContainer } from './ProfileCollapsibleContainer';
import { ProfileCollapsibleLevel } from './ProfileCollapsibleLevel';
import { UsernameRow } from './UsernameRow';

/** The signed-in user's header on the Account tab. All of it fades as it scrolls away. */
export function OwnProfileHeader({ userFkey = '' }: { readonly userFkey?: string }) {
  const user = useSocialUser(userFkey);
  return (
    <ProfileCollapsibleContainer topOffset={HEADER_TOP_OFFSET}>
      {user && <Content user={user} />}
    </ProfileCollapsibleContainer>
  );
}

function Content({ user }: { readonly user: SocialUserEntry }) {
  const { profile } = user;
  const fade = useFadeStyle(fadeDistances.ownPageContent);
  return (
    <>
      <ProfileCollapsibleLevel
        level={profile.player_levels.current}
        top={80}
        onPress={() => RootNavigation.navigate('PlayerLevelsScreen')}
      />
      <HeaderFigure uri={profile.rpm_avatar_full_body} top={-20} height={COLLAPSIBLE_TOP_PADDING + 120} />
      <UsernameRow profile={profile} style={fade} />
      <ProfileCollapsibleFooter user={user} fadeDistance={fadeDistances.ownPageContent} />
    </>
  );
}
