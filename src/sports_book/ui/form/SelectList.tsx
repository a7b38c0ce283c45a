import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import type { SelectItem } from '@/common/AppUtilsCore';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';

import { InputBase } from './InputBase';
import { type SelectListProps, SelectPanel } from './SelectPanel';

interface Props<Value> extends SelectListProps<Value> {
  readonly selectedItem?: SelectItem<Value> | null;
}

export function SelectList<Value>({ selectedItem, ...props }: Props<Value>) {
  const [query, setQuery] = useState('');
  return (
    <SelectPanel
      {...props}
      query={query}
      selectedValue={selectedItem?.value}
      style={styles.panel}
      rowStyle={styles.row}
      searchField={
        <InputBase
          autoFocus
          autoCorrect={false}
          spellCheck={false}
          placeholder="Search"
          inputContainerStyle={styles.search}
          inputStyle={styles.searchText}
          onChangeText={setQuery}
        >
          <Icon iconName="magnify" size={17} color={query ? 'white' : 'secondaryParagraph'} style={styles.magnifier} />
        </InputBase>
      }
      renderLabel={({ label, value }) => (
        <>
          <Text>{label}</Text>
          {value === selectedItem?.value && <Icon iconName="outline-checkmark" size={18} color="gold" />}
        </>
      )}
    />
  );
}

const { purple, whiteOpacity } = AppTheme.colors;

const styles = StyleSheet.create({
  panel: { borderWidth: 1, borderRadius: 16, borderColor: whiteOpacity(0.1), backgroundColor: purple },
  search: { height: 45, borderWidth: 0, borderRadius: 0, backgroundColor: purple },
  searchText: { paddingTop: 0, paddingBottom: 0, paddingLeft: 30 },
  magnifier: { position: 'absolute', top: 14, left: 9, pointerEvents: 'none' },
  row: { height: 45, borderTopWidth: 1, borderColor: whiteOpacity(0.1) },
});
