import { render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Keyboard, View, type ViewProps } from 'react-native';
import { KeyboardController, type KeyboardEventData } from 'react-native-keyboard-controller';

import { announce } from '@/common/device/announce';
import { AppUtils } from '@/store/AppUtils';
import { wait } from '@test/screenSteps';

import { type FormHandle, FormScrollView } from './FormScrollView';
import { Input } from './Input';
import { LegacyInput } from './legacy/LegacyInput';
import { useFieldError } from './useFieldError';
import { invalid, untouched } from './ValidationState';

jest.mock('@/common/device/announce');

test.each([
  ['dark', Input.RegularText, 'label'],
  ['light', LegacyInput.RegularText, 'placeholder'],
] as const)('a %s field announces a new error once, with its name', (_, Field, name) => {
  jest.mocked(announce).mockClear();
  const form = createRef<FormHandle>();
  const show = (validationState = untouched('')) => (
    <FormScrollView form={form}>
      <Field {...{ [name]: 'City' }} validationState={validationState} />
    </FormScrollView>
  );
  render(show());
  for (const typed of ['', 'N', 'Ne']) screen.rerender(show(invalid(typed, 'This field is required.')));
  expect(jest.mocked(announce).mock.calls).toEqual([['City: This field is required.']]);
});

const EmptyField = () => <View ref={useFieldError('City', 'This field is required.')} testID="City" />;

test.each([
  ['keeps the keyboard open above which the invalid field is in view', 300, 0],
  ['closes the keyboard that covers the invalid field', 301, 1],
])('a refused submit %s', async (_, fieldTop, closings) => {
  jest.useFakeTimers();
  const [keyboardHeight, buttonsHeight, fieldHeight] = [AppUtils.deviceHeight - 500, 100, 100];
  jest.mocked(KeyboardController.isVisible).mockReturnValue(true);
  jest.mocked(KeyboardController.state).mockReturnValue({ height: keyboardHeight } as KeyboardEventData);
  jest.mocked(View.prototype.measureInWindow).mockImplementation(function (this: { props: ViewProps }, done) {
    if (this.props.testID === 'City') done(0, fieldTop, 300, fieldHeight);
    else done(0, 0, 300, AppUtils.deviceHeight);
  });
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  const form = createRef<FormHandle>();
  render(
    <FormScrollView form={form} bottomOffset={buttonsHeight}>
      <EmptyField />
    </FormScrollView>,
  );
  form.current!.showErrors();
  await wait(200);
  expect(dismiss).toHaveBeenCalledTimes(closings);
});
