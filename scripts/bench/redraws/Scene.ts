import type { AppOptions, RunningApp } from '../../../test/browser/openApp';

export interface Outcome {
  readonly seen: string;
  readonly isMet: boolean;
}

interface Row {
  readonly change: string;
  readonly goal: string;
  readonly measure: (app: RunningApp) => Promise<Outcome>;
}

/** One screen on its own simulated phone. Its rows run in order, each from where the last one left the screen. */
export interface Scene {
  readonly title: string;
  readonly options: AppOptions;
  /**
   * A script expression over a component's `props` that names the part which the component belongs to, or is undefined.
   * Children inherit the name.
   */
  readonly partOf: string;
  readonly open: (app: RunningApp) => Promise<unknown>;
  readonly rows: readonly Row[];
}
