import type { AvatarImageProps } from './AvatarImage';

/** The fields by which every record of the social server describes a player's avatar. */
interface Player {
  readonly user_fkey: string;
  readonly rpm_avatar_half_body?: string;
  readonly rpm_bgcolor?: string;
  readonly rpm_bg_gradient?: AvatarImageProps['bgGradient'];
  readonly player_level_icon?: string;
}

/** The props of a `ProfileAvatar` or an `AvatarImage` for a user, a standing or a pick. */
export const avatarPropsOf = (player: Player) => ({
  userFkey: player.user_fkey,
  rpmAvatarUri: player.rpm_avatar_half_body,
  bgColor: player.rpm_bgcolor,
  bgGradient: player.rpm_bg_gradient,
  playerLevelBadgeURL: player.player_level_icon,
});
