import { StyleSheet, TouchableOpacity } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';

import { ChannelUtils } from '@/store/rules/ChannelUtils';
import { ChannelIcon } from '@/ui/icons/ChannelIcon';
import { CurrencyIcon } from '@/ui/icons/CurrencyIcon';
import { Text } from '@/ui/text/Text';

import { menuStyles } from './menuStyles';

const CHEVRON_SIZE = 15;

interface Props {
  readonly skinId: number;
  readonly eventsCount: number;
  readonly isOpen: boolean;
  /** Only ever grows, so that the chevron always turns the same way. */
  readonly halfTurns: number;
  readonly onPress: () => void;
}

export function MenuItemSubHeader({ skinId, eventsCount, isOpen, halfTurns, onPress }: Props) {
  const degrees = useDerivedValue(() => withTiming(halfTurns * 180, { duration: 300 }));
  const turning = useAnimatedStyle(() => ({ transform: [{ rotate: `${degrees.get()}deg` }] }));
  const hasEvents = eventsCount > 0;

  return (
    <TouchableOpacity
      testID={`sport.${skinId}`}
      accessibilityRole="button"
      aria-expanded={isOpen}
      disabled={!hasEvents}
      style={styles.row}
      onPress={onPress}
    >
      <ChannelIcon skinId={skinId} color="cyan" size={18} isGlowVisible glowRadius={2} />
      <Text size={18} weight="bold" numberOfLines={1} style={[menuStyles.name, styles.name]}>
        {ChannelUtils.getChannelGroupNameBySkinId(skinId)}
      </Text>
      <Text size={15} weight="bold" style={menuStyles.count}>
        {eventsCount}
      </Text>
      <Animated.View style={[styles.chevron, turning]}>
        {hasEvents && <CurrencyIcon iconName="chevron-up" size={CHEVRON_SIZE} />}
      </Animated.View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { height: 45, flexDirection: 'row', alignItems: 'center', paddingLeft: 14, paddingRight: 15 },
  name: { marginLeft: 10 },
  chevron: { width: CHEVRON_SIZE, height: CHEVRON_SIZE, marginLeft: 14 },
});
