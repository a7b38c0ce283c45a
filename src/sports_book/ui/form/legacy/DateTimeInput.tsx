import { useRef } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { DateFormatters } from '@/common/time/DateFormatters';
import { TimeUtils } from '@/common/time/TimeUtils';
import { type ValidationState, Verdict } from '@/ui/form/ValidationState';
import { Text } from '@/ui/text/Text';

import { DateTimePicker, type DateTimePickerHandle } from './DateTimePicker';
import { fieldBox } from './fieldBox';
import { ValidationStateMark } from './ValidationStateMark';

interface Props {
  readonly placeholder?: string;
  /** Its value is a date as YYYY-MM-DD, or empty. Any other text is shown as it is. */
  readonly validationState: ValidationState;
  readonly onChange: (date: string) => void;
  readonly onBlur?: () => void;
}

export function DateTimeInput({ placeholder = '', validationState, onChange, onBlur }: Props) {
  const picker = useRef<DateTimePickerHandle>(null);
  const { value } = validationState;
  const day = TimeUtils.now(value);
  return (
    <>
      <View style={fieldBox(validationState.state === Verdict.invalid)}>
        <TouchableOpacity
          accessibilityRole="button"
          aria-label={placeholder}
          aria-valuetext={value}
          style={styles.area}
          onPress={() => picker.current?.show()}
        >
          <Text size={16} color={value ? 'purple' : 'secondaryParagraph'}>
            {value || placeholder}
          </Text>
        </TouchableOpacity>
        <ValidationStateMark label={placeholder} validationState={validationState} />
      </View>
      <DateTimePicker
        ref={picker}
        value={(day.isValid() ? day : TimeUtils.now()).toDate()}
        onChange={(date) => onChange(DateFormatters.formatRegularVisualDate(date))}
        onBlur={onBlur}
      />
    </>
  );
}

const styles = StyleSheet.create({ area: { flex: 1, justifyContent: 'center', paddingLeft: 8 } });
