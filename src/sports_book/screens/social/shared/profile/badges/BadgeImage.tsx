import type { StyleProp, ViewStyle } from 'react-native';

import { AppUtils } from '@/store/AppUtils';
import { SkeletonLoadingImage } from '@/ui/images/SkeletonLoadingImage';

const badgeSkeleton = require('@/assets/pictures/badgeSkeleton.webp');

/** The side of a cell in the grids of badges. */
export const BADGE_SIZE = AppUtils.deviceWidth / 3;

const sides = { s: 20, m: 30, l: BADGE_SIZE, xl: 180 } as const;

interface Props {
  readonly uri: string;
  readonly size: keyof typeof sides;
  readonly style?: StyleProp<ViewStyle>;
}

export const BadgeImage = ({ uri, size, style }: Props) => (
  <SkeletonLoadingImage
    source={{ uri }}
    skeletonSource={badgeSkeleton}
    style={[style, { width: sides[size], height: sides[size] }]}
  />
);
