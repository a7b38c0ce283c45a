import { Image } from 'expo-image';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { SkeletonLoadingImage } from '@/ui/images/SkeletonLoadingImage';

import { cardSizes } from './cardSizes';

/** The pulsing placeholder remounts for each URL, so recycled rows skip it for logos that have already loaded. */
const loadedLogos = new Set<string>();

interface Props {
  readonly uri: string;
  readonly size: 'small' | 'large';
}

/** Logo images have a wide empty margin, so the image overflows its layout box. */
export const CardTeamLogo = memo(function CardTeamLogo({ uri, size }: Props) {
  return (
    <View style={boxes[size]}>
      {loadedLogos.has(uri) ? (
        <Image
          source={{ uri }}
          recyclingKey={uri}
          cachePolicy="memory-disk"
          contentFit="contain"
          style={pictures[size]}
        />
      ) : (
        <SkeletonLoadingImage source={{ uri }} onLoad={() => loadedLogos.add(uri)} style={pictures[size]} />
      )}
    </View>
  );
});

const small = (points: number) => points * cardSizes.crestScale;

const boxes = StyleSheet.create({
  small: { width: small(30), height: small(30), marginRight: small(10), pointerEvents: 'none' },
  large: { width: 50, height: 50, pointerEvents: 'none' },
});

const pictures = StyleSheet.create({
  small: { position: 'absolute', width: small(65), height: small(65), top: small(-17), left: small(-17) },
  large: { position: 'absolute', width: 100, height: 100, top: -25, left: -25 },
});
