import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { Text } from '@/ui/text/Text';

import { cardSizes } from './cardSizes';

interface Props {
  readonly teamName: string | undefined;
  readonly style?: StyleProp<TextStyle>;
  readonly testID: string;
}

export const CardTeamName = memo(function CardTeamName({ teamName, style, testID }: Props) {
  return (
    <Text testID={testID} size={cardSizes.nameSize} weight="bold" numberOfLines={2} style={[styles.name, style]}>
      {teamName}
    </Text>
  );
});

const styles = StyleSheet.create({ name: { textAlign: 'center' } });
