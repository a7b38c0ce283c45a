import { AppUtilsCore } from '@/common/AppUtilsCore';
import { StoreErrorCode } from '@/common/device/purchases.types';

const CONNECT_LIMIT_MILLIS = 10_000;

/** The user has cancelled or owns the product, so the connection works. */
const isAnswer = (error: unknown) => Object.values<unknown>(StoreErrorCode).includes(Object(error).code);

/**
 * The connection to the phone's store. Android can drop it at any time, for example when the store app updates itself,
 * and then every call fails. So the call after a failed one connects again.
 */
export class StoreConnection {
  /** Late-bound: the gateway's listeners must be in place before the store connects. */
  static connect: () => Promise<unknown>;

  private static connection: Promise<unknown> | null = null;
  private static runningCalls = 0;

  /** Concurrent callers share one attempt. If it fails, the caller goes on and the next call tries again. */
  static async open() {
    // A new connection could cut off a payment sheet that is open.
    if (this.runningCalls > 0) return;
    this.connection ??= this.connect().catch(() => (this.connection = null));
    // A store that never answers must not leave the app behind its progress overlay.
    await Promise.race([this.connection, AppUtilsCore.sleep(CONNECT_LIMIT_MILLIS)]);
  }

  static async call<Result>(work: () => Result | Promise<Result>) {
    await this.open();
    this.runningCalls++;
    try {
      return await work();
    } catch (error) {
      if (!isAnswer(error)) this.connection = null;
      throw error;
    } finally {
      this.runningCalls--;
    }
  }
}
