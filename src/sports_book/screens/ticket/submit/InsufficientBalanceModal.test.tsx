/*
 * Drives the sheet through a coin balance that grows from 100 to 400 to 100,000 and checks what it
 * shows at each step. The pick needs 1,000 coins, as 100 + 900 and 400 + 600 show.
 */
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import type { ModalHandle } from '@/ui/modals/PortalModal';
import { wireProfile } from '@test/fixtures/profile';
import { feed, market, openStore, press, receive } from '@test/fixtures/store';
import { Providers } from '@test/renderWithStore';
import { measureSheets, wait } from '@test/screenSteps';

import { InsufficientBalanceModal } from './InsufficientBalanceModal';

/**
 * Each balance in the test carries a higher obj_version than the one before.
 */
const balanceOf = (coins: number, obj_version: number) => ({
  sb_user_profile: wireProfile({ r_5005_v2_tokens: coins, r_5008_v2_qtokens: 0, obj_version }),
});

test('the sheet follows the balance, and closes without a negative amount once that suffices', async () => {
  jest.useFakeTimers();
  openStore(balanceOf(100, 1));
  feed([market('Am', 1, {})]);
  press('Am1');
  const sheet = createRef<ModalHandle>();
  const modal = <InsufficientBalanceModal ref={sheet} onHideInsufficientModal={() => sheet.current?.hide()} />;
  render(modal, { wrapper: Providers });

  act(() => sheet.current?.show());
  measureSheets();
  await wait(3000);
  expect(screen.getByText(' 900 ')).toBeTruthy();
  act(() => receive(balanceOf(400, 2)));
  expect(screen.getByText(' 600 ')).toBeTruthy();

  // The missing amount would now be negative, so the last 600 stays in view until the sheet has
  // closed.
  act(() => receive(balanceOf(100_000, 3)));
  expect(screen.getByText(' 600 ')).toBeTruthy();
  await wait(3000);
  expect(screen.queryByText('Insufficient Balance')).toBeNull();
});
