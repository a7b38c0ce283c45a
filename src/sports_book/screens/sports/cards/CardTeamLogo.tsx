import { Image } from 'expo-image';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { SkeletonLoadingImage } from '@/ui/images/SkeletonLoadingImage';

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

const boxes = StyleSheet.create({
  small: { width: 30, height: 30, marginRight: 10, pointerEvents: 'none' },
  large: { width: 50, height: 50, pointerEvents: 'none' },
});

const pictures = StyleSheet.create({
  small: { position: 'absolute', width: 65, height: 65, top: -17, left: -17 },
  large: { position: 'absolute', width: 100, height: 100, top: -25, left: -25 },
});
