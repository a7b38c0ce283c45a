import { Image } from 'expo-image';
import type { Ref } from 'react';
import { StyleSheet } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { Button } from '@/ui/controls/Button';
import { ModalBase } from '@/ui/modals/ModalBase';
import { ModalTopGradient } from '@/ui/modals/ModalTopGradient';
import type { ModalHandle } from '@/ui/modals/PortalModal';

import { FreeCoinsModalFooter, type FreeCoinsState } from './FreeCoinsModalFooter';
import { GoldCoinShineIcon } from './GoldCoinShineIcon';

const { colors } = AppTheme;

interface Props extends FreeCoinsState {
  readonly ref: Ref<ModalHandle>;
  readonly onPress: () => void;
  readonly testID: string;
}

/** The sheet on which the daily bundle is claimed. */
export const FreeCoinsModal = ({ ref, freeBundle, isTicking, timeFormat, onPress, testID }: Props) => (
  <ModalBase ref={ref} testID={testID} containerStyle={styles.sheet}>
    <ModalTopGradient
      gradientHeight={150}
      gradientColors={[colors.goldOpacity(0.5), colors.goldOpacity(0)]}
      borderGradientColors={[colors.goldOpacity(0), colors.goldOpacity(0.3)]}
    />
    <Image
      source={require('@/assets/pictures/shop/dailySheet.webp')}
      contentPosition="top"
      style={StyleSheet.absoluteFill}
    />
    <GoldCoinShineIcon shouldRunAnimation={!isTicking} />
    <FreeCoinsModalFooter freeBundle={freeBundle} isTicking={isTicking} timeFormat={timeFormat} />
    <Button label="Claim Now" color="gold" disabled={isTicking} containerStyle={styles.button} onPress={onPress} />
  </ModalBase>
);

const styles = StyleSheet.create({
  sheet: { backgroundColor: colors.purple },
  button: { marginTop: 20, marginHorizontal: 15 },
});
