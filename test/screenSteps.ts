import { act, fireEvent, screen } from '@testing-library/react-native';

/** Advances simulated time, and lets the promises and renders that it causes finish. */
export const wait = (millis: number) => act(() => jest.advanceTimersByTimeAsync(millis));

export const button = (name: string | RegExp) => screen.getByRole('button', { name });

/** Tests have no layout, and a sheet slides in only after it has been measured. */
export function measureSheets() {
  for (const sheet of screen.queryAllByTestId('sheet'))
    fireEvent(sheet, 'layout', { nativeEvent: { layout: { height: 580 } } });
}
