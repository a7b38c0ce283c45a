import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { StyledTextInput } from '@/ui/controls/StyledTextInput';
import { type SelectListProps, SelectPanel } from '@/ui/form/SelectPanel';
import { Text } from '@/ui/text/Text';

export function LegacySelectList<Value>(props: SelectListProps<Value>) {
  const [query, setQuery] = useState('');
  return (
    <SelectPanel
      {...props}
      query={query}
      style={styles.panel}
      rowStyle={styles.row}
      searchField={
        <StyledTextInput
          autoFocus
          autoCorrect={false}
          spellCheck={false}
          style={styles.search}
          onChangeText={setQuery}
        />
      }
      renderLabel={({ label }) => <Text size={16}>{label}</Text>}
    />
  );
}

const styles = StyleSheet.create({
  panel: { borderRadius: 8, backgroundColor: AppTheme.colors.gameCardBackground },
  search: { height: 40, flexShrink: 0, paddingHorizontal: 10, backgroundColor: AppTheme.colors.purple },
  row: { height: 40 },
});
