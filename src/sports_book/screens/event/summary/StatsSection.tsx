/*
 * Puts a heading above its children. The section has no side margin, so the title and the children
 * each bring their own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/ui/text/Text';

export const StatsSection = ({ title, children }: { readonly title: string; readonly children: ReactNode }) => (
  <View style={styles.section}>
    <Text role="heading" size={20} weight="bold" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  // The last child adds its own margin of 15.
  section: { marginBottom: 10 },
  title: { marginHorizontal: 15, marginBottom: 15 },
});
