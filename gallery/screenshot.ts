/** Saves a full-height screenshot of each section named in the arguments, from the gallery built into dist/gallery. */
import { LocalServer } from '../local_server/LocalServer';
import { openPhone } from '../scripts/browser';

/**
 * A fixed pause after the resize, giving pictures time to arrive before the capture.
 */
const IMAGE_LOAD_MILLIS = 500;

async function saveScreenshot(origin: string, section: string) {
  const { page, errors, screenshot, close } = await openPhone(`${origin}/?section=${section}`);
  try {
    // The section scrolls inside its own element, so the page height would not reveal its length;
    // scrollHeight counts the hidden part too.
    const height = await page.getByTestId('section').evaluate((scroller) => scroller.scrollHeight);
    // With the viewport as tall as the content, one capture holds the whole section. The width
    // matches the gallery's 390-wide frames.
    await page.setViewportSize({ width: 390, height });
    await page.waitForTimeout(IMAGE_LOAD_MILLIS);
    await screenshot(section);
    console.log(`dist/screenshots/${section}.png`);
  } finally {
    // Placed in finally so that collected page errors are printed even when a step above throws.
    errors.forEach((error) => console.error(`${section}: ${error}`));
    await close();
  }
}

async function main() {
  const server = new LocalServer({ clock: 'manual', webFolder: 'dist/gallery' });
  const origin = await server.start();
  try {
    // The first two arguments are the runtime and the script path. Sections are saved one after
    // another, and a failure ends the loop but still stops the server.
    for (const section of process.argv.slice(2)) await saveScreenshot(origin, section);
  } finally {
    await server.stop();
  }
}

void main();
