import { StyleSheet, View } from 'react-native';

import type { CurrencyMode } from '@/common/codes/AppEnumerations';
import { AppUtils } from '@/store/AppUtils';
import { Button } from '@/ui/controls/Button';
import { currencyColors } from '@/ui/currency/currencyColors';
import { Text } from '@/ui/text/Text';

/** The space that the sheet must leave on each side of the grid. */
export const EMOJI_GRID_INSET = 20;

const ITEMS_IN_ROW = 6;
const GAP = 10;
// Rounded down, so that the last button of a row does not wrap.
const SIDE = Math.floor((AppUtils.deviceWidth - 2 * EMOJI_GRID_INSET - (ITEMS_IN_ROW - 1) * GAP) / ITEMS_IN_ROW);

interface Props {
  /** The emojis to choose from. */
  readonly reactions: readonly string[];
  /** A user has one reaction to a pick, but may have several to a chat message. */
  readonly myReaction: readonly string[] | string | null;
  readonly currencyMode: CurrencyMode;
  readonly isReactionDisabled?: boolean;
  readonly onReaction: (emoji: string) => void;
}

/** The grid of emojis inside a sheet. */
export function AvailableEmojisModal({ reactions, myReaction, currencyMode, isReactionDisabled, onReaction }: Props) {
  return (
    <View style={styles.column}>
      <Text accessibilityRole="header" size={20} weight="bold">
        React
      </Text>
      <View style={styles.grid}>
        {reactions.map((emoji) => {
          const isSelected = !!myReaction?.includes(emoji);
          return (
            <Button
              key={emoji}
              label={emoji}
              isSelected={isSelected}
              type={isSelected ? 'primary' : 'secondary'}
              color={isSelected ? currencyColors[currencyMode].accent : undefined}
              height={SIDE}
              disabled={isReactionDisabled}
              containerStyle={styles.button}
              labelStyle={styles.emoji}
              onPress={() => onReaction(emoji)}
            />
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 15 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  button: { width: SIDE },
  emoji: { fontSize: (SIDE * 16) / 40 },
});
