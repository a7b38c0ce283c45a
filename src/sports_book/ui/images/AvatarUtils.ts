import type { PictureSource } from './SkeletonLoadingImage';

const defaultHalfBody: number = require('@/assets/pictures/defaultHalfBody.webp');

export class AvatarUtils {
  static getHalfBodyUserAvatarSource(uri: string | null | undefined): PictureSource {
    return uri ? { uri } : defaultHalfBody;
  }
}
