import { Logger } from '@/common/Logger';

/** Runs work that the app can do without. Its failure is logged and goes no further. */
export async function guarded<Result>(label: string, work: () => Result | Promise<Result>) {
  try {
    return await work();
  } catch (failure) {
    Logger.warnHandledAny(label, failure);
    return undefined;
  }
}
