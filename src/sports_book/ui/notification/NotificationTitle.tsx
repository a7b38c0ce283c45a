import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { AppTheme, type ThemeColor } from '@/common/AppTheme';
import { ImageIcons } from '@/ui/icons/ImageIcons';
import { Text } from '@/ui/text/Text';

import type { NotificationPartProps } from './NotificationProvider';

interface Props extends NotificationPartProps {
  readonly title: string;
  readonly subtitle?: string;
  /** Rendered inline after the subtitle, in the same font. */
  readonly subtitleEnding?: ReactNode;
  readonly withLogo?: boolean;
  readonly withCoinIcon?: boolean;
  /** Ends the subtitle's line. */
  readonly withXPIcon?: boolean;
  readonly color?: ThemeColor;
}

export function NotificationTitle({ sharedValue, title, subtitle, subtitleEnding, color = 'gold', ...props }: Props) {
  const distance = AppTheme.STATUS_BAR_HEIGHT;
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: distance * (sharedValue.get() - 1) }] }));

  return (
    <Animated.View style={[styles.block, slide]}>
      {props.withLogo && (
        <Image source={require('@/assets/pictures/logo.webp')} alt="Quarn" contentFit="contain" style={styles.logo} />
      )}
      <Text role="heading" size={AppTheme.isNarrow ? 22 : 26} weight="bold" color={color} style={styles.title}>
        {title}
      </Text>
      <View style={styles.row}>
        {props.withCoinIcon && <ImageIcons.tokenCoinIcon style={styles.coin} />}
        {!!(subtitle || subtitleEnding) && (
          <Text size={55} weight="bold" color={color} numberOfLines={1} adjustsFontSizeToFit style={styles.subtitle}>
            {subtitle}
            {subtitleEnding}
          </Text>
        )}
        {props.withXPIcon && <ImageIcons.xpIcon alt="XP" style={styles.xp} />}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  block: {
    position: 'absolute',
    top: 0,
    width: '100%',
    minHeight: '30%',
    paddingTop: 50,
    alignItems: 'center',
    justifyContent: 'center',
    zIndex: 1,
  },
  logo: { width: '40%', height: 70 },
  title: { textAlign: 'center' },
  row: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: 15,
  },
  subtitle: { flexShrink: 1 },
  coin: { width: 45, height: 45, marginRight: 15 },
  xp: { width: 40, height: 40 },
});
