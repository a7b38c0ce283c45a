/*
 * Lays out the help sheet from top to bottom: an introduction, a section for each currency with
 * its own pictures, and a button that closes it. The texts are constants, and the sheet has no
 * state of its own: it is controlled through the ref and the `hide` function of a shared service.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { HowToPlayModalService } from '@/screens/sports/shared/HowToPlayModalService';
import { AppUtils } from '@/store/AppUtils';
import { Button } from '@/ui/controls/Button';
import { Spacing } from '@/ui/layout/Spacing';
import { ModalBase } from '@/ui/modals/ModalBase';
import { ModalTopGradient } from '@/ui/modals/ModalTopGradient';
import { ScreenShadow } from '@/ui/screen/ScreenShadow';
import { LinkifiedText } from '@/ui/text/LinkifiedText';
import { Text } from '@/ui/text/Text';

const { colors } = AppTheme;
/**
 * Both are taken from the service once, when the module loads. The sheet attaches itself to this
 * same ref, so code that uses the service reaches the mounted sheet.
 */
const { ref, hide } = HowToPlayModalService;

const INTRODUCTION = 'Quickly learn the basics of Quarn app modes and how to play sports games and win prizes.';
/**
 * The tags are markup for `LinkifiedText`. The words inside `<link>` open the sweepstakes rules
 * through the single handler passed with this text, so the two must be changed together.
 */
const ABOUT_CASH =
  "In the top navigation of the app, you'll find the Quarn currency switcher. " +
  'Use Quarn Cash to play and redeem your winnings for prizes!  ' +
  'Quarn Cash is <strong>always FREE</strong>, no purchase necessary. Read more in <link>Sweepstakes Rules.</link>';
/**
 * This goes to the ordinary `Text` component, so it carries no tags. The double line break leaves
 * a blank line between the paragraphs.
 */
const ABOUT_COINS =
  'Play with Quarn Coins to move up the leaderboard, earn badges, and complete challenges.\n\n' +
  'Make sure you claim Quarn Coins every 2 hours in Shop!';

/** Explains the two currencies. */
export const HowToPlayModal = () => (
  <ModalBase ref={ref} testID="HowToPlayModal" containerStyle={styles.sheet} contentContainerStyle={styles.content}>
    <ModalTopGradient
      gradientHeight={200}
      gradientColors={[colors.goldOpacity(0.5), colors.goldOpacity(0)]}
      borderGradientColors={[colors.goldOpacity(0), colors.goldOpacity(0.3)]}
    />
    <Image source={require('@/assets/pictures/howToPlay/picks.webp')} style={styles.picks} />
    <Spacing horizontal={15}>
      <Text accessibilityRole="header" size={24} weight="bold" style={styles.title}>
        How to Play
      </Text>
      <Text style={styles.paragraph}>{INTRODUCTION}</Text>
      <Currency name="Quarn Cash" mark={require('@/assets/pictures/howToPlay/switchCash.webp')} />
      <LinkifiedText
        text={ABOUT_CASH}
        linkColor="goldGradientLight"
        handlers={[AppUtils.openSweepstakesRules]}
        style={styles.paragraph}
      />
    </Spacing>
    <View>
      <Image source={require('@/assets/pictures/howToPlay/prizes.webp')} contentFit="contain" style={styles.prizes} />
      <ScreenShadow fillColor="purple" style={styles.fade} />
    </View>
    <Spacing horizontal={15}>
      <Currency name="Quarn Coins" mark={require('@/assets/pictures/howToPlay/switchCoins.webp')} />
      <Text style={styles.paragraph}>{ABOUT_COINS}</Text>
    </Spacing>
    <Image source={require('@/assets/pictures/howToPlay/podium.webp')} style={styles.podium} />
    <Spacing horizontal={15} top={20}>
      <Button label="Got it" preset="stretch" onPress={hide} />
    </Spacing>
  </ModalBase>
);

/**
 * Defined below its use, which works because the sheet refers to it only while rendering, after
 * the whole module has run. `mark` is a number because React Native's `require` returns an asset
 * id for a picture.
 */
const Currency = ({ name, mark }: { readonly name: string; readonly mark: number }) => (
  <View style={styles.currency}>
    <Text accessibilityRole="header" size={20} weight="bold">
      {name}
    </Text>
    <Image source={mark} style={styles.mark} />
  </View>
);

/**
 * The first picture is 350 high but its margin takes back 130, so the title starts 220 below the
 * picture's top. The fade under the prizes has the same purple as the sheet, so the two blend.
 */
const styles = StyleSheet.create({
  sheet: { backgroundColor: colors.purple },
  content: { paddingTop: 0 },
  // The title overlaps the lower part of this image.
  picks: { height: 350, marginBottom: -130, borderRadius: 20 },
  prizes: { height: 250 },
  podium: { height: 500 },
  fade: { height: 50 },
  title: { marginBottom: 20 },
  paragraph: { lineHeight: 20 },
  currency: { flexDirection: 'row', alignItems: 'center', gap: 5, marginTop: 30, marginBottom: 5 },
  mark: { width: 30, height: 30 },
});
