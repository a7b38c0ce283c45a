import type { PictureSource } from './SkeletonLoadingImage';

const defaultHalfBody: number = require('@/assets/pictures/defaultHalfBody.webp');

export class AvatarUtils {
  /** False for a bundled image. */
  static isSourceUriImage(
    source: PictureSource | readonly PictureSource[] | null | undefined,
  ): source is { readonly uri: string } {
    return typeof source === 'object' && source !== null && 'uri' in source && !!source.uri;
  }

  static getHalfBodyUserAvatarSource(address: string | null | undefined): PictureSource {
    const uri = address ?? '';
    return AvatarUtils._isAvatarDefault(uri) ? defaultHalfBody : { uri };
  }

  /** The server sends an empty URL for a player without an avatar. */
  static _isAvatarDefault(uri: string) {
    return uri === '';
  }
}
