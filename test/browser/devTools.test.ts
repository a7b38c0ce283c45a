import { appForEachTest } from './appForEachTest';
import { field, press, signInByPhone } from './signInSteps';
import { phones } from '../../local_server/accounts/people';
import { LocalServer } from '../../local_server/LocalServer';

const openApp = appForEachTest();

test('a developer adds a profile for a second server, signs in there, and is still there after a restart', async () => {
  const app = await openApp({ events: 8 });
  const { page, server, errors } = app;
  const second = new LocalServer({ seed: 1, clock: 'manual', events: 8, now: await page.evaluate(() => Date.now()) });
  const url = `${await second.start()}/`;
  try {
    await press(page, 'Sign In');
    await press(page, 'Selected Profile: prod');
    await press(page, 'Add New Profile');
    await field(page, 'Visual Name').fill('second');
    await field(page, 'Base Core URL (should end with /)').fill(url);
    await field(page, 'Base Social URL (should end with /)').fill(url);
    await press(page, 'Save');
    await page.getByTestId('DevInfoModal.header.container.headerButton.container').tap();
    await page.getByText('Selected Profile: second').waitFor();
    await signInByPhone({ ...app, server: second }, phones.player);
    expect(server.codes.lastOf(phones.player)).toBeUndefined();

    await page.reload();
    await page.getByTestId('HomeTopTabs.CurrencySwitch').click({ delay: 800 });
    const overlay = page.getByTestId('DevInfoModal');
    await overlay.getByText('PROFILE CHANGE IS ALLOWED ONLY FOR NON-AUTHENTICATED USERS.').waitFor();
    await overlay.getByText('second', { exact: true }).waitFor();
    // The server confirms a texted code with this status.
    expect(errors).toEqual([expect.stringContaining('status of 400')]);
  } finally {
    await page.goto('about:blank');
    await second.stop();
  }
});
