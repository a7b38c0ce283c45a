import { sumBy } from 'es-toolkit';

import type { Account } from './Account';
import { phones } from './people';
import { usernames } from '../social/cast';
import type { World } from '../World';

/** The simulated players whom the account with a past has invited, and the share of the maximum that each has earned it. */
const pastFriends = [
  ['juno_j', 1],
  ['RexHalloway', 0.62],
  ['lux_amari', 0.25],
  ['finn_overtime', 0.05],
] as const;

/** The amounts are XP, whatever their names say. */
export function referralReport(account: Account, { accounts, config }: World) {
  const maximum = config.xp_bonus_referral__max_amount_per_child;
  const earlier = (account === accounts.find('phone', phones.veteran) ? pastFriends : []).map(([username, share]) => ({
    user_id: usernames.indexOf(username) + 1,
    username,
    rewards_cash_earned_in_cents: Math.round(share * maximum),
  }));
  const newcomers = accounts.all
    .filter(({ referrerId }) => referrerId === account.id)
    .map(({ id, username }) => ({ user_id: id, username, rewards_cash_earned_in_cents: 0 }));
  return {
    max_rewards_cash_per_user: Math.max(1, maximum),
    total_rewards_cash_in_cents: sumBy(earlier, (friend) => friend.rewards_cash_earned_in_cents),
    data: [...earlier, ...newcomers],
  };
}
