import { Image, type ImageProps } from 'expo-image';
import { useState } from 'react';

const SIZES = { small: 28, medium: 40, semiMedium: 50, big: 73, huge: 100 } as const;

const defaultGift: number = require('@/assets/pictures/default-gift.webp');

interface Props {
  readonly type: keyof typeof SIZES;
  readonly uri: string | undefined;
  readonly style?: ImageProps['style'];
}

/** A brand's round logo. After a failed load it shows a gift for good, so in a recycled row pass `uri` as its `key`. */
export function StoreImage({ type, uri, style }: Props) {
  const [hasFailed, setFailed] = useState(false);
  const size = SIZES[type];
  return (
    <Image
      source={hasFailed || !uri ? defaultGift : { uri }}
      style={[{ width: size, height: size, borderRadius: size / 2 }, style]}
      onError={() => setFailed(true)}
    />
  );
}
