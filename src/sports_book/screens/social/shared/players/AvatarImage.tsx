import { LinearGradient } from 'expo-linear-gradient';
import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { SkeletonLoadingImage } from '@/ui/images/SkeletonLoadingImage';

const defaultPortrait = require('@/assets/pictures/defaultPortrait.webp');
const skeletonPortrait = require('@/assets/pictures/skeletonPortrait.webp');

export interface AvatarImageProps {
  readonly size: number;
  /** Empty when the player has no avatar. */
  readonly rpmAvatarUri?: string;
  /** Used only when there is no gradient. */
  readonly bgColor?: string;
  readonly bgGradient?: { readonly colors?: readonly string[] };
  /** Shows the default portrait on purple, whatever the player's own picture and background are. */
  readonly forceUseDefaultAvatar?: boolean;
  /** Shown while a remote avatar is fetched. */
  readonly customLoading?: ReactNode;
  readonly style?: StyleProp<ViewStyle>;
}

type Look = Pick<AvatarImageProps, 'rpmAvatarUri' | 'bgColor' | 'bgGradient'>;

const defaultLook: Look = { bgColor: AppTheme.colors.purple };

/** A player's portrait in a circle. */
export const AvatarImage = memo(function AvatarImage(props: AvatarImageProps) {
  const { size, forceUseDefaultAvatar, customLoading, style } = props;
  const { rpmAvatarUri, bgColor, bgGradient } = forceUseDefaultAvatar ? defaultLook : props;
  // A gradient needs two colours, so a single colour is used twice.
  const [top, next = top, ...rest] = bgGradient?.colors ?? [];

  return (
    <View style={[styles.frame, { width: size, height: size }, !bgGradient && { backgroundColor: bgColor }, style]}>
      {!!top && !!next && <LinearGradient colors={[top, next, ...rest]} style={StyleSheet.absoluteFill} />}
      <SkeletonLoadingImage
        source={rpmAvatarUri ? { uri: rpmAvatarUri } : defaultPortrait}
        skeletonSource={skeletonPortrait}
        customLoading={customLoading}
      />
    </View>
  );
});

const styles = StyleSheet.create({ frame: { borderRadius: 80, overflow: 'hidden' } });
