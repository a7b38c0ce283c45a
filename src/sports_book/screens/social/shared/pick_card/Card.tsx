import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { noneIfEmpty } from '@/screens/social/shared/reactions/emojiMappings';
import { AppUtils } from '@/store/AppUtils';
import type { AppState } from '@/store/rootReducer';
import { SocialSelectors } from '@/store/selectors/SocialSelectors';

import { CardAllReactions } from './CardAllReactions';
import { CardEnd } from './CardEnd';
import { type CardPick, isOwnPick, pickKeyOf } from './CardPick';
import { CardSection } from './CardSection';
import { CardSelectionsList } from './CardSelectionsList';
import type { CopyCallbacks } from './footer/CardCopy';
import { CardOwnPickFooter } from './footer/CardOwnPickFooter';
import { CardTotals } from './footer/CardTotals';
import { CardHeader } from './header/CardHeader';
import { CardHeaderSimplified } from './header/CardHeaderSimplified';

interface Props extends CopyCallbacks {
  readonly pick: CardPick;
  /** Shows the app's logo in place of the player. */
  readonly isHeaderSimplified?: boolean;
  /** For one of the user's own picks: shows its id and pods in place of the reaction and copy controls. */
  readonly isOwnPickFooter?: boolean;
}

/**
 * A pick with its legs, amounts and reactions. The reactions come from the store, so whoever loads the pick must put
 * them there. Only the small parts that show them subscribe, so a reaction does not re-render the card.
 */
export const Card = memo(function Card({ pick, isHeaderSimplified, isOwnPickFooter, ...copyCallbacks }: Props) {
  const { selections, state, type, currency, coeff } = pick;
  const hasOwnFooter = isOwnPickFooter && isOwnPick(pick);
  const showsReactions = useSelector(
    (appState: AppState) =>
      !hasOwnFooter || (SocialSelectors.pickReactionsVisibility(appState) && !!noneIfEmpty(pick.emoji_mapping)),
  );

  return (
    <View testID={`pickCard.${pickKeyOf(pick)}`} style={styles.card}>
      {isHeaderSimplified || isOwnPick(pick) ? <CardHeaderSimplified pick={pick} /> : <CardHeader pick={pick} />}
      <CardSelectionsList selections={selections} state={state} type={type} currency={currency} coeff={coeff} />
      {hasOwnFooter ? <CardOwnPickFooter pick={pick} /> : <CardTotals pick={pick} {...copyCallbacks} />}
      {showsReactions && <CardAllReactions pick={pick} />}
      <CardSection pick={pick} style={styles.bottom} />
      <CardEnd />
    </View>
  );
});

const styles = StyleSheet.create({
  card: { width: AppUtils.deviceWidth },
  bottom: { height: 14, borderBottomLeftRadius: 5, borderBottomRightRadius: 5 },
});
