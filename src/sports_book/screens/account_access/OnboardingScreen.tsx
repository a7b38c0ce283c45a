import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { PersistentStorage } from '@/common/storage/PersistentStorage';
import { enterApp } from '@/server/session/enterApp';
import { Button } from '@/ui/controls/Button';
import { Screen } from '@/ui/screen/Screen';
import { Text } from '@/ui/text/Text';

const { purple } = AppTheme.colors;

function getStarted() {
  PersistentStorage.setSportsBookOnboardScreensDisplayed();
  void enterApp();
}

/** Greets a new user, once. */
export const OnboardingScreen = () => (
  <Screen testID="OnboardingScreen" applyTopInset applyBottomInset>
    <View style={styles.page}>
      <Image
        source={require('@/assets/pictures/magicTrunk.webp')}
        contentFit="contain"
        style={[StyleSheet.absoluteFill, AppTheme.isNarrow && styles.smallPicture]}
      />
      <Image source={require('@/assets/pictures/logo.webp')} alt="Quarn" contentFit="contain" style={styles.logo} />
      <LinearGradient colors={[`${purple}00`, purple]} style={styles.texts}>
        <Text accessibilityRole="header" size={24} weight="bold">
          Play For Fun
        </Text>
        <Text size={16} color="secondaryParagraph" style={styles.line}>
          {'A social sportsbook where you can win\nand have fun without the financial risk.'}
        </Text>
      </LinearGradient>
    </View>
    <View style={styles.footer}>
      <Button label="GET STARTED" onPress={getStarted} />
    </View>
  </Screen>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'space-between' },
  // The picture's empty margins shrink with it, until they no longer hold the logo and the title.
  smallPicture: { top: 25, bottom: 45 },
  logo: { alignSelf: 'center', width: '40%', height: 70 },
  texts: { height: 130, alignItems: 'center', justifyContent: 'flex-end', gap: 10 },
  line: { textAlign: 'center', lineHeight: 22 },
  footer: { height: 120, justifyContent: 'flex-end', padding: 15 },
});
