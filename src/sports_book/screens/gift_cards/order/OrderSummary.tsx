import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/ui/icons/Icon';
import type { IconName } from '@/ui/icons/IconName';
import { Text } from '@/ui/text/Text';

const IMAGE_SIZE = 120;

interface Props {
  /** A glyph's name, or a picture. */
  readonly image: IconName | number;
  readonly title: string;
  readonly text: string;
  /** What the user quotes to Support; they can select and copy it. */
  readonly reference?: string;
}

/** Tells the state of an order that has not ended in a card. */
export const OrderSummary = ({ image, title, text, reference }: Props) => (
  <View style={styles.column}>
    {typeof image === 'string' ? (
      <Icon iconName={image} size={IMAGE_SIZE} />
    ) : (
      <Image source={image} contentFit="contain" style={styles.picture} />
    )}
    <Text accessibilityRole="header" weight="bold" size={20} style={styles.centred}>
      {title}
    </Text>
    <Text size={16} color="secondaryParagraph" style={[styles.centred, styles.paragraph]}>
      {text}
    </Text>
    {!!reference && (
      <Text selectable weight="bold" size={20} style={styles.centred}>
        {reference}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 20 },
  picture: { width: IMAGE_SIZE, height: IMAGE_SIZE },
  centred: { textAlign: 'center' },
  paragraph: { lineHeight: 22 },
});
