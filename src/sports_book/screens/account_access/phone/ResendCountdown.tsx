import { StyleSheet, View } from 'react-native';

import { BIG_BUTTON_HEIGHT } from '@/ui/controls/Button';
import { Text } from '@/ui/text/Text';

/** Has the same height as the button that replaces it. */
export const ResendCountdown = ({ timeLeft }: { readonly timeLeft: string }) => (
  <View style={styles.box}>
    <Text color="secondaryParagraph" style={styles.line}>{`I didn’t receive a code (${timeLeft})`}</Text>
  </View>
);

const styles = StyleSheet.create({
  box: { height: BIG_BUTTON_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  line: { fontVariant: ['tabular-nums'] },
});
