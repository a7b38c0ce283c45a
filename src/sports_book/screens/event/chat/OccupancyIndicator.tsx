import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';

import { shownOccupancy, useChatOccupancy } from './useChatOccupancy';

interface Props {
  readonly isSelected: boolean;
  readonly chatChannelId: string;
}

/** The number of people in the chat, inside the Chat tab. */
export function OccupancyIndicator({ isSelected, chatChannelId }: Props) {
  const count = shownOccupancy(useChatOccupancy(chatChannelId), isSelected);
  const color = isSelected ? 'purple' : 'secondaryParagraph';

  return (
    <View style={[styles.pill, isSelected && styles.selected]}>
      <Icon iconName="user-solid" size={14} color={color} />
      <Text testID="OccupancyIndicator" weight="bold" color={color}>
        {count}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: 25,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    marginLeft: 8,
    marginRight: -5,
    paddingHorizontal: 8,
    borderRadius: 13,
    backgroundColor: AppTheme.colors.whiteOpacity(0.1),
  },
  selected: { backgroundColor: AppTheme.colors.white },
});
