import { memo, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { PickType } from '@/common/codes/AppEnumerations';
import { StraightSelectionInputsContainer } from '@/screens/ticket/amounts/StraightSelectionInputsContainer';
import { NO_KEYPAD } from '@/screens/ticket/amounts/useKeypadDrawer';
import type { AppState } from '@/store/rootReducer';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

import type { SelectionPlace } from './getSelectionRows';
import { SelectionItemContainer } from './SelectionItemContainer';

interface Props extends SelectionPlace {
  readonly index: number;
  readonly pickType: PickType;
  readonly openKeypadIndex: SharedValue<number>;
  readonly testID: string;
}

/** One leg and, on a Straight ticket, its amounts. */
export const SelectionRow = memo(function SelectionRow(props: Props) {
  const { groupId, index, pickType, isLast, openKeypadIndex, testID } = props;
  const selection = useSelector((state: AppState) => SportsBookSelectors.getCartItems(state)[groupId]);
  const toggleKeypad = useCallback(
    () => openKeypadIndex.set(openKeypadIndex.get() === index ? NO_KEYPAD : index),
    [openKeypadIndex, index],
  );
  if (!selection) return null;
  return (
    <View testID={testID}>
      <SelectionItemContainer
        selection={selection}
        pickType={pickType}
        isLast={isLast}
        showSGPHeader={props.showSGPHeader}
      />
      {pickType === PickType.CONST_81_STRAIGHT && (
        <StraightSelectionInputsContainer
          testID={`${testID}.Inputs`}
          selection={selection}
          index={index}
          isLast={isLast}
          animSharedValue={openKeypadIndex}
          onToggleKeyboard={toggleKeypad}
        />
      )}
      {props.hasSeparator && <View style={styles.separator} />}
    </View>
  );
});

const styles = StyleSheet.create({ separator: { height: 1, backgroundColor: AppTheme.colors.lineColor } });
