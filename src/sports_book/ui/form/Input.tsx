import { StyleSheet, View } from 'react-native';

import { DevConstants } from '@/common/config/DevConstants';
import { Spacing } from '@/ui/layout/Spacing';
import { Text } from '@/ui/text/Text';

import { CouponCodeInput } from './CouponCodeInput';
import { emailSettings } from './emailSettings';
import { InputBase, type InputBaseProps } from './InputBase';
import { InputSelect } from './InputSelect';
import { PasswordInput } from './PasswordInput';
import { RegularTextInput, type RegularTextInputProps } from './RegularTextInput';

const Email = (props: RegularTextInputProps) => <RegularTextInput {...props} {...emailSettings} label="Email" />;

const DateOfBirth = (props: RegularTextInputProps) => (
  <RegularTextInput
    {...props}
    label="Date of Birth"
    placeholder="MM/DD/YYYY"
    keyboardType="number-pad"
    mask="99/99/9999"
  />
);

const PhoneNumber = (props: InputBaseProps) => (
  <InputBase
    keyboardType={DevConstants.isAnyNumberEnterEnabled ? 'default' : 'number-pad'}
    mask="999 999 9999"
    placeholder="555 123 4567"
    {...props}
  />
);

const TextArea = (props: RegularTextInputProps) => (
  <View>
    <Spacing bottom={10}>
      <Text>{props.label}</Text>
    </Spacing>
    <RegularTextInput
      {...props}
      multiline
      isLabelHidden
      inputContainerStyle={styles.area}
      inputStyle={styles.areaText}
    />
  </View>
);

/** The form fields of the dark screens. */
export const Input = {
  RegularText: RegularTextInput,
  Email,
  Password: PasswordInput,
  DateOfBirth,
  PhoneNumber,
  CouponCode: CouponCodeInput,
  TextArea,
  Select: InputSelect,
} as const;

const styles = StyleSheet.create({
  area: { height: 200, paddingTop: 15, paddingBottom: 10 },
  areaText: { paddingTop: 0, textAlignVertical: 'top' },
});
