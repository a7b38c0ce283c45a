import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

import type { CardPick } from '@/screens/social/shared/pick_card/CardPick';

import { HeaderFrame } from './HeaderFrame';
import { PickAge } from './PickAge';
import { PickStatus } from './PickStatus';

const RAW_CARD_HEIGHT_SIMPLIFIED = 44;
const LOGO_HEIGHT = 26;

const logo: number = require('@/assets/pictures/QuarnLogoMixedWatermark.webp');

/** The header for a screen that already says whose picks it shows. */
export const CardHeaderSimplified = ({ pick }: { readonly pick: CardPick }) => (
  <HeaderFrame pick={pick} height={RAW_CARD_HEIGHT_SIMPLIFIED}>
    <Image source={logo} contentFit="contain" style={styles.logo} />
    <PickAge pick={pick} />
    <PickStatus status={pick.state} />
  </HeaderFrame>
);

const styles = StyleSheet.create({
  logo: {
    position: 'absolute',
    top: (RAW_CARD_HEIGHT_SIMPLIFIED - LOGO_HEIGHT) / 2,
    left: 0,
    right: 0,
    height: LOGO_HEIGHT,
  },
});
