import { Logger } from '@/common/Logger';

/** Runs non-essential work. If it throws, logs the error and resolves to undefined. */
export async function logFailure<Result>(label: string, work: () => Result | Promise<Result>) {
  try {
    return await work();
  } catch (failure) {
    Logger.warnHandledAny(label, failure);
    return undefined;
  }
}
