import { memo, useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSelector } from 'react-redux';

import { PickType } from '@/common/codes/AppEnumerations';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

import { getSelectionRows } from './getSelectionRows';
import { SelectionRow } from './SelectionRow';

interface Props {
  readonly onListContentSizeChange: (width: number, height: number) => void;
  readonly testID?: string;
}

/** Not virtualised: there are few rows, and each must stay mounted to follow changes to its leg. */
export const SelectionsList = memo(function SelectionsList({
  onListContentSizeChange,
  testID = 'SelectionsList',
}: Props) {
  const rows = useSelector(getSelectionRows);
  const pickType = useSelector(SportsBookSelectors.getCartPickType);
  // An index, not a leg: when the open leg is removed, the leg that moves up gets the keypad.
  const openKeypadIndex = useSharedValue(0);

  const isEmpty = rows.length === 0;
  useEffect(() => {
    if (isEmpty) openKeypadIndex.set(0);
  }, [isEmpty, openKeypadIndex]);

  return (
    <ScrollView
      testID={testID}
      showsVerticalScrollIndicator={false}
      onContentSizeChange={onListContentSizeChange}
      style={styles.list}
      contentContainerStyle={pickType === PickType.CONST_82_PARLAY && styles.parlay}
    >
      {rows.map((row, index) => (
        <SelectionRow
          key={row.groupId}
          {...row}
          testID={`${testID}.Leg`}
          index={index}
          pickType={pickType}
          openKeypadIndex={openKeypadIndex}
        />
      ))}
    </ScrollView>
  );
});

const styles = StyleSheet.create({ list: { flex: 1 }, parlay: { paddingTop: 10 } });
