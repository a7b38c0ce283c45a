import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { SelectItem } from '@/common/AppUtilsCore';
import { Icon } from '@/ui/icons/Icon';
import { PortalModal } from '@/ui/modals/PortalModal';

import { RegularTextInput } from './RegularTextInput';
import { SelectList } from './SelectList';
import { useSelectModal } from './useSelectModal';
import type { ValidationState } from './ValidationState';

interface Props<Value> {
  /** Returns the callback to run when this value is selected. */
  readonly onSelect: (value: Value) => () => void;
  readonly data: readonly SelectItem<Value>[];
  readonly selectedItem?: SelectItem<Value> | null;
  readonly label?: string;
  /** Its value is the text that the field shows. */
  readonly validationState: ValidationState;
  readonly testID?: string;
}

export function InputSelect<Value>({ onSelect, data, selectedItem, label, validationState, testID }: Props<Value>) {
  const { modalRef, open, onItemSelect } = useSelectModal(onSelect);
  return (
    <>
      <TouchableOpacity
        testID={testID && `${testID}.container`}
        accessibilityRole="combobox"
        aria-label={label}
        aria-valuetext={validationState.value}
        accessibilityHint={validationState.validationError}
        onPress={open}
      >
        <View aria-hidden pointerEvents="none">
          <RegularTextInput label={label} validationState={validationState} editable={false} tabIndex={-1}>
            <Icon iconName="chevron-down" size={12} color="secondaryParagraph" style={styles.chevron} />
          </RegularTextInput>
        </View>
      </TouchableOpacity>
      <PortalModal ref={modalRef}>
        <SelectList data={data} selectedItem={selectedItem} onItemSelect={onItemSelect} />
      </PortalModal>
    </>
  );
}

const styles = StyleSheet.create({ chevron: { position: 'absolute', top: 18, right: 14 } });
