/*
 * Renders the page's heading with a picture set inline between the words. The label spells out the
 * whole sentence, so a screen reader says "XP" where the text has the picture.
 */
import { StyleSheet } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { ImageIcons } from '@/ui/icons/ImageIcons';
import { InlinePicture } from '@/ui/text/InlinePicture';
import { Text } from '@/ui/text/Text';

export const Title = () => (
  <Text
    accessibilityRole="header"
    aria-label="Use your XP to purchase gift cards from your favorite brands!"
    size={AppTheme.isNarrow ? 22 : 24}
    style={styles.title}
  >
    Use your <InlinePicture Picture={ImageIcons.xpIcon} size={20} drop={2} /> to purchase gift cards from your favorite
    brands!
  </Text>
);

const styles = StyleSheet.create({ title: { marginTop: 20, marginBottom: 18, marginHorizontal: 15, lineHeight: 31 } });
