import { createContext, runInContext } from 'node:vm';

/** Values that cross between the bundle and the fake native code have no types. */
export type Untyped = any;

/** Built-ins that Node.js has and the Hermes of React Native 0.86 lacks. */
const NOT_IN_HERMES = `
  Array.prototype.toSorted Array.fromAsync Object.groupBy Map.groupBy Iterator FinalizationRegistry
  Uint8Array.prototype.__proto__.toSorted Uint8Array.prototype.__proto__.toReversed Uint8Array.prototype.__proto__.with
  ArrayBuffer.prototype.resize Atomics SharedArrayBuffer WebAssembly console
  Intl.DisplayNames Intl.ListFormat Intl.Locale Intl.PluralRules Intl.RelativeTimeFormat Intl.Segmenter`;

/** A fake with these members. Any other method exists too, and does nothing. */
export const withNoOps = (members: object = {}): Untyped =>
  new Proxy(members, {
    get: (target: Untyped, name) =>
      name in target || name === 'then' || typeof name === 'symbol' ? target[name] : () => {},
  });

/** One of the phone's two JavaScript runtimes: the app's, or the UI thread's. */
export class Engine {
  private readonly context = createContext();
  readonly global: Untyped = this.run('globalThis');

  isStopped = false;

  constructor(private readonly report: (error: unknown) => void) {
    for (const name of NOT_IN_HERMES.trim().split(/\s+/)) this.run(`delete globalThis.${name}`);
    Object.assign(this.global, { global: this.global, TextEncoder, atob, btoa });
  }

  run(code: string, filename?: string): Untyped {
    return runInContext(code, this.context, { filename });
  }

  /** Copies plain data into this engine, so that it has this engine's prototypes. */
  copy(data: unknown): Untyped {
    return this.global.JSON.parse(JSON.stringify(data));
  }

  /** Reports what `work` throws: on a phone, that would crash the app. */
  task(work: () => void) {
    try {
      if (!this.isStopped) work();
    } catch (error) {
      this.report(error);
    }
  }
}
