import type { Locator } from 'playwright-core';

/** Waits for a slide animation to finish. */
export async function settledBox(locator: Locator) {
  await locator.tap({ trial: true });
  return (await locator.boundingBox())!;
}
