import { StyleSheet, TouchableOpacity } from 'react-native';

import { Icon } from '@/ui/icons/Icon';

/** Copies a pick into the ticket. */
export const CopyButton = ({ onPress }: { readonly onPress: () => void }) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel="Copy pick"
    style={styles.button}
    onPress={() => onPress()}
  >
    <Icon iconName="copy" size={17} color="purple" />
  </TouchableOpacity>
);

// The padding enlarges the touch target, and the negative margin keeps it out of the layout.
const styles = StyleSheet.create({ button: { padding: 9, margin: -9 } });
