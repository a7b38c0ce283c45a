import { Logger } from './Logger';

const FAILURES_PER_LOG_LINE = 100;

/** Logs the first failure and then every hundredth. For failures that repeat: every log line is uploaded. */
export function throttledWarning(label: string) {
  let failures = 0;
  return (error: unknown) => {
    if (failures++ % FAILURES_PER_LOG_LINE === 0) Logger.warnHandledAny(label, error);
  };
}
