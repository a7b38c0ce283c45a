import type { StyleProp, ViewStyle } from 'react-native';

import { SkeletonLoadingImage } from '@/ui/images/SkeletonLoadingImage';

const playerLevelSkeleton = require('@/assets/pictures/playerLevelSkeleton.webp');

const sides = { xs: 20, s: 25, m: 40, ml: 56, l: 180 } as const;

interface Props {
  readonly uri: string;
  readonly size: keyof typeof sides;
  readonly style?: StyleProp<ViewStyle>;
}

export const PlayerLevelImage = ({ uri, size, style }: Props) => (
  <SkeletonLoadingImage
    source={{ uri }}
    skeletonSource={playerLevelSkeleton}
    style={[style, { width: sides[size], height: sides[size] }]}
  />
);
