import { StyleSheet, View } from 'react-native';

import { BIG_BUTTON_HEIGHT } from '@/ui/controls/Button';
import { Text } from '@/ui/text/Text';

interface Props {
  readonly label?: string;
  readonly timeLeft: string;
}

/** Has the same height as the button that replaces it. */
export const ResendCountdown = ({ label = 'I didn’t receive a code', timeLeft }: Props) => (
  <View style={styles.box}>
    <Text color="secondaryParagraph" style={styles.line}>{`${label} (${timeLeft})`}</Text>
  </View>
);

const styles = StyleSheet.create({
  box: { height: BIG_BUTTON_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  line: { fontVariant: ['tabular-nums'] },
});
