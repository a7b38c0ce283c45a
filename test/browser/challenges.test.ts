import { appForEachTest } from './appForEachTest';
import { openTab } from './eventSteps';
import { press } from './signInSteps';
import { phones } from '../../local_server/accounts/people';

const openApp = appForEachTest();

test('a pick on a challenge’s game completes it and pays its XP; yesterday has its own challenges', async () => {
  const { page, server, errors } = await openApp({ signedInAs: phones.player });
  const account = server.accounts.ofPhone(phones.player);
  const screen = page.getByTestId('ChallengesScreen');
  const expectDay = async (name: string, progress: string) => {
    await screen.getByRole('heading', { name: `${name} Challenges` }).waitFor();
    await screen.getByRole('progressbar', { name: progress }).waitFor();
  };

  const expectInRewards = async (xp: string) => {
    await page.getByTestId('tab.PROFILE').tap();
    await page.getByRole('tab', { name: /^Rewards/ }).tap();
    const advert = page.getByTestId('Rewards').getByRole('button', { name: /Challenges/ });
    await advert.getByLabel(xp, { exact: true }).waitFor();
  };

  await expectInRewards('10 XP');
  await page.getByTestId('tab.HOME').tap();
  await openTab(page, 'Challenges');
  await expectDay("Today's", '0/5');
  await screen.getByRole('link', { name: /^Any pick on .* open$/ }).tap();
  const { wire } = server.challenges.game.showcase.proposals[0]!;
  await page.getByTestId('MoreMarketsScreen').getByTestId(`cell.${wire.proposal_fkey}`).first().tap();
  await press(page, '+ 10,000');
  await press(page, 'SUBMIT');
  await page.getByRole('heading', { name: 'Pick Submitted' }).waitFor();
  await press(page, 'Close');
  await press(page, 'Back');

  await expectDay("Today's", '3/5');
  await screen.getByRole('link', { name: /^Any pick on .* completed$/ }).waitFor();
  const entries = server.ledger.entriesOf(account);
  expect(entries.filter(({ row }) => row?.type === 4049).map(({ change }) => change.xp)).toEqual([2, 2, 2]);

  await press(page, 'Mar 14, 2026');
  expect(await page.getByRole('button', { name: 'March 15, 2026' }).isDisabled()).toBe(true);
  await press(page, 'Friday, March 13, 2026');
  await expectDay('Mar 13, 2026', '0/3');
  await press(page, 'Mar 13, 2026');
  await press(page, 'Saturday, March 14, 2026');
  await expectDay("Today's", '3/5');
  await expectInRewards('4 XP');
  expect(errors).toEqual([]);
});
