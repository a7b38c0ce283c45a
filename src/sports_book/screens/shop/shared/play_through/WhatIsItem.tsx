import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/ui/text/Text';

interface Props {
  /** The marker, such as "•". */
  readonly emoji: string;
  readonly text: ReactNode;
}

/** One item of a bulleted list. */
export const WhatIsItem = ({ emoji, text }: Props) => (
  <View style={styles.row}>
    <Text aria-hidden style={styles.line}>
      {emoji}
    </Text>
    <Text style={[styles.line, styles.text]}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  line: { lineHeight: 21 },
  text: { flex: 1 },
});
