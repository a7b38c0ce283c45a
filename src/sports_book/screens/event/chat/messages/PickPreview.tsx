import { Image } from 'expo-image';
import { StyleSheet, TouchableOpacity, type TouchableOpacityProps, View } from 'react-native';

import { sharedPickId } from '@/model/social/sharedPicks';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';

interface Props extends TouchableOpacityProps {
  readonly pick: object;
  readonly isOwn: boolean;
}

/** The body of a bubble that carries a pick. */
export function PickPreview({ pick, isOwn, ...touchable }: Props) {
  const title = 'Check out my Ticket:';
  const id = `Pick ID: ${sharedPickId(pick) ?? -1}`;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={isOwn ? `You: ${title} ${id}` : undefined}
      {...touchable}
    >
      <Text size={16} style={styles.title}>
        {title}
      </Text>
      <View style={styles.row}>
        <Image source={require('@/assets/pictures/ticketCoins.webp')} style={styles.picture} />
        <Text size={16} numberOfLines={1} style={styles.id}>
          {` ${id} `}
        </Text>
        <Icon iconName="chevron-right" size={12} />
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  title: { lineHeight: 21 },
  row: { height: 24, flexDirection: 'row', alignItems: 'center', gap: 3 },
  picture: { width: 20, height: 20 },
  id: { flexShrink: 1 },
});
