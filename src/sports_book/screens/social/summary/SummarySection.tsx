import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/ui/text/Text';

interface Props {
  readonly subject: string;
  readonly children: ReactNode;
}

export const SummarySection = ({ subject, children }: Props) => (
  <View style={styles.section}>
    <Text role="heading" size={20} style={styles.title}>
      {'Most popular '}
      <Text size="inherit" weight="bold">
        {subject}
      </Text>
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { marginTop: 10 },
  title: { marginHorizontal: 15, marginBottom: 20 },
});
