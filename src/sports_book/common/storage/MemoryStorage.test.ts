import { MemoryStorage } from './MemoryStorage';

const isBlocked = () => MemoryStorage.is_blocking_operation_in_progress;

test('an operation gives back only its own hold, however often it tries', () => {
  const [first, second] = [MemoryStorage.takeBlockingHold(), MemoryStorage.takeBlockingHold()];
  first.release();
  first.release();
  expect(isBlocked()).toBe(true);
  second.release();
  second.keepUntilDialogHidden();
  expect(isBlocked()).toBe(false);
});

test('a failed operation holds on until the dialog is hidden', () => {
  const hold = MemoryStorage.takeBlockingHold();
  hold.keepUntilDialogHidden();
  hold.release();
  expect(isBlocked()).toBe(true);
  MemoryStorage.releaseHoldsOfFailedOperations();
  expect(isBlocked()).toBe(false);
});

test('hiding the dialog leaves a running operation its hold', () => {
  const running = MemoryStorage.takeBlockingHold();
  MemoryStorage.takeBlockingHold().keepUntilDialogHidden();
  MemoryStorage.releaseHoldsOfFailedOperations();
  expect(isBlocked()).toBe(true);
  running.release();
  expect(isBlocked()).toBe(false);
});

test("a log-out forgets the user's ids", () => {
  MemoryStorage.setLastKnownTransactionId(9);
  MemoryStorage.mem_cache__id_51250 = 4;
  MemoryStorage.resetOnLogout();
  expect(MemoryStorage).toMatchObject({ lastKnownTransactionId: -1, mem_cache__id_51250: 0 });
});
