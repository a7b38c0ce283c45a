import type { Locator } from 'playwright-core';

/**
 * Taps the middle of `locator`, or the given position in it, and then, after each pause, whatever lies there by then. The page's own clock sends the
 * taps, so a busy machine delays them as much as the app.
 */
export async function tapOn(locator: Locator, pauses: readonly number[], position?: { x: number; y: number }) {
  await locator.tap({ trial: true });
  const { x, y, width, height } = (await locator.boundingBox())!;
  const place = position ?? { x: width / 2, y: height / 2 };
  await locator.page().evaluate(`(async () => {
    const place = { clientX: ${x + place.x}, clientY: ${y + place.y} };
    for (const millis of [0, ...${JSON.stringify(pauses)}]) {
      await new Promise((resolve) => setTimeout(resolve, millis));
      const target = document.elementFromPoint(place.clientX, place.clientY);
      const touch = new Touch({ identifier: 1, target, ...place });
      const send = (type, touches) =>
        target.dispatchEvent(new TouchEvent(type, { touches, changedTouches: [touch], bubbles: true, cancelable: true }));
      send('touchstart', [touch]);
      send('touchend', []);
      target.dispatchEvent(new MouseEvent('click', { ...place, detail: 1, bubbles: true, cancelable: true }));
    }
  })()`);
}
