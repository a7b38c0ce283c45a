/*
 * Shows cards and loading images in contrasting cases. Two cards have a fixed height of 110 and
 * the third grows with its content; the three images differ in where their source comes from.
 * Everything is static, so the image states depend on how each source loads.
 */
import { View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { LiveIndicator } from '@/ui/icons/LiveIndicator';
import { SkeletonLoadingImage } from '@/ui/images/SkeletonLoadingImage';
import { CardContainer, cardWidth } from '@/ui/layout/CardContainer';
import { GlowSpot } from '@/ui/layout/GlowSpot';
import { Text } from '@/ui/text/Text';

import { Specimen } from '../Specimen';

/**
 * Shared by the remote and the unreadable image as what to show in place of the picture; the local
 * one is given none.
 */
const skeleton = require('@/assets/pictures/defaultPortraitUnfocused.webp');
/**
 * One size for all three images, so that their states can be compared like for like.
 */
const picture = { width: 64, height: 64 };

/**
 * The glow is 220 high with a top of -130, so its box runs from -130 to 90 and its middle lies 20
 * above the card's upper edge. Inside the 110-high card, only the lower part of the glow can show.
 */
export const Cards = () => (
  <>
    <Specimen title="CardContainer, LiveIndicator" edgeToEdge>
      <CardContainer height={110} dividersOffsets={[70]} contentContainerStyle={{ padding: 15 }}>
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
          <LiveIndicator />
          <Text weight="bold">Q3 04:12</Text>
        </View>
      </CardContainer>
      <CardContainer
        height={110}
        canvasChildren={<GlowSpot width={cardWidth} height={220} color={AppTheme.colors.gold} style={{ top: -130 }} />}
      />
      <CardContainer backgroundColor="gameCardBackground" contentContainerStyle={{ padding: 15 }}>
        <Text>As high as its content</Text>
      </CardContainer>
    </Specimen>
    <Specimen title="SkeletonLoadingImage: local, remote, unreadable" row>
      <SkeletonLoadingImage source={require('@/assets/pictures/defaultPortrait.webp')} style={picture} />
      <SkeletonLoadingImage
        testID="remote"
        source={{ uri: '/favicon.ico?remote' }}
        skeletonSource={skeleton}
        style={picture}
      />
      <SkeletonLoadingImage source={{ uri: 'data:image/png;base64,AAAA' }} skeletonSource={skeleton} style={picture} />
    </Specimen>
  </>
);
