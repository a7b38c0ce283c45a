import { onBackButton } from '@/common/device/onBackButton';

/** Needs `jest.mock('@/common/device/onBackButton')`. Returns a press of the button, which tells if it was consumed. */
export function mockBackButton() {
  const handlers = new Set<() => boolean>();
  jest.mocked(onBackButton).mockImplementation((handler) => {
    handlers.add(handler);
    return () => void handlers.delete(handler);
  });
  return () => [...handlers].reverse().some((handler) => handler());
}
