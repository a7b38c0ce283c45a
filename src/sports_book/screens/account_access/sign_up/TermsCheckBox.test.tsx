import { fireEvent, render, screen, within } from '@testing-library/react-native';

import { AppUtils } from '@/store/AppUtils';
import { untouched } from '@/ui/form/ValidationState';

import { TermsCheckBox } from './TermsCheckBox';

test('the links are outside the checkbox, so that a screen reader can open them; the text ticks it too', () => {
  const onChange = jest.fn();
  const openPolicy = jest.spyOn(AppUtils, 'openPrivacyPolicy').mockResolvedValue();
  render(<TermsCheckBox validationState={untouched(false)} onChange={onChange} />);

  const name = 'I accept the Terms of Use , Privacy Policy and Sweepstakes Rules of Quarn Inc.';
  const box = screen.getByRole('checkbox', { name });
  expect([within(box).queryAllByRole('link').length, screen.getAllByRole('link').length]).toEqual([0, 3]);
  fireEvent.press(screen.getByRole('link', { name: 'Privacy Policy' }));
  expect([openPolicy.mock.calls.length, onChange.mock.calls]).toEqual([1, []]);

  fireEvent.press(box);
  fireEvent.press(screen.getByText(/^I accept/));
  expect(onChange.mock.calls).toEqual([[true], [true]]);
});
