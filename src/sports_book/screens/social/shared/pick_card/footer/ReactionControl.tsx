import { StyleSheet, TouchableOpacity } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { impact } from '@/common/device/haptics';
import { type CardPick, pickKeyOf } from '@/screens/social/shared/pick_card/CardPick';
import { usePickReactions } from '@/screens/social/shared/pick_card/usePickReactions';
import { userReactionInPick } from '@/screens/social/shared/reactions/emojiMappings';
import { REACTION_ITEM_HEIGHT, ReactionItem } from '@/screens/social/shared/reactions/ReactionItem';
import { useReactions } from '@/screens/social/shared/reactions/useReactions';
import { Icon } from '@/ui/icons/Icon';
import { UIPickUtils } from '@/ui/picks/UIPickUtils';

const HEIGHT = REACTION_ITEM_HEIGHT + 10;

/** Shows the user's reaction, or offers to add one. Either way it opens the emoji sheet. */
export function ReactionControl({ pick }: { readonly pick: CardPick }) {
  const { mapping, isEnabled } = usePickReactions(pick);
  const { onAddReactionPress } = useReactions();
  if (!isEnabled) return null;

  const { state, currency } = pick;
  const own = userReactionInPick(mapping)?.[0];
  const openSheet = () => {
    impact('light');
    onAddReactionPress({
      pickKey: pickKeyOf(pick),
      timestamp: pick.created_timestamp_utc,
      currentEmojiMapping: mapping,
      pickCurrency: currency,
    });
  };

  if (!own) {
    return (
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="Add reaction"
        style={[styles.pill, styles.add]}
        onPress={openSheet}
      >
        <Icon iconName="add-emoji" size={16} color="purple" />
      </TouchableOpacity>
    );
  }
  const backgroundColor = AppTheme.colors[UIPickUtils.getSelectedReactionBackgroundColor(state, currency)];
  return (
    <ReactionItem
      reaction={own}
      accessibilityLabel={`Your reaction: ${own}`}
      textColor={UIPickUtils.getSelectedReactionTextColor(state)}
      containerStyle={[styles.pill, { backgroundColor }]}
      onPress={openSheet}
    />
  );
}

const styles = StyleSheet.create({
  pill: { height: HEIGHT, paddingHorizontal: 12, borderRadius: HEIGHT / 2 },
  add: { justifyContent: 'center', backgroundColor: AppTheme.colors.blackOpacity(0.03) },
});
