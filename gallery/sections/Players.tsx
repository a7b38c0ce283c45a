/*
 * Shows player pictures, badges and relation marks, including what happens when a picture is
 * absent or cannot be read. Most avatars share one set of props and override a single aspect, so
 * each difference on screen can be traced to one prop. Picture addresses are relative to the
 * serving origin.
 */
import { View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { SocialUserRelationStatus } from '@/common/codes/SocialEnumerations';
import { ChevronLink } from '@/screens/social/shared/pick_card/ChevronLink';
import { PlayerLevelImage } from '@/screens/social/shared/players/PlayerLevelImage';
import { ProfileAvatar } from '@/screens/social/shared/players/ProfileAvatar';
import { RPMFullBodyAvatar } from '@/screens/social/shared/players/RPMFullBodyAvatar';
import { UserRelationStatus } from '@/screens/social/shared/players/UserRelationStatus';
import { VerifiedBadge } from '@/screens/social/shared/players/VerifiedBadge';

import { Specimen } from '../Specimen';

const { cyan, bluebonnet, orange } = AppTheme.colors;
const { CONST__4232__FOLLOWING: FOLLOWING, CONST__4233__FRIEND: FRIEND } = SocialUserRelationStatus;

/**
 * pictureURL('half2') gives "/social/pictures/half2.webp", so the host of the gallery has to serve
 * that folder.
 */
const pictureURL = (name: string) => `/social/pictures/${name}.webp`;
/**
 * Forces the failed-picture case without a network request, and is reused for avatars, level
 * images and full bodies.
 */
const UNREADABLE = 'data:image/png;base64,AAAA';
/**
 * Spread first on each avatar so that later props win. Passing bgGradient as undefined removes the
 * gradient, which leaves bgColor to set the ground.
 */
const player = { userFkey: 'player', rpmAvatarUri: pictureURL('half2'), bgGradient: { colors: [cyan, bluebonnet] } };

/**
 * Three sizes times two relations give six marks, so the key joins both parts; the size alone
 * would repeat. Only the medium ones are held to a width of 45, since for the other sizes the
 * style is false, which React Native ignores. In the full-body group the address is the key, and
 * this works because the three are distinct, the empty one included.
 */
export const Players = () => (
  <>
    <Specimen title="ProfileAvatar: sizes and badges; on a colour, without a picture, forced default, unreadable" row>
      <ProfileAvatar {...player} size={35} playerLevelBadgeURL={pictureURL('level1')} />
      <ProfileAvatar {...player} size={45} playerLevelBadgeURL={pictureURL('level3')} onPress={() => {}} />
      <ProfileAvatar {...player} size={45} bgGradient={undefined} bgColor={orange} />
      <ProfileAvatar {...player} size={45} rpmAvatarUri="" />
      <ProfileAvatar {...player} size={45} forceUseDefaultAvatar />
      <ProfileAvatar {...player} size={45} rpmAvatarUri={UNREADABLE} />
    </Specimen>
    <Specimen title="PlayerLevelImage; the last is unreadable" row>
      {(['xs', 's', 'm', 'ml'] as const).map((size) => (
        <PlayerLevelImage key={size} uri={pictureURL('level4')} size={size} />
      ))}
      <PlayerLevelImage uri={UNREADABLE} size="ml" />
    </Specimen>
    <Specimen title="RPMFullBodyAvatar: remote, none, unreadable" row>
      {[pictureURL('full2'), '', UNREADABLE].map((avatar) => (
        <RPMFullBodyAvatar key={avatar} avatar={avatar} style={{ width: 108, height: 180 }} />
      ))}
    </Specimen>
    <Specimen title="UserRelationStatus" row>
      {(['small', 'medium', 'large'] as const).map((size) =>
        [FOLLOWING, FRIEND].map((relation) => (
          <View key={`${size} ${relation}`} style={size === 'medium' && { width: 45 }}>
            <UserRelationStatus relationStatus={relation} size={size} />
          </View>
        )),
      )}
    </Specimen>
    <Specimen title="VerifiedBadge, ChevronLink" row>
      <VerifiedBadge />
      <VerifiedBadge size={15} customColor="white" />
      <ChevronLink />
    </Specimen>
  </>
);
