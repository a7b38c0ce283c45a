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

const MOST_PULSES = 20;
/** Gives the image time to draw what was fetched. */
const SETTLING_MILLIS = 200;

/** A picture of the app, or the address of a remote one. */
export type PictureSource = number | { readonly uri?: string };

interface Props extends Omit<ImageProps, 'source' | 'placeholder' | 'style' | 'onLoadEnd'> {
  readonly source: PictureSource;
  /** Shown until the picture has loaded, and for good when it fails. */
  readonly skeletonSource?: PictureSource;
  /** Drawn after the image while a remote picture is fetched. */
  readonly customLoading?: ReactNode;
  readonly style?: StyleProp<ViewStyle>;
}

/** A picture that fills its box and pulses while it loads. */
export const SkeletonLoadingImage = memo(function SkeletonLoadingImage({ customLoading, ...props }: Props) {
  const uri = typeof props.source === 'object' ? props.source.uri : undefined;
  // By key, a recycled row starts afresh with its new address.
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
    driver.set(isLoading ? withRepeat(withTiming(2, { duration: 500 }), MOST_PULSES) : 0);
  }, [driver, isLoading]);

  return (
    <Animated.View style={[styles.box, style, pulsing]}>
      <Image
        {...rest}
        // A browser would wait until the picture is in sight, and it would pulse unseen until then.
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
