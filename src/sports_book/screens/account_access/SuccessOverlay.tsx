import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

import { Button } from '@/ui/controls/Button';
import { useEntrance } from '@/ui/hooks/useEntrance';
import { NotificationGlowBackground } from '@/ui/notification/NotificationGlowBackground';
import { Screen } from '@/ui/screen/Screen';
import { Text } from '@/ui/text/Text';

interface Props {
  readonly subtitle: string;
  /** The overlay never closes itself. */
  readonly onPress: () => void;
  readonly withoutTitle?: boolean;
}

/** The success page shown at the end of a verification. */
export function SuccessOverlay({ subtitle, onPress, withoutTitle }: Props) {
  const growth = useEntrance();

  return (
    <Screen testID="SuccessOverlay" style={styles.page}>
      <NotificationGlowBackground sharedValue={growth}>
        <Image
          source={require('@/assets/pictures/checkmarkCelebration.webp')}
          contentFit="contain"
          style={styles.picture}
        />
      </NotificationGlowBackground>
      {!withoutTitle && (
        <Text accessibilityRole="header" size={55} weight="bold" style={[styles.line, styles.title]}>
          Done!
        </Text>
      )}
      <Text size={24} weight="bold" style={[styles.line, styles.subtitle]}>
        {subtitle}
      </Text>
      <Button label="OK" preset="stickBottom" onPress={onPress} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  line: { position: 'absolute', left: 15, right: 15, textAlign: 'center' },
  title: { top: '12%' },
  subtitle: { bottom: '20%' },
});
