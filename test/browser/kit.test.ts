/*
 * Tries out sheets, forms and tab bars on a gallery page, with real swipes and key presses. One
 * server and one phone are started for all tests, and each test loads its own section by address,
 * so it begins with a fresh page. Positions are in pixels of the screen and are polled, since most
 * of them are reached through an animation.
 */
import type { Locator } from 'playwright-core';

import { LocalServer } from '../../local_server/LocalServer';
import { openPhone, type Phone } from '../../scripts/browser';

const server = new LocalServer({ clock: 'manual', webFolder: 'dist/gallery' });
let phone: Phone;
let origin: string;

beforeAll(async () => {
  origin = await server.start();
  phone = await openPhone(`${origin}/?section=Texts`);
});
// `splice(0)` empties the list as it reads it, so an error fails the test it came up in and not
// the following ones.
afterEach(() => expect(phone.errors.splice(0)).toEqual([]));
afterAll(() => phone.close().finally(() => server.stop()));

const open = (section: string) => phone.page.goto(`${origin}/?section=${section}`);
const text = (content: string) => phone.page.getByText(content, { exact: true });

/** Waits until an element's edge is between two bounds. */
async function expectAt(element: Locator, edge: 'x' | 'y', min: number, max = min) {
  const deadline = Date.now() + 20_000;
  let place: number;
  // An element without a box gives NaN, which fails both comparisons: the loop goes on, and at the
  // deadline the expectations fail.
  do place = Math.round((await element.boundingBox())?.[edge] ?? NaN);
  while (!(min <= place && place <= max) && Date.now() < deadline);
  expect(place).toBeGreaterThanOrEqual(min);
  expect(place).toBeLessThanOrEqual(max);
}

/** The lowest position that an element reached during a swipe, sampled every frame. */
async function lowestDuring(element: Locator, swipe: () => Promise<void>) {
  // The handle points to the `seen` object inside the page, which the frame loop keeps updating.
  // Since y grows downwards, the largest value is the lowest place, and it is kept when the sheet
  // springs back or goes away.
  const watch = await element.evaluateHandle((node) => {
    const seen = { y: 0 };
    const look = () => {
      seen.y = Math.max(seen.y, Math.round(node.getBoundingClientRect().y));
      requestAnimationFrame(look);
    };
    look();
    return seen;
  });
  await swipe();
  return watch.evaluate((seen) => seen.y);
}

test.each(['Long, with a footer', 'A list of its own'])(
  'sheet "%s" follows the finger only while its content is at the top',
  async (label) => {
    const { page, swipe } = phone;
    const drag = (y: number, by: number) => lowestDuring(sheet, () => swipe({ x: 200, y }, { x: 0, y: by }));
    const TOP = 67;
    const sheet = page.getByTestId('sheet');
    await open('Sheets');
    await text(label).tap();
    await expectAt(sheet, 'y', TOP);
    // The spring's last steps are too small to see, but drags wait for them to finish.
    await page.waitForTimeout(1000);

    // The sheet should get to about 67 + 120 = 187. Anything from 158 to 216 passes.
    expect(Math.abs((await drag(300, 120)) - (TOP + 120))).toBeLessThan(30);
    await expectAt(sheet, 'y', TOP);

    expect(await drag(600, -400)).toBe(TOP);
    await expectAt(text('Row 10'), 'y', 100, 220);
    // The content was scrolled by the swipe before, so this drag only brings it back. The sheet
    // must not move, although 500 is more than the 400 scrolled.
    expect(await drag(200, 500)).toBe(TOP);
    await expectAt(text('Row 1'), 'y', 100, 115);

    await drag(200, 400);
    await sheet.waitFor({ state: 'detached' });
  },
);

test('the return key checks a field and moves the focus on; the rules leave it where it is', async () => {
  const { page } = phone;
  await open('Forms');
  await page.getByLabel('Username').tap();
  // Each line break presses Enter, which moves on to the next field. "ab" is too short and raises
  // the one alert, and the date gets its slashes while it is typed.
  await page.keyboard.type('ab\n04171994\ncasey@rivers.example\nabc');
  await page.getByLabel('Password rules').tap();
  // The field is not tapped again, so "abc1" proves that it kept the focus.
  await page.keyboard.type('1');

  await page.getByLabel('at least 1 number, met').waitFor();
  expect(await page.getByRole('alert').allTextContents()).toEqual(['This field needs to be 4-32 characters long.']);
  const values = ['Date of Birth', 'Email', 'Password'].map((label) =>
    page.getByLabel(label, { exact: true }).inputValue(),
  );
  expect(await Promise.all(values)).toEqual(['04/17/1994', 'casey@rivers.example', 'abc1']);
});

test('a pressed filter pill moves to the middle', async () => {
  await open('TabBars');
  await text('Player Props').tap();
  await expectAt(text('Player Props'), 'x', 150, 162);
});

test('in tabs within tabs, the header collapses with a recycling list and stays so for every page', async () => {
  const { page, swipe } = phone;
  const tab = (name: string) => page.getByRole('tab', { name });
  const focused = (name: string) => page.getByRole('tab', { name, selected: true }).waitFor();
  // The tabs sit at 185 when collapsed and 152 lower, at 337, when the header is open.
  const COLLAPSED = 95 + 42 + 48;
  await open('CollapsingTabs');
  await expectAt(tab('Picks'), 'y', COLLAPSED + 152);

  await swipe({ x: 200, y: 780 }, { x: 0, y: -450 });
  await expectAt(tab('Picks'), 'y', COLLAPSED);
  // A recycling list mounts only the rows near the view, so the count stays small after scrolling.
  expect(await page.getByText(/^Pick \d+$/).count()).toBeLessThan(50);

  // A jump mounts none of the pages in between, and a short page fills the space under the collapsed header.
  await tab('Badges').tap();
  await expectAt(text('Badge 1'), 'y', COLLAPSED + 42, COLLAPSED + 72);
  expect(await text('Figure 1').count()).toBe(0);
  await swipe({ x: 50, y: 600 }, { x: 280, y: 0 });
  await focused('Stats');
  await expectAt(text('Figure 1'), 'x', 15);
  await expectAt(text('Figure 1'), 'y', COLLAPSED + 42, COLLAPSED + 72);

  await tab('Wallet').tap();
  await expectAt(text('Transaction 1'), 'x', 15);
  await tab('Profile').tap();
  await expectAt(text('Figure 1'), 'x', 15);
  await expectAt(tab('Stats'), 'y', COLLAPSED);

  await swipe({ x: 200, y: 400 }, { x: 0, y: 300 });
  await expectAt(tab('Stats'), 'y', COLLAPSED + 152);
  await tab('Picks').tap();
  await expectAt(text('Pick 1'), 'y', COLLAPSED + 152 + 42, COLLAPSED + 152 + 72);
});
