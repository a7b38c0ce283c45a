/*
 * Renders a panel's title in large bold type and marks it as a heading for screen readers.
 */
import { StyleSheet } from 'react-native';

import { Text } from '@/ui/text/Text';

/** The heading of a panel. */
export const Title = ({ title }: { readonly title: string }) => (
  <Text role="heading" size={24} weight="bold" color="primary" style={styles.title}>
    {title}
  </Text>
);

const styles = StyleSheet.create({ title: { marginTop: 20, marginLeft: 5 } });
