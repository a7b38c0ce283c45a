import type { Locator } from 'playwright-core';

/** Waits for a slide animation to finish. A busy machine drops frames, so two equal ones do not prove that. */
export async function settledBox(locator: Locator) {
  await locator.tap({ trial: true });
  for (let last = (await locator.boundingBox())!; ;) {
    await locator.page().waitForTimeout(100);
    const box = (await locator.boundingBox())!;
    if (box.x === last.x && box.y === last.y) return box;
    last = box;
  }
}
