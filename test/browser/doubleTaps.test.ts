import type { Locator, Page } from 'playwright-core';

import { appForEachTest } from './appForEachTest';
import { SMALL_ANDROID } from './openApp';
import { settledBox } from './settledBox';
import { press, pressAfterPause } from './signInSteps';
import { phones } from '../../local_server/accounts/people';

const openApp = appForEachTest();

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();

/** Taps `opener` twice, at a point that `covering` will take. Then waits for whatever that may have started. */
async function tapTwice(opener: Locator, covering: Awaited<ReturnType<typeof settledBox>>) {
  const page = opener.page();
  const box = await settledBox(opener);
  const [x, y] = [Math.max(box.x, covering.x) + 30, Math.max(box.y, covering.y) + 5];
  expect(y).toBeLessThan(Math.min(box.y + box.height, covering.y + covering.height));
  for (const pause of [300, 1000]) {
    await page.touchscreen.tap(x, y);
    await page.waitForTimeout(pause);
  }
}

test('a double tap on the ticket chip or on COPY TO QUARN COINS places no pick', async () => {
  const { page, server } = await openApp({ ...SMALL_ANDROID, signedInAs: phones.verified });
  await page.getByTestId('channel.101').tap();
  await page.getByTestId('SportsBookScreen.EventsList.listItem.1.CardSingleProposal.0').tap();
  const submit = await settledBox(button(page, 'SUBMIT'));
  await press(page, 'Minimize ticket');
  await tapTwice(button(page, 'Open ticket'), submit);
  expect(server.book.picks).toEqual([]);

  await page.getByTestId('Ticket').getByRole('switch').tap();
  await press(page, '+ 10.00');
  await press(page, 'SUBMIT');
  await button(page, 'COPY TO QUARN COINS').waitFor();
  await page.waitForTimeout(1000);
  await tapTwice(button(page, 'COPY TO QUARN COINS'), submit);
  await button(page, 'SUBMIT').waitFor();
  expect(server.book.picks).toMatchObject([{ currency: 331 }]);
});

test('a double tap on Log Out only asks', async () => {
  const { page } = await openApp({ ...SMALL_ANDROID, events: 2, signedInAs: phones.player });
  await page.getByTestId('tab.PROFILE').tap();
  await press(page, 'Menu');
  await press(page, 'Log Out');
  const yes = await settledBox(button(page, 'Yes'));
  await press(page, 'No');
  await button(page, 'Yes').waitFor({ state: 'detached' });
  await tapTwice(button(page, 'Log Out'), yes);
  expect(await button(page, 'Yes').count()).toBe(1);

  await pressAfterPause(page, 'Yes');
  await button(page, 'Sign In').waitFor();
});
