import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { AppUtilsCore } from '@/common/AppUtilsCore';
import { PortalProvider } from '@/ui/modals/Portal';

import { FormValidationUtils } from './FormValidationUtils';
import { Input } from './Input';
import { LegacyInput } from './legacy/LegacyInput';
import { useValidatedInputState } from './useValidatedInputState';
import { untouched } from './ValidationState';

const wrapper = PortalProvider;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.restoreAllMocks());

test('an error stays while the user types, and the next validation replaces the error and the text', () => {
  function Form() {
    const [email, onChange, validate] = useValidatedInputState('', FormValidationUtils.validateEmail);
    return <Input.Email validationState={email} onChangeText={onChange} onBlur={validate} />;
  }
  render(<Form />);
  const field = screen.getByLabelText('Email');
  fireEvent(field, 'blur');
  fireEvent.changeText(field, ' a@b.co ');
  expect(screen.getByText('This field is required.')).toBeTruthy();
  fireEvent(field, 'blur');
  expect(screen.queryByText('This field is required.')).toBeNull();
  expect(field.props.value).toBe('a@b.co');
  // A busy phone renders only after both.
  act(() => {
    fireEvent.changeText(field, 'a@b.com');
    fireEvent(field, 'blur');
  });
  expect(field.props.value).toBe('a@b.com');
});

test('the referrer code opens from its link and takes only letters and digits', () => {
  const onChangeText = jest.fn();
  render(<Input.CouponCode value="" onChangeText={onChangeText} />);
  fireEvent.press(screen.getByText('Enter'));
  fireEvent.changeText(screen.getByLabelText('Referrer Code (Optional)'), 'Ab-1 2');
  expect(onChangeText).toHaveBeenCalledWith('Ab12');
});

test('search filters the options case-insensitively, and shows all when none matches', () => {
  const chosen: string[] = [];
  const onSelect = (state: string) => () => chosen.push(state);
  render(<LegacyInput.StateSelect validationState={untouched('')} onSelect={onSelect} />, { wrapper });
  fireEvent.press(screen.getByText('State'));
  const search = (text: string) => {
    fireEvent.changeText(screen.getByLabelText('Search'), text);
    return screen.getAllByRole('button', { name: /^(?!Close)/ }).length;
  };
  expect([search('zzz'), search('nEW')]).toEqual([42, 4]);
  fireEvent.press(screen.getByText('New York'));
  expect(chosen).toEqual(['New York']);
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByText('New Jersey')).toBeNull();
});

test.each([
  [0, undefined, 'Select option'],
  [0, 'Account Type', 'Account Type'],
  [1, 'Account Type', 'Checking'],
  [2, 'Account Type', '[Unknown label]'],
])('a light select with the value %d and the placeholder %s reads "%s"', (value, placeholder, text) => {
  const data = [{ value: 1, label: 'Checking' }];
  render(
    <LegacyInput.Select
      testID="type"
      data={data}
      placeholder={placeholder}
      validationState={untouched(value)}
      onSelect={jest.fn()}
    />,
  );
  expect(screen.getByTestId('type.container.label')).toHaveTextContent(text);
});

test("validation after Android's date dialog uses the date just picked", () => {
  jest.spyOn(AppUtilsCore, 'isPlatformAndroid', 'get').mockReturnValue(true);
  function Form() {
    const [date, onChange, validate] = useValidatedInputState('', FormValidationUtils.validateDateTime);
    return <LegacyInput.DateTime placeholder="Birthday" validationState={date} onChange={onChange} onBlur={validate} />;
  }
  render(<Form />);
  const dialog = () => {
    fireEvent.press(screen.getByLabelText('Birthday'));
    return screen.UNSAFE_getByProps({ display: 'spinner' });
  };
  fireEvent(dialog(), 'dismiss');
  expect(screen.getByLabelText('This field is required.')).toBeTruthy();
  fireEvent(dialog(), 'valueChange', {}, new Date(1990, 2, 5));
  expect(screen.getByText('1990-03-05')).toBeTruthy();
  expect(screen.queryByLabelText('This field is required.')).toBeNull();
});
