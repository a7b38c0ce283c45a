import { appForEachTest } from './appForEachTest';
import { eventually } from './eventually';
import { press } from './signInSteps';
import { phones } from '../../local_server/accounts/people';
import { controlActions } from '../../local_server/control/controlActions';

const openApp = appForEachTest();

test('select an avatar, create another, customize it and find it on the profile', async () => {
  const { page, server, errors } = await openApp({ signedInAs: phones.player });
  const me = server.community.memberOf(server.accounts.ofPhone(phones.player));
  const [first, second, third] = me.avatars.map(({ figure }) => figure);
  const figures = () => me.avatars.map(({ figure }) => figure);
  const sheet = page.getByRole('dialog');

  async function showSecondAvatar() {
    await press(page, 'Next avatar');
    await page.getByRole('button', { name: 'Previous avatar', disabled: false }).waitFor();
  }

  await page.getByRole('tab', { name: 'Account' }).tap();
  await press(page, 'Change Avatar');
  await page.locator(`img[src$="standing${first}.webp"]`).waitFor();
  await showSecondAvatar();
  await press(page, 'Select Avatar');
  await eventually(() => expect(figures()).toEqual([second, first, third]));
  await page.getByRole('button', { name: 'Previous avatar', disabled: true }).waitFor();

  // The sheet must open for the new avatar, not for the page that the carousel was left on.
  await showSecondAvatar();
  await press(page, 'Create New Avatar');
  await page.frameLocator('iframe[title=page]').getByRole('button', { name: 'Figure 3', exact: true }).tap();
  await sheet.getByRole('radio', { name: 'standing pose' }).tap();
  await sheet.getByRole('tab', { name: 'Expression' }).tap();
  await sheet.getByRole('radio', { name: 'happy expression' }).tap();
  await sheet.locator('img[src$="half3.webp?pose=standing&expression=happy"]').waitFor();
  await sheet.getByRole('tab', { name: 'Background' }).tap();
  await sheet.getByRole('radio', { name: 'Ember' }).tap();
  await sheet.getByRole('button', { name: 'Select Avatar' }).tap();
  await eventually(() => expect(me.avatars[0]).toEqual({ figure: 3, pose: 'standing', expression: 'happy' }));
  expect([me.gradient.name, ...figures()]).toEqual(['Ember', 3, second, first, third]);

  await sheet.waitFor({ state: 'detached' });
  await press(page, 'Customize');
  await sheet.getByRole('radio', { name: 'standing pose', checked: true }).waitFor();
  await page.getByTestId('backdrop').tap({ position: { x: 20, y: 20 } });
  await press(page, 'Back');
  await page.getByTestId('ProfileHeader').locator('img[src$="full3.webp"]').waitFor();

  controlActions.setAvatarVendor.run(server, { isUp: false });
  await press(page, 'Change Avatar');
  await page.getByText('Avatars not available').waitFor();
  expect(errors).toEqual([]);
});
