import { resultWithin } from '@/common/async/resultWithin';
import { StoreErrorCode } from '@/common/device/purchases.types';

/** The store may never answer, while the user waits behind the progress overlay. */
const CONNECT_TIMEOUT_MILLIS = 10_000;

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

  /** Concurrent callers share one attempt. If it fails, the call that follows fails too, and the next one connects again. */
  static async open() {
    // A new connection could cut off a payment sheet that is open.
    if (this.runningCalls > 0) return;
    this.connection ??= resultWithin(CONNECT_TIMEOUT_MILLIS, this.connect()).catch(() => (this.connection = null));
    await this.connection;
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
