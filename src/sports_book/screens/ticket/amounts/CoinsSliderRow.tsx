import { Image } from 'expo-image';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { Slider } from '@/common/device/Slider';

import type { CoinsRange } from './CoinsEntry';

const pictures = {
  minus: require('@/assets/pictures/sliderMinus.webp'),
  plus: require('@/assets/pictures/sliderPlus.webp'),
  thumb: require('@/assets/pictures/sliderThumb.png'),
};

interface Props {
  readonly range: CoinsRange;
  readonly position: number;
  readonly onSlide: (position: number) => void;
  readonly onSlideEnd: (position: number) => void;
}

export const CoinsSliderRow = memo(function CoinsSliderRow({ range, position, onSlide, onSlideEnd }: Props) {
  return (
    <View style={styles.row}>
      <Image source={pictures.minus} style={styles.sign} />
      <View style={styles.track}>
        <Slider
          accessibilityLabel="Coins to risk"
          value={position}
          minimumValue={range.minimum}
          maximumValue={range.maximum}
          step={range.steps.min}
          thumbImage={pictures.thumb}
          thumbSize={34}
          minimumTrackTintColor={AppTheme.colors.gold}
          maximumTrackTintColor={AppTheme.colors.lightGrey}
          onValueChange={onSlide}
          onSlidingComplete={onSlideEnd}
        />
      </View>
      <Image source={pictures.plus} style={styles.sign} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 4 },
  sign: { width: 15, height: 15 },
  track: { flex: 1, height: 40 },
});
