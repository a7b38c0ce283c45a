import { StyleSheet, View } from 'react-native';

import type { ImageIcon } from '@/ui/icons/ImageIcons';

interface Props {
  readonly Picture: ImageIcon;
  readonly size: number;
  /** How far it reaches below the baseline, to be centred on the letters. */
  readonly drop: number;
}

/** A picture inside a `Text`. */
export const InlinePicture = ({ Picture, size, drop }: Props) => (
  <View style={{ width: size, height: size - drop }}>
    <Picture width={size} height={size} style={styles.picture} />
  </View>
);

// A browser stands a box on the baseline, as the phones do, only if none of its children is in the flow.
const styles = StyleSheet.create({ picture: { position: 'absolute', top: 0 } });
