/*
 * Checks which pills of `TabFilter` render again and which handler a press reaches, with a mocked
 * extra component as the render counter.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { TabFilter } from './TabFilter';

test('equal items do not re-render, a press calls the latest handler, and the selected pill ignores presses', () => {
  const Extra = jest.fn(() => null);
  const [oldHandler, newHandler] = [jest.fn(), jest.fn()];
  const filter = (onPress: () => void) => {
    const data = ['Games', 'Props'].map((label, value) => ({ value, label, ItemExtraComponent: Extra }));
    return <TabFilter data={data} selectedValue={data[0]} onPress={onPress} />;
  };
  render(filter(oldHandler));
  screen.rerender(filter(newHandler));
  fireEvent.press(screen.getByText('Games'));
  fireEvent.press(screen.getByText('Props'));

  // One call for each of the two pills from the first render; the second render passes new but
  // equal item objects and adds none.
  expect(Extra).toHaveBeenCalledTimes(2);
  expect(oldHandler).not.toHaveBeenCalled();
  expect(newHandler.mock.calls).toEqual([[expect.objectContaining({ label: 'Props' })]]);
});
