import { render, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import { announce } from '@/common/device/announce';

import { type FormHandle, FormScrollView } from './FormScrollView';
import { Input } from './Input';
import { LegacyInput } from './legacy/LegacyInput';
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
