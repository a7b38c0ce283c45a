import { AndroidHaptics, impactAsync, ImpactFeedbackStyle, performAndroidHapticsAsync } from 'expo-haptics';
import { Vibration } from 'react-native';

import { platformName } from './platform';

const strengths = {
  light: { ios: ImpactFeedbackStyle.Light, android: AndroidHaptics.Context_Click, vibrationMillis: 15 },
  medium: { ios: ImpactFeedbackStyle.Medium, android: AndroidHaptics.Virtual_Key, vibrationMillis: 30 },
};

/** Haptic feedback, or a short vibration on a phone without haptics. An Android system setting can disable it. */
export function impact(strength: keyof typeof strengths) {
  const { ios, android, vibrationMillis } = strengths[strength];
  const feedback = platformName === 'android' ? performAndroidHapticsAsync(android) : impactAsync(ios);
  feedback.catch(() => Vibration.vibrate(vibrationMillis));
}
