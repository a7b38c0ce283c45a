import { StyleSheet, View } from 'react-native';

import { PickType } from '@/common/codes/AppEnumerations';
import { LegGuideLine } from '@/screens/social/shared/pick_card/LegGuideLine';
import { LineSeparator } from '@/screens/social/shared/pick_card/LineSeparator';
import type { Data__SB_ShoppingCartProposalItem } from '@/store/records/ShoppingCartProposalItem';
import { multiSelectionStyles, PARLAY_SELECTION_HEIGHT, SGP_SELECTION_HEIGHT } from '@/ui/picks/pickSelectionStyles';

import { MultiSelectionHeader } from './MultiSelectionHeader';
import { SelectionCoeffContainer } from './SelectionCoeffContainer';
import { SelectionName } from './SelectionName';
import { selectionStyles } from './selectionStyles';
import { SelectionMarketName, TeamNames } from './SelectionTexts';

interface Props {
  readonly selection: Data__SB_ShoppingCartProposalItem;
  readonly pickType: PickType;
  readonly showHeader: boolean;
  readonly isLast: boolean;
}

/** A line down the left joins the legs of a parlay, or of one event in SGP+, and ends at the last of them. */
export function MultiSelectionItem({ selection, pickType, showHeader, isLast }: Props) {
  const isSGP = pickType === PickType.CONST_84_SAME_GAME_PARLAY_PLUS;
  const height = isSGP ? SGP_SELECTION_HEIGHT - 10 : PARLAY_SELECTION_HEIGHT - 25;
  return (
    <>
      {isSGP && showHeader && <MultiSelectionHeader selection={selection} />}
      <View style={[multiSelectionStyles.row, { height }]}>
        <LegGuideLine rowHeight={height} isLast={isLast} />
        <View style={styles.texts}>
          <View style={selectionStyles.firstLine}>
            <SelectionName selection={selection} />
            <SelectionCoeffContainer selection={selection} />
          </View>
          <SelectionMarketName marketName={selection.t_131_market_name} />
          {!isSGP && <TeamNames name={selection.t_121_event_info} numberOfLines={1} />}
          {!isLast && <LineSeparator />}
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({ texts: { flex: 1, marginRight: 15, paddingTop: 5 } });
