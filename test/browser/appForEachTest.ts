import { type AppOptions, openApp, type RunningApp } from './openApp';

// These tests tap in real time, and on a busy machine a tap can meet an animation. `npm test` names each retried test.
if (process.env.CI) jest.retryTimes(1);

/** Returns a test file's `openApp`. After each test, every app that it opened is screenshotted and closed. */
export function appForEachTest() {
  const opened: RunningApp[] = [];

  afterEach(async () => {
    const name = expect.getState().currentTestName?.replace(/\W+/g, '-').slice(0, 80);
    for (const app of opened.splice(0)) await app.screenshot(`tests/${name}`).finally(app.close);
  });

  return async (options?: AppOptions) => {
    const app = await openApp(options);
    opened.push(app);
    return app;
  };
}
