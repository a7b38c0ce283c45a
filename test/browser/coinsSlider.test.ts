import { appForEachTest } from './appForEachTest';
import { phones } from '../../local_server/accounts/people';

const openApp = appForEachTest();

test('a finger slides the coins in round steps, from the minimum to the whole balance', async () => {
  const { page, swipe, errors } = await openApp({ signedInAs: phones.player });
  await page.locator('[data-testid$=".CardHomeProposal.0.CardCellWrapper"]').first().tap();
  const slider = page.getByRole('slider');
  const risk = page.getByTestId('SelectionsList.Leg.Inputs.Risk');
  // `tap` waits until the panel has stopped moving.
  await page.getByRole('button', { name: 'MAX' }).tap();
  const track = await slider.boundingBox();
  if (!track) throw new Error('The slider is not on screen');

  const y = track.y + track.height / 2;
  const slideTo = (share: number) => swipe({ x: track.x + 20, y }, { x: track.width * share - 20, y: 0 });
  for (const [share, amount] of [
    [0.5, /^5\d,000$/],
    [1, /^104,350$/],
    [0, /^100$/],
  ] as const) {
    await slideTo(share);
    await risk.filter({ hasText: amount }).waitFor();
  }
  expect(errors).toEqual([]);
});
