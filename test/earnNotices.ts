import { TransactionType } from '@/common/codes/ServerEnumerations';

import type { Account } from '../local_server/accounts/Account';
import { controlActions } from '../local_server/control/controlActions';
import type { Ending } from '../local_server/gift_cards/GiftCardOrders';
import type { LocalServer } from '../local_server/LocalServer';

/** Brings three notices: a credit of 10.00, the XP progress bonus, and all challenges completed for 500 XP. */
export function earnThreeRewards(server: LocalServer, account: Account) {
  const type = TransactionType.CONST_4050_V3_XPOINTS_BONUS_COMPLETED_ALL_DAILY_CHALLENGES;
  server.ledger.post(account, { xp: 500 }, { type });
  controlActions.creditCash.run(server, { account, cents: 1000, kind: 4117 });
}

/** Brings three notices: a bought card, a failed order and, once the app loads its transactions, a failed payout. */
export function earnThreeResults({ giftCards, ledger }: LocalServer, account: Account, failure: Ending['failure']) {
  const endings: Ending[] = [{ after: 0 }, { after: 0, failure }];
  for (const ending of endings) {
    giftCards.nextEnding = ending;
    giftCards.place(account, { slide_brand_uuid: 'bramble-bean', amount_xp: 500 });
  }
  // Last, because only the newest transaction is announced.
  ledger.post(account, {}, { type: TransactionType.CONST_4142_MAZOOMA_TRANSFER_FAILED, amount_in_cents: 5000 });
}
