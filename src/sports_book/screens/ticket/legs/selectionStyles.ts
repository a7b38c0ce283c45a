/*
 * Defines a fixed-height row that pushes its children to opposite ends.
 */
import { StyleSheet } from 'react-native';

export const selectionStyles = StyleSheet.create({
  firstLine: { height: 20, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
});
