import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/ui/text/Text';

/** A group of `MenuItem`s, whose icons line up with the screen's 15-point margin. */
export const MenuSection = ({ caption, children }: { readonly caption?: string; readonly children: ReactNode }) => (
  <View style={styles.section}>
    {!!caption && (
      <Text accessibilityRole="header" size={10} color="secondaryParagraph" style={styles.caption}>
        {caption}
      </Text>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { paddingHorizontal: 8 },
  caption: { marginLeft: 7, marginBottom: 8, letterSpacing: 0.6 },
});
