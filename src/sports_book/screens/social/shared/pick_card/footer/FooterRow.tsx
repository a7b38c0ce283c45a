/*
 * Gives the footers a common row in the pick's colour, with a separator on its top edge.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import type { CardPick } from '@/screens/social/shared/pick_card/CardPick';
import { CardSection } from '@/screens/social/shared/pick_card/CardSection';
import { LineSeparator } from '@/screens/social/shared/pick_card/LineSeparator';
import { UIPickUtils } from '@/ui/picks/UIPickUtils';

interface Props {
  readonly pick: CardPick;
  readonly children: ReactNode;
}

/** The row under a card's legs, with its children at the two ends. */
export const FooterRow = ({ pick, children }: Props) => (
  <CardSection pick={pick} style={styles.row}>
    <LineSeparator position="top" light={UIPickUtils.isWon(pick.state)} />
    {children}
  </CardSection>
);

/**
 * The separator is positioned absolutely, so space-between distributes the children alone. The
 * height is fixed and does not grow with them; a taller child would spill over the row.
 */
const styles = StyleSheet.create({
  row: {
    height: 65,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 5,
    paddingRight: 10,
  },
});
