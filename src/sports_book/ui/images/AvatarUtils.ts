import type { PictureSource } from './SkeletonLoadingImage';

const defaultHalfBody: number = require('@/assets/pictures/defaultHalfBody.webp');

export class AvatarUtils {
  /** False for a bundled image. */
  static isSourceUriImage(source: PictureSource | readonly PictureSource[] | null | undefined) {
    return typeof source === 'object' && source !== null && 'uri' in source && !!source.uri;
  }

  static getHalfBodyUserAvatarSource(uri: string | null | undefined): PictureSource {
    return uri ? { uri } : defaultHalfBody;
  }
}
