/*
 * Checks the answers for a visitor and for players whose profile differs from the fixture in a few
 * fields.
 */
import { AppSetUserAccountAction } from '@/store/actions/account';
import { type WireProfile, wireProfile } from '@test/fixtures/profile';
import { openStore, select } from '@test/fixtures/store';

import { permissionsOf } from './permissionsOf';

const NO_DETAILS = 'Personal Details are Not Verified';

/**
 * Drops the questions and keeps the answers in their declared order: withdrawal, gift cards, Gold
 * Coins, Quarn Cash. Reordering the questions means reordering the expected lists.
 */
const answers = () => Object.values(select(permissionsOf));

test('a visitor may do nothing', () => {
  openStore();
  expect(answers()).toEqual(Array(4).fill('Non-Authenticated'));
});

// The later cases pin the precedence. In the third, the waiting time hides the unverified profile
// that the second case reports for the same status 7000. In the fourth, unverified details hide
// the open order.
test.each<[Partial<WireProfile>, string[]]>([
  [{}, ['Yes', 'Yes', 'Yes', 'Yes']],
  [
    { identity_verification_status: 7000, open_orders_count: 1, open_iap_purchases_count: 1 },
    ['Profile is Not verified', 'Prev Purchase is pending', 'Previous Purchase is Pending', 'Yes'],
  ],
  [
    { identity_verification_status: 7000, next_withdraw_days_left: 2, next_withdraw_min_visual_date: '2' },
    ['Unavailable. Available in 2 days', 'Yes', 'Yes', 'Yes'],
  ],
  [{ account_details_status: 30122, open_orders_count: 1 }, ['Yes', NO_DETAILS, 'Yes', NO_DETAILS]],
])('a player with %j gets the first reason that applies', (changes, expected) => {
  openStore({ sb_user_profile: wireProfile(changes) });
  AppSetUserAccountAction.dispatchSetProfileOnSuccessAuth();
  expect(answers()).toEqual(expected);
});
