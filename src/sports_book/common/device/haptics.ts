import { AndroidHaptics, impactAsync, ImpactFeedbackStyle, performAndroidHapticsAsync } from 'expo-haptics';
import { Vibration } from 'react-native';

import { platformName } from './platform';

const strengths = {
  light: { ios: ImpactFeedbackStyle.Light, android: AndroidHaptics.Context_Click, vibrationMillis: 15 },
  medium: { ios: ImpactFeedbackStyle.Medium, android: AndroidHaptics.Virtual_Key, vibrationMillis: 30 },
};

/** A tap felt in the hand; a short vibration on a phone without haptics. Android's own setting can switch it off. */
export function impact(strength: keyof typeof strengths) {
  const { ios, android, vibrationMillis } = strengths[strength];
  const felt = platformName === 'android' ? performAndroidHapticsAsync(android) : impactAsync(ios);
  felt.catch(() => Vibration.vibrate(vibrationMillis));
}
