/*
 * Draws a card section with other people's reactions to a pick, or nothing when reactions are
 * disabled or nobody else has reacted. The mapping from usePickReactions is reduced to the others'
 * share and handed to Reactions, while the pick's state sets the background and the shade of the
 * separator.
 */
import { StyleSheet } from 'react-native';

import { otherUsersReactionsInPick } from '@/screens/social/shared/reactions/emojiMappings';
import { Reactions } from '@/screens/social/shared/reactions/Reactions';
import { UIPickUtils } from '@/ui/picks/UIPickUtils';

import type { CardPick } from './CardPick';
import { CardSection } from './CardSection';
import { LineSeparator } from './LineSeparator';
import { usePickReactions } from './usePickReactions';

/** The other players' reactions. The user's own is shown in the footer and is not counted here. */
export function CardAllReactions({ pick }: { readonly pick: CardPick }) {
  const { mapping, isEnabled } = usePickReactions(pick);
  const others = otherUsersReactionsInPick(mapping);
  // Returning before CardSection is built drops the separator and padding too, so no empty
  // coloured strip is left on the card.
  if (!isEnabled || !others) return null;

  return (
    <CardSection testID="CardAllReactions" pick={pick}>
      <LineSeparator position="top" light={UIPickUtils.isWon(pick.state)} />
      <Reactions type="pick" itemAlignment="left" reactions={others} containerStyle={styles.row} />
    </CardSection>
  );
}

const styles = StyleSheet.create({ row: { paddingHorizontal: 10, paddingVertical: 9 } });
