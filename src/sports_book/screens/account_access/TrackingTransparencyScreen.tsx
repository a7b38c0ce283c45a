import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { logFailure } from '@/common/async/logFailure';
import { requestTracking } from '@/common/device/tracking';
import { MixPanelGeneral } from '@/server/analytics/MixPanelGeneral';
import { openStack } from '@/server/session/enterApp';
import { AppStore } from '@/store/AppStore';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { Button } from '@/ui/controls/Button';
import { IconGlow } from '@/ui/icons/IconGlow';
import { Screen } from '@/ui/screen/Screen';
import { InfoBox } from '@/ui/status/InfoBox';
import { Text } from '@/ui/text/Text';

const { isNarrow } = AppTheme;
const GAP = isNarrow ? 12 : 20;

const reasons = [
  ['customize', 'Help us personalize your experience and serve you content based on your interests.'],
  ['ad', 'Enable Quarn to serve you personalized promos and ads.'],
] as const;

/** Navigates home whatever the user answers, and also when there is no answer. */
async function handleRequestPermission() {
  await logFailure('requestTracking', requestTracking);
  if (AppSelectors.isAuthenticated(AppStore.staticGetState())) void MixPanelGeneral.setUserATTStatus();
  openStack({ name: 'HomeScreenTabs' });
}

/** Explains why the app asks for tracking, before the system permission prompt appears. */
export const TrackingTransparencyScreen = () => (
  <Screen
    testID="TrackingTransparencyScreen"
    preset="scroll"
    withHeaderGradient
    applyTopInset
    applyBottomInset
    style={styles.content}
  >
    <View style={styles.page}>
      <Text accessibilityRole="header" size={isNarrow ? 20 : 24} weight="bold">
        Tailor your Quarn experience
      </Text>
      <Text size={isNarrow ? 16 : 18} weight="bold" style={styles.lead}>
        We need your permission to track some data from this device in order to:
      </Text>
      {reasons.map(([iconName, reason]) => (
        <View key={iconName} style={styles.row}>
          <View style={styles.disc}>
            <IconGlow iconName={iconName} size={16} glowColor="cyan" isGlowVisible />
          </View>
          <Text style={styles.reason}>{reason}</Text>
        </View>
      ))}
      <View style={styles.footer}>
        <InfoBox description="We use information about your activity received from other apps and websites. You can change this option in your phone's Privacy Settings." />
        <Button label="Continue" onPress={handleRequestPermission} />
      </View>
    </View>
  </Screen>
);

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  page: { flexGrow: 1, gap: GAP, padding: 15, paddingTop: isNarrow ? 15 : 30 },
  lead: { marginBottom: 10, lineHeight: isNarrow ? 22 : 25 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 15 },
  disc: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: AppTheme.colors.whiteOpacity(0.1),
  },
  reason: { flex: 1, lineHeight: 20 },
  footer: { gap: GAP, marginTop: 'auto' },
});
