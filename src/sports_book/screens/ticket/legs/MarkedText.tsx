import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { CardLine } from '@/screens/social/shared/pick_card/CardLine';

interface Props {
  readonly text: string;
  readonly isChanged: boolean;
}

/** A leg's name or odds. A changed value is orange until the user accepts it. */
export const MarkedText = memo(function MarkedText({ text, isChanged }: Props) {
  return (
    <View testID={isChanged ? 'ChangeMark' : undefined} style={[styles.box, isChanged && styles.marked]}>
      <CardLine
        weight="bold"
        color={isChanged ? 'white' : 'purple'}
        accessibilityLabel={isChanged ? `${text}, changed` : undefined}
      >
        {text}
      </CardLine>
    </View>
  );
});

const styles = StyleSheet.create({
  box: { flexShrink: 1, height: 20, justifyContent: 'center' },
  marked: { paddingHorizontal: 7, borderRadius: 5, backgroundColor: AppTheme.colors.orange },
});
