import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';

import { AppTheme } from '@/common/AppTheme';
import { GlowLine } from '@/ui/layout/GlowLine';
import { GlowSpot } from '@/ui/layout/GlowSpot';

import { homeTabs } from './homeTabs';

/** The tab bar's background and glow. Each tab has a glow in its own colour; they slide together and cross-fade. */
export function TabIndicator({ index }: { readonly index: number }) {
  const position = useDerivedValue(() => withTiming(index));
  return (
    <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.ground]}>
      {homeTabs.map(({ name, light }, tabIndex) => (
        <Light key={name} rgb={light} isOn={tabIndex === index} position={position} />
      ))}
    </View>
  );
}

interface LightProps {
  readonly rgb: string;
  readonly isOn: boolean;
  readonly position: Readonly<SharedValue<number>>;
}

/** A glow along the whole edge, plus a soft spot and a bright line at the focused tab. */
function Light({ rgb, isOn, position }: LightProps) {
  const itemWidth = useWindowDimensions().width / homeTabs.length;
  const fading = useAnimatedStyle(() => ({ opacity: withTiming(isOn ? 1 : 0) }));
  const moving = useAnimatedStyle(() => ({ transform: [{ translateX: position.get() * itemWidth }] }));
  const color = `rgb(${rgb})`;
  const boxShadow = `0 -1px 4px rgba(${rgb},0.38), 0 -4px 12px rgba(${rgb},0.14), 0 -10px 12px rgba(${rgb},0.12)`;

  return (
    <Animated.View style={[StyleSheet.absoluteFill, fading]}>
      <View style={[styles.edge, { boxShadow }]} />
      <View style={[StyleSheet.absoluteFill, styles.clip]}>
        <Animated.View style={moving}>
          <GlowSpot
            color={color}
            opacity={0.42}
            width={itemWidth * 1.5}
            height={90}
            style={{ top: -46, left: -itemWidth / 4 }}
          />
        </Animated.View>
      </View>
      <Animated.View style={[styles.line, { width: itemWidth }, moving]}>
        <GlowLine color={color} />
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: AppTheme.colors.purple },
  // Wider than the bar, so that the glow is even at both ends.
  edge: { position: 'absolute', top: 0, bottom: 0, left: -20, right: -20 },
  clip: { overflow: 'hidden' },
  line: { position: 'absolute', top: 0 },
});
