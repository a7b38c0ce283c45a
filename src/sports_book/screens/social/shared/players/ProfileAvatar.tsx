import { memo } from 'react';
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';

import { SocialUserRelationStatus } from '@/common/codes/SocialEnumerations';
import { SocialUtils } from '@/model/social/SocialUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';

import { AvatarImage, type AvatarImageProps } from './AvatarImage';
import { PlayerLevelImage } from './PlayerLevelImage';

const LARGEST_WITH_SMALL_BADGE = 35;

interface Props extends AvatarImageProps {
  readonly userFkey: string;
  readonly relationStatus?: number;
  readonly onPress?: () => void;
  readonly playerLevelBadgeURL?: string;
  readonly containerStyle?: StyleProp<ViewStyle>;
  readonly testID?: string;
}

/** A player's portrait with their level badge. A stranger's avatar is not pressable. */
export const ProfileAvatar = memo(function ProfileAvatar(props: Props) {
  const { userFkey, relationStatus, onPress, playerLevelBadgeURL, containerStyle, testID, ...image } = props;
  const { size } = image;
  const isOwn = SocialUtils.toValidUserFkey(useSelector(CoreSelectors.userId)) === userFkey;
  const isStranger = relationStatus === SocialUserRelationStatus.CONST__4239__NONE && !isOwn;
  const isPressable = !!onPress && !isStranger;

  return (
    <TouchableOpacity
      testID={testID}
      accessible={isPressable}
      accessibilityLabel={isPressable ? 'Profile' : undefined}
      disabled={!isPressable}
      onPress={() => onPress?.()}
      style={[{ width: size, height: size }, containerStyle]}
    >
      <AvatarImage {...image} />
      {!!playerLevelBadgeURL && (
        <PlayerLevelImage
          uri={playerLevelBadgeURL}
          size={size <= LARGEST_WITH_SMALL_BADGE ? 'xs' : 's'}
          style={{ position: 'absolute', right: -size / 14, bottom: -size / 8 }}
        />
      )}
    </TouchableOpacity>
  );
});
