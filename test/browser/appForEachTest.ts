import { type AppOptions, openApp, type RunningApp } from './openApp';

/** Gives a test file its way to open the app. What a test opened is photographed as it was left, then closed. */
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
