import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { GameCardUtils } from '@/screens/sports/shared/GameCardUtils';
import { Text } from '@/ui/text/Text';

export const CardNote = memo(function CardNote({ note }: { readonly note: string }) {
  if (!note) return null;
  return (
    <View style={styles.row}>
      <Text size={12} color="secondaryParagraph" numberOfLines={1}>
        {note}
      </Text>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    height: GameCardUtils.noteContainerHeight,
    justifyContent: 'center',
    paddingHorizontal: 15,
    backgroundColor: AppTheme.colors.blackOpacity(0.12),
  },
});
