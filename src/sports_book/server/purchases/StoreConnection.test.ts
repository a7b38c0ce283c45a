import { StoreConnection } from './StoreConnection';

test('the store is not connected again while a payment sheet is open', async () => {
  const connect = (StoreConnection.connect = jest.fn(async () => {}));
  const fail = () => StoreConnection.call(() => Promise.reject(new Error('disconnected'))).catch(() => {});
  let closeSheet = () => {};
  const sheet = StoreConnection.call(() => new Promise<void>((resolve) => (closeSheet = resolve)));
  await fail();
  await fail();
  expect(connect).toHaveBeenCalledTimes(1);

  closeSheet();
  await sheet;
  await fail();
  expect(connect).toHaveBeenCalledTimes(2);
});
