import { appForEachTest } from './appForEachTest';
import { settledBox } from './settledBox';
import { press } from './signInSteps';
import { phones } from '../../local_server/accounts/people';

const openApp = appForEachTest();
const SCREEN_HEIGHT = 844;
/** Cards of the basketball channel whose games have yet to start. */
const UPCOMING = [1, 4];

test('a parlay is confirmed at the odds of its chip, and copied into the other currency', async () => {
  const { page, server, errors } = await openApp({ signedInAs: phones.verified });
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });
  const sheet = page.getByTestId('pickConfirmation');

  async function submit(stake: string) {
    await button('Open ticket').tap();
    await button(stake).tap();
    await press(page, 'SUBMIT');
    await button(/^COPY TO/).waitFor();
    const { y, height } = await settledBox(sheet);
    expect(Math.abs(y + height - SCREEN_HEIGHT)).toBeLessThan(2);
  }

  await page.getByTestId('channel.101').tap();
  for (const card of UPCOMING) {
    // Not a tap, because the first leg's quick pick covers the second.
    await page.getByTestId(`SportsBookScreen.EventsList.listItem.${card}.CardSingleProposal.0`).dispatchEvent('click');
  }
  await page.getByTestId('ticketMinimized.count').getByText('2').waitFor();
  const odds = await page.getByTestId('ticketMinimized.odds').innerText();

  await submit('+ 1,000');
  expect(await sheet.innerText()).toContain(`Multiple selections included\n${odds}\n`);

  await press(page, 'COPY TO QUARN CASH');
  await submit('+ 10.00');
  await button('Close').tap();
  await button(/^COPY TO/).waitFor({ state: 'hidden' });

  const [coins, cash] = server.book.picks;
  expect(server.book.picks).toMatchObject([
    { currency: 333, stake: 1000 },
    { currency: 331, stake: 1000 },
  ]);
  expect(cash?.cartId).not.toBe(coins?.cartId);
  expect(errors).toEqual([]);
});
