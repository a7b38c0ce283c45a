import { useState } from 'react';

/** The state and the handler of a pull-to-refresh: `isRefreshing` is true while `load` runs, whatever its outcome. */
export function useRefreshing(load: () => Promise<unknown>) {
  const [running, setRunning] = useState(0);
  const refresh = () => {
    setRunning((count) => count + 1);
    void load().finally(() => setRunning((count) => count - 1));
  };
  return [running > 0, refresh] as const;
}
