import { Image } from 'expo-image';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { UIConstants } from '@/common/codes/AppEnumerations';
import { DevConstants } from '@/common/config/DevConstants';
import { impact } from '@/common/device/haptics';
import { DevInfoModalService } from '@/common/overlays/DevInfoModalService';
import { CoreUpdateCurrencyMode } from '@/store/actions/currency';
import { AppStore } from '@/store/AppStore';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

import { CurrencySwitchTrack, SWITCH_SIZE } from './CurrencySwitchTrack';

const { colors } = AppTheme;

const PICTURE_TRAVEL = 54;
const KNOB_TRAVEL = 22;

const openDevInfo = () => DevConstants.isDevMode && DevInfoModalService.show();

/** Switches between coins (knob on the left) and cash (on the right). */
export const CurrencySwitch = memo(function CurrencySwitch({ testID }: { readonly testID?: string }) {
  const mode = useSelector(SportsBookSelectors.getCurrencyMode);
  const isCash = UIConstants.isModeCash(mode);
  const cash = useDerivedValue(() => withTiming(isCash ? 1 : 0));
  const coinsTrack = useAnimatedStyle(() => ({ opacity: 1 - cash.get() }));
  const cashTrack = useAnimatedStyle(() => ({ opacity: cash.get() }));
  const pictures = useAnimatedStyle(() => ({ transform: [{ translateX: PICTURE_TRAVEL * cash.get() }] }));
  const knob = useAnimatedStyle(() => ({ transform: [{ translateX: KNOB_TRAVEL * cash.get() }] }));

  const toggle = () => {
    // Not `mode`: a busy phone hands over two presses at once, before it renders.
    const now = SportsBookSelectors.getCurrencyMode(AppStore.staticGetState());
    CoreUpdateCurrencyMode.dispatchUpdateCurrencyMode(UIConstants.getModeOnToggle(now));
    impact('medium');
  };

  return (
    <Pressable
      testID={testID}
      accessibilityRole="switch"
      aria-label="Quarn Cash"
      aria-checked={isCash}
      style={SWITCH_SIZE}
      onPress={toggle}
      onLongPress={openDevInfo}
    >
      <Animated.View style={[StyleSheet.absoluteFill, coinsTrack]}>
        <CurrencySwitchTrack currency="coins" />
      </Animated.View>
      <Animated.View style={[StyleSheet.absoluteFill, cashTrack]}>
        <CurrencySwitchTrack currency="cash" />
      </Animated.View>
      <View style={styles.window}>
        <Animated.View style={pictures}>
          <Image source={require('@/assets/pictures/QuarnVertical.png')} style={[styles.picture, styles.cash]} />
          <Image source={require('@/assets/pictures/coinIcons/small.png')} style={[styles.picture, styles.coins]} />
        </Animated.View>
      </View>
      <Animated.View style={[styles.knob, knob]} />
    </Pressable>
  );
});

const styles = StyleSheet.create({
  window: { position: 'absolute', top: 3, left: 3, width: 52, height: 30, borderRadius: 15, overflow: 'hidden' },
  picture: { position: 'absolute', top: 5, width: 20, height: 20 },
  coins: { left: 29 },
  // Starts outside the visible area, and slides in as the coin slides out on the other side.
  cash: { left: 4 - PICTURE_TRAVEL },
  knob: {
    position: 'absolute',
    top: 5,
    left: 5,
    width: 26,
    height: 26,
    borderRadius: 13,
    backgroundColor: colors.lineColor,
    boxShadow: `inset 0 2px 0 ${colors.white}, 0 1px 0 ${colors.blackOpacity(0.5)}`,
  },
});
