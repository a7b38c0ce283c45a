import { Image, type ImageProps } from 'expo-image';
import { memo, type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import { AppUtils } from '@/store/AppUtils';

import { AvatarUtils } from './AvatarUtils';

const MAX_PULSES = 20;
/** Gives the image time to appear after it has loaded. */
const SETTLING_MILLIS = 200;

/** A bundled image, or the URL of a remote one. */
export type PictureSource = number | { readonly uri?: string };

interface Props extends Omit<ImageProps, 'source' | 'placeholder' | 'style' | 'onLoadEnd'> {
  readonly source: PictureSource;
  /** Shown until the image has loaded, and permanently if loading fails. */
  readonly skeletonSource?: PictureSource;
  /** Rendered after the image while a remote image is loading. */
  readonly customLoading?: ReactNode;
  readonly style?: StyleProp<ViewStyle>;
}

/** An image that fills its container and pulses while it loads. */
export const SkeletonLoadingImage = memo(function SkeletonLoadingImage({ customLoading, ...props }: Props) {
  const uri = AvatarUtils.isSourceUriImage(props.source) ? props.source.uri : undefined;
  // The key resets the state when a recycled row gets a new URL.
  return (
    <>
      <PulsingImage key={uri} isRemote={!!uri} {...props} />
      {!!uri && !!customLoading && (
        <WhileFetching key={`fetch ${uri}`} uri={uri}>
          {customLoading}
        </WhileFetching>
      )}
    </>
  );
});

function PulsingImage({
  isRemote,
  skeletonSource,
  contentFit = 'contain',
  style,
  ...rest
}: Props & { readonly isRemote: boolean }) {
  const [isLoading, setLoading] = useState(isRemote);
  const driver = useSharedValue(0);
  const pulsing = useAnimatedStyle(() => ({
    opacity: interpolate(driver.get(), [0, 1, 2], [1, 0.1, 1], Extrapolation.CLAMP),
  }));
  useEffect(() => {
    driver.set(isLoading ? withRepeat(withTiming(2, { duration: 500 }), MAX_PULSES) : 0);
  }, [driver, isLoading]);

  return (
    <Animated.View style={[styles.box, style, pulsing]}>
      <Image
        {...rest}
        // With lazy loading, a browser would keep an off-screen image pulsing until it scrolls into view.
        loading="eager"
        placeholder={skeletonSource}
        contentFit={contentFit}
        placeholderContentFit={contentFit}
        style={StyleSheet.absoluteFill}
        onLoadEnd={() => setLoading(false)}
      />
    </Animated.View>
  );
}

function WhileFetching({ uri, children }: { readonly uri: string; readonly children: ReactNode }) {
  const [isFetching, setFetching] = useState(true);

  useEffect(() => {
    const end = () => setFetching(false);
    Image.prefetch(uri)
      .then((isFetched) => (isFetched ? AppUtils.sleep(SETTLING_MILLIS) : undefined))
      .then(end, end);
  }, [uri]);

  return isFetching && children;
}

const styles = StyleSheet.create({ box: { width: '100%', height: '100%', overflow: 'hidden' } });
