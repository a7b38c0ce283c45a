/*
 * Puts Mixpanel behind a small interface, so callers do not depend on the library's own classes. A
 * client is handed out only after `init` has finished; if that rejects, the caller gets the
 * rejection.
 */
import type * as Sdk from 'mixpanel-react-native';

export type EventProperties = Readonly<Record<string, unknown>>;

export interface AnalyticsClient {
  track(event: string, properties?: EventProperties): void;
  identify(userId: string): Promise<void>;
  setPeopleProperty(name: string, value: string | number): void;
  flush(): void;
  reset(): void;
}

export async function startAnalyticsClient(key: string, isLogging: boolean): Promise<AnalyticsClient | undefined> {
  // Required here so that the library loads only when analytics start; the import above is erased.
  const { Mixpanel }: typeof Sdk = require('mixpanel-react-native');
  const client = new Mixpanel(key, true);
  await client.init();
  client.setLoggingEnabled(isLogging);
  return {
    track: (event, properties) => client.track(event, properties),
    identify: (userId) => client.identify(userId),
    setPeopleProperty: (name, value) => client.getPeople().set(name, value),
    flush: () => client.flush(),
    reset: () => client.reset(),
  };
}
