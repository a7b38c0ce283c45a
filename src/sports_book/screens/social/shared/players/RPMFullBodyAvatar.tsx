import { type ComponentProps, memo } from 'react';

import { SkeletonLoadingImage } from '@/ui/images/SkeletonLoadingImage';

const defaultFullBody = require('@/assets/pictures/defaultFullBody.webp');
const skeletonFullBody = require('@/assets/pictures/skeletonFullBody.webp');

interface Props extends Omit<ComponentProps<typeof SkeletonLoadingImage>, 'source' | 'skeletonSource'> {
  /** A URL; empty when the player has no avatar. */
  readonly avatar: string;
}

/** A player's full-body avatar. The caller sets its size. */
export const RPMFullBodyAvatar = memo(function RPMFullBodyAvatar({ avatar, ...picture }: Props) {
  const source = avatar ? { uri: avatar } : defaultFullBody;
  return <SkeletonLoadingImage {...picture} source={source} skeletonSource={skeletonFullBody} />;
});
