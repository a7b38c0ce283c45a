import { StyleSheet, View } from 'react-native';

import type { Data__SB_ShoppingCartProposalItem } from '@/store/records/ShoppingCartProposalItem';

import { SelectionCoeffContainer } from './SelectionCoeffContainer';
import { SelectionName } from './SelectionName';
import { selectionStyles } from './selectionStyles';
import { SelectionMarketName, TeamNames } from './SelectionTexts';

export function SelectionItem({ selection }: { readonly selection: Data__SB_ShoppingCartProposalItem }) {
  return (
    <View style={styles.item}>
      <View style={selectionStyles.firstLine}>
        <SelectionName selection={selection} />
        <SelectionCoeffContainer selection={selection} />
      </View>
      <SelectionMarketName marketName={selection.t_131_market_name} />
      <TeamNames name={selection.t_121_event_info} />
    </View>
  );
}

const styles = StyleSheet.create({ item: { paddingTop: 3, paddingBottom: 2, paddingHorizontal: 15 } });
