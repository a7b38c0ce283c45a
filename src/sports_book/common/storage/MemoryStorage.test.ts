import { MemoryStorage } from './MemoryStorage';

const isBlocked = () => MemoryStorage.is_blocking_operation_in_progress;

test('an operation releases only its own hold, even if it releases twice', () => {
  const [first, second] = [MemoryStorage.takeBlockingHold(), MemoryStorage.takeBlockingHold()];
  first.release();
  first.release();
  expect(isBlocked()).toBe(true);
  second.release();
  second.keepUntilDialogHidden();
  expect(isBlocked()).toBe(false);
});

test('a failed operation keeps its hold until the dialog is hidden', () => {
  const hold = MemoryStorage.takeBlockingHold();
  hold.keepUntilDialogHidden();
  hold.release();
  expect(isBlocked()).toBe(true);
  MemoryStorage.releaseHoldsOfFailedOperations();
  expect(isBlocked()).toBe(false);
});

test('hiding the dialog does not release the hold of a running operation', () => {
  const running = MemoryStorage.takeBlockingHold();
  MemoryStorage.takeBlockingHold().keepUntilDialogHidden();
  MemoryStorage.releaseHoldsOfFailedOperations();
  expect(isBlocked()).toBe(true);
  running.release();
  expect(isBlocked()).toBe(false);
});

test("a logout clears the user's last seen ids", () => {
  MemoryStorage.setLastKnownTransactionId(9);
  MemoryStorage.mem_cache__id_51250 = 4;
  MemoryStorage.resetOnLogout();
  expect(MemoryStorage).toMatchObject({ lastKnownTransactionId: -1, mem_cache__id_51250: 0 });
});
