import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { TabScrollView } from '@/ui/tabs/TabScrollView';
import { Text } from '@/ui/text/Text';

/** The frame of the Earn and Spend tabs. */
export const CardsPage = ({ title, children }: { readonly title: string; readonly children: ReactNode }) => (
  <TabScrollView contentContainerStyle={styles.content}>
    <Text accessibilityRole="header" size={20} weight="bold" style={styles.title}>
      {title}
    </Text>
    {children}
  </TabScrollView>
);

const styles = StyleSheet.create({
  content: { gap: 12, paddingHorizontal: 15, paddingBottom: 30 },
  title: { marginTop: 20, marginBottom: -2 },
});
