/*
 * Stacks a big store image and a centred name, which screen readers announce as a header.
 */
import { StyleSheet, View } from 'react-native';

import { StoreImage } from '@/screens/gift_cards/shared/StoreImage';
import { Text } from '@/ui/text/Text';

interface Props {
  readonly name: string;
  /**
   * Also the image's key, so another address mounts a new image that keeps no state from the last.
   */
  readonly iconUrl: string;
}

/** A brand's logo above its name. */
export const BrandHeading = ({ name, iconUrl }: Props) => (
  <View style={styles.column}>
    <StoreImage key={iconUrl} type="big" uri={iconUrl} />
    <Text accessibilityRole="header" weight="bold" size={22} style={styles.name}>
      {name}
    </Text>
  </View>
);

const styles = StyleSheet.create({ column: { alignItems: 'center', gap: 10 }, name: { textAlign: 'center' } });
