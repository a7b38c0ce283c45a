import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/ui/text/Text';

const TAGLINE = 'Make sports picks, win cash and\nearn rewards while you play!';

export const QuarnLogoDesc = ({ description = TAGLINE }: { readonly description?: string }) => (
  <View style={styles.column}>
    <Image source={require('@/assets/pictures/logo.webp')} alt="Quarn" contentFit="contain" style={styles.logo} />
    <Text size={16} style={styles.description}>
      {description}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  logo: { width: '60%', height: 120 },
  description: { textAlign: 'center', lineHeight: 22 },
});
