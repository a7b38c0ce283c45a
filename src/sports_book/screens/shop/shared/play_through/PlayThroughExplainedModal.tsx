import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { SheetGlow } from '@/screens/shop/bundles/SheetGlow';
import { Button } from '@/ui/controls/Button';
import { ModalBase } from '@/ui/modals/ModalBase';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { MarkdownUtils } from '@/ui/text/MarkdownUtils';
import { Text } from '@/ui/text/Text';

import { WhatIsItem } from './WhatIsItem';

const { colors } = AppTheme;

interface Step {
  readonly bullets: readonly string[];
  readonly picture: number;
  readonly size: { readonly height: number; readonly marginBottom?: number };
}

const steps: readonly Step[] = [
  {
    bullets: [
      'Each time you obtain new Quarn Cash, it must be played through at least once before it can be redeemed.',
      'The number of times it must be played through is represented by a multiplier.',
    ],
    picture: require('@/assets/pictures/playThrough/playThrough02.webp'),
    size: { height: 180 },
  },
  {
    bullets: [
      'Each time you submit a new pick, the lesser of your risk or net win (payout less risk) is the amount credited towards completing your play-through.',
    ],
    picture: require('@/assets/pictures/playThrough/playThrough03.webp'),
    size: { height: 420 },
  },
  {
    bullets: [
      'Progress is tracked separately and independently (shown as <b>Pods</b> ) each time you obtain new Quarn Cash so that you can reach completion sooner.',
    ],
    picture: require('@/assets/pictures/playThrough/playThrough04.webp'),
    size: { height: 270, marginBottom: -80 },
  },
  {
    bullets: ['Pod progress and balances update in real-time as your picks are submitted and settled.'],
    picture: require('@/assets/pictures/playThrough/playThrough05.webp'),
    size: { height: 190 },
  },
  {
    bullets: [
      'Progress is always applied towards the oldest Pods first so that you can redeem your Quarn Cash sooner.',
      'If your Quarn Cash balance in any Pod becomes 0, the play-through is automatically cleared so that you are able to immediately progress towards completing play-through on the next Pod.',
    ],
    picture: require('@/assets/pictures/playThrough/playThrough06.webp'),
    size: { height: 360 },
  },
  {
    bullets: ['In My Picks, you can see from which pod(s) Quarn Cash has been taken from for each of your picks.'],
    picture: require('@/assets/pictures/playThrough/playThrough07.webp'),
    size: { height: 380 },
  },
  {
    bullets: [
      'Once you’ve successfully completed Play-Through for any Pod, that Quarn Cash can be redeemed for a cash prize or used to purchase Quarn Coins.',
    ],
    picture: require('@/assets/pictures/playThrough/playThrough08.webp'),
    size: { height: 135, marginBottom: 20 },
  },
];

interface Props {
  readonly ref: Ref<ModalHandle>;
  /** Called by the sheet's button. It must hide the sheet. */
  readonly onHide: () => void;
}

/** Explains play-through and pods. */
export const PlayThroughExplainedModal = ({ ref, onHide }: Props) => (
  <ModalBase
    ref={ref}
    testID="PlayThroughExplainedModal"
    containerStyle={styles.sheet}
    contentContainerStyle={styles.content}
  >
    <SheetGlow currency="cash" />
    <View style={styles.cover}>
      <Image source={require('@/assets/pictures/playThrough/playThrough01.webp')} style={styles.coverPicture} />
      <LinearGradient
        colors={[colors.purpleOpacity(0), colors.purple]}
        locations={[0.7, 0.92]}
        style={StyleSheet.absoluteFill}
      />
    </View>
    <View style={styles.body}>
      <Text accessibilityRole="header" size={24} weight="bold">
        {'Quarn Cash Play-Through\nExplained'}
      </Text>
      <Text style={styles.introduction}>
        We’ve introduced Quarn Cash Flex offers to fit your playing preferences. You can now claim larger Quarn Cash
        bonuses by selecting higher play-through multipliers which will require you to play more before redeeming.
      </Text>
      <Text accessibilityRole="header" size={20} weight="bold">
        Here’s How it Works
      </Text>
      {steps.map(({ bullets, picture, size }, index) => (
        <View key={index} style={styles.step}>
          {bullets.map((bullet) => (
            <WhatIsItem key={bullet} emoji="•" text={MarkdownUtils.toBoldText(bullet)} />
          ))}
          <Image source={picture} contentFit="contain" style={size} />
        </View>
      ))}
      <Button label="Let's Go!" color="tertiary" onPress={onHide} />
    </View>
  </ModalBase>
);

const styles = StyleSheet.create({
  sheet: { backgroundColor: colors.purple },
  content: { paddingTop: 0 },
  cover: { height: 270 },
  coverPicture: { height: '92%' },
  body: { gap: 15, paddingHorizontal: 15 },
  introduction: { marginBottom: 5, lineHeight: 21 },
  step: { gap: 10 },
});
