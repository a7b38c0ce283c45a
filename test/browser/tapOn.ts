import type { Locator } from 'playwright-core';

type Box = NonNullable<Awaited<ReturnType<Locator['boundingBox']>>>;

const middle = (start: number, length: number, otherStart: number, otherLength: number) =>
  (Math.max(start, otherStart) + Math.min(start + length, otherStart + otherLength)) / 2;

/**
 * Taps a button, and then, after each pause, whatever lies there by then. `covering` is where a later button will come
 * up; it must overlap with the first. The page's own clock sends the taps, so a busy machine delays them as much as the
 * app.
 */
export async function tapOn(locator: Locator, pauses: readonly number[], covering?: Box) {
  await locator.tap({ trial: true });
  const box = (await locator.boundingBox())!;
  const other = covering ?? box;
  const x = middle(box.x, box.width, other.x, other.width);
  const y = middle(box.y, box.height, other.y, other.height);
  expect(y).toBeGreaterThan(Math.max(box.y, other.y));
  await locator.page().evaluate(`(async () => {
    const at = (root, clientX, clientY) => {
      const target = root.elementFromPoint(clientX, clientY);
      if (!target.contentDocument) return { target, place: { clientX, clientY } };
      const { x, y } = target.getBoundingClientRect();
      return at(target.contentDocument, clientX - x, clientY - y);
    };
    for (const millis of ${JSON.stringify([0, ...pauses])}) {
      await new Promise((resolve) => setTimeout(resolve, millis));
      const { target, place } = at(document, ${x}, ${y});
      const touch = new Touch({ identifier: 1, target, ...place });
      const send = (type, touches) =>
        target.dispatchEvent(new TouchEvent(type, { touches, changedTouches: [touch], bubbles: true, cancelable: true }));
      send('touchstart', [touch]);
      send('touchend', []);
      target.dispatchEvent(new MouseEvent('click', { ...place, detail: 1, bubbles: true, cancelable: true }));
    }
  })()`);
}
