import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import type { CardPick } from '@/screens/social/shared/pick_card/CardPick';
import { CardSection } from '@/screens/social/shared/pick_card/CardSection';
import { LineSeparator } from '@/screens/social/shared/pick_card/LineSeparator';
import { UIPickUtils } from '@/ui/picks/UIPickUtils';

interface Props {
  readonly pick: CardPick;
  readonly height: number;
  readonly children: ReactNode;
}

/** The top row of a card, including the gap above the card. */
export const HeaderFrame = ({ pick, height, children }: Props) => (
  <CardSection pick={pick} style={[styles.row, { height }]}>
    {children}
    <LineSeparator light={UIPickUtils.isWon(pick.state)} />
  </CardSection>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    marginTop: 20,
    paddingHorizontal: 10,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    overflow: 'hidden',
  },
});
