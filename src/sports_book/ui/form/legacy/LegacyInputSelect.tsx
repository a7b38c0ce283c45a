import { Image, type ImageProps } from 'expo-image';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { SelectItem } from '@/common/AppUtilsCore';
import { useSelectModal } from '@/ui/form/useSelectModal';
import type { ValidationState } from '@/ui/form/ValidationState';
import { Icon } from '@/ui/icons/Icon';
import { PortalModal } from '@/ui/modals/PortalModal';
import { Text } from '@/ui/text/Text';

import { fieldBox } from './fieldBox';
import { LegacySelectList } from './LegacySelectList';
import { ValidationStateMark } from './ValidationStateMark';

export interface SelectOption<Value> extends SelectItem<Value> {
  /** Shown before the option once it is chosen. */
  readonly imageSource?: ImageProps['source'];
}

export interface LegacyInputSelectProps<Value> {
  /** Returns the callback to run when this value is selected. */
  readonly onSelect: (value: Value) => () => void;
  readonly data: readonly SelectOption<Value>[];
  readonly placeholder?: string;
  /** An empty string or 0 means that nothing is selected. */
  readonly validationState: ValidationState<NoInfer<Value> | '' | 0>;
  readonly testID?: string;
}

export function LegacyInputSelect<Value extends string | number>(props: LegacyInputSelectProps<Value>) {
  const { onSelect, data, validationState, testID } = props;
  const { modalRef, open, onItemSelect } = useSelectModal(onSelect);
  const { value } = validationState;
  const placeholder = props.placeholder || 'Select option';
  const chosen = value ? data.find((option) => option.value === value) : undefined;
  const text = value ? (chosen?.label ?? '[Unknown label]') : placeholder;
  const containerID = testID && `${testID}.container`;

  return (
    <View style={fieldBox(!validationState.isValid)}>
      <TouchableOpacity
        testID={containerID}
        accessibilityRole="combobox"
        aria-label={placeholder}
        aria-valuetext={text}
        style={styles.row}
        onPress={open}
      >
        {!!chosen?.imageSource && <Image source={chosen.imageSource} contentFit="contain" style={styles.picture} />}
        <Text
          testID={containerID && `${containerID}.label`}
          size={16}
          color={value ? 'purple' : 'secondaryParagraph'}
          numberOfLines={1}
          style={styles.text}
        >
          {text}
        </Text>
        <Icon
          testID={containerID && `${containerID}.icon`}
          iconName="chevron-down"
          size={12}
          color="secondaryParagraph"
        />
      </TouchableOpacity>
      <ValidationStateMark label={placeholder} validationState={validationState} />
      <PortalModal ref={modalRef}>
        <LegacySelectList data={data} onItemSelect={onItemSelect} />
      </PortalModal>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, paddingLeft: 10, paddingRight: 13 },
  picture: { width: 20, height: 20 },
  text: { flex: 1 },
});
