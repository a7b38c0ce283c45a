/*
 * Builds the footer of a feed card, with stake and payout at one end and the reaction and copy
 * controls at the other. The copy callbacks pass through untouched to CardCopy.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import type { CardPick } from '@/screens/social/shared/pick_card/CardPick';
import { AppSelectors } from '@/store/selectors/AppSelectors';

import { CardCopy, type CopyCallbacks } from './CardCopy';
import { FooterRow } from './FooterRow';
import { ReactionControl } from './ReactionControl';
import { RiskAndPayout } from './RiskAndPayout';

interface Props extends CopyCallbacks {
  readonly pick: CardPick;
}

/** The footer of a pick in a feed. Only a signed-in user can react or copy. */
export function CardTotals({ pick, ...copyCallbacks }: Props) {
  // Read from the store, so signing in or out updates the cards already on screen. Without a user,
  // the control block is not mounted at all.
  const isAuthenticated = useSelector(AppSelectors.isAuthenticated);
  return (
    <FooterRow pick={pick}>
      <RiskAndPayout pick={pick} />
      {isAuthenticated && (
        <View style={styles.controls}>
          <ReactionControl pick={pick} />
          <CardCopy pick={pick} {...copyCallbacks} />
        </View>
      )}
    </FooterRow>
  );
}

const styles = StyleSheet.create({ controls: { flexDirection: 'row', alignItems: 'center', gap: 10 } });
