import { StyleSheet, View, type ViewProps } from 'react-native';

import { UIPickUtils } from '@/ui/picks/UIPickUtils';

import type { CardPick } from './CardPick';

interface Props extends ViewProps {
  readonly pick: Pick<CardPick, 'state' | 'currency'>;
}

/** One horizontal part of a card. All parts have the pick's colour, so they look like one block. */
export const CardSection = ({ pick: { state, currency }, style, ...props }: Props) => (
  <View
    {...props}
    style={[styles.section, { backgroundColor: UIPickUtils.getPickBackgroundColor(state, currency) }, style]}
  />
);

const styles = StyleSheet.create({ section: { marginHorizontal: 10 } });
