import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import type { Data__SB_ShoppingCartProposalItem } from '@/store/records/ShoppingCartProposalItem';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { ExclamationMark } from '@/ui/icons/ExclamationMark';

import { MarkedText } from './MarkedText';

export function SelectionName({ selection }: { readonly selection: Data__SB_ShoppingCartProposalItem }) {
  const selectName = useMemo(() => SportsBookSelectors.makeSelectionNameChangeConfig(selection), [selection]);
  const selectIsInvalid = useMemo(() => SportsBookSelectors.makeIsSingleSelectionInvalid(selection), [selection]);
  const { selectionName, isChanged } = useSelector(selectName);
  const isInvalid = useSelector(selectIsInvalid);
  return (
    <View style={styles.name}>
      {isInvalid && <ExclamationMark color="orange" size="small" />}
      <MarkedText text={selectionName} isChanged={isChanged} />
    </View>
  );
}

const styles = StyleSheet.create({
  name: { flexShrink: 1, maxWidth: '90%', flexDirection: 'row', alignItems: 'center', gap: 5 },
});
