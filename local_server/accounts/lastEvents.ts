/*
 * Picks out the latest ledger entries, orders and challenge bonus that the app has not reported as
 * known, in the shape that a delta profile carries. Each lookup pairs a record kind with the key
 * under which the app sends its last seen id. Records with nothing new come out undefined, and
 * bare ids come out as 0. `deltaProfileOf` spreads the result next to the user's permissions.
 */
import { TransactionType as Type } from '@/common/codes/ServerEnumerations';
import type { DataReq__SB_Profile_Meta } from '@/model/protocol/requestData';
import type { WireDeltaProfile } from '@test/fixtures/profile';

import type { Account } from './Account';
import { orderToWire } from '../gift_cards/GiftCardOrders';
import { lastTransactionIdOf, type ListedEntry, transactionToWire } from '../ledger/transactions';
import type { World } from '../World';

/** The id of the latest record of each kind that the app already has. */
export type KnownIds = Partial<DataReq__SB_Profile_Meta>;

/** The latest record of each kind, if it is newer than the app's. The replayed past counts as already announced. */
export function lastEventsOf(account: Account, world: World, known: KnownIds): Omit<WireDeltaProfile, 'user_pdata'> {
  const { ledger, challenges, giftCards, origin, startedAt } = world;
  // An id that the app did not send counts as 0, so any positive id is new then. The comparison is
  // strict: with 40 known, 40 is old and 41 is new.
  const isNew = (key: keyof KnownIds, id: number) => id > (known[key] ?? 0);
  const newId = (key: keyof KnownIds, id = 0) => (isNew(key, id) ? id : 0);

  const newEntry = (key: keyof KnownIds, type: Type) => {
    // The latest entry of the type is chosen first and tested for newness afterwards, so an app
    // that missed several entries hears only of the last one. The type guard lets the code below
    // read `row` without a check.
    const entry = ledger.entriesOf(account).findLast((entry): entry is ListedEntry => entry.row?.type === type);
    return entry && entry.at >= startedAt && isNew(key, entry.id) ? entry : undefined;
  };
  const newTransaction = (key: keyof KnownIds, type: Type) => {
    const entry = newEntry(key, type);
    return entry && transactionToWire(entry, origin);
  };

  // The entry itself is needed here, not its wire form, because its time selects the day whose XP
  // is totalled.
  const allChallenges = newEntry('id_51206', Type.CONST_4050_V3_XPOINTS_BONUS_COMPLETED_ALL_DAILY_CHALLENGES);
  const orders = giftCards.ordersOf(account);
  const failed = orders.findLast(({ id, state }) => state === 'failed' && isNew('id_51231', id));
  return {
    d_51206_last_v2_completed_daily_challenge: allChallenges && {
      id: allChallenges.id,
      type: allChallenges.row.type,
      total_amount_v3_xpoints: challenges.xpEarnedOn(allChallenges.at, account),
    },
    d_51207_last_v4_xpoints_bonus: newTransaction('id_51207', Type.CONST_4075_V4_XP_PROGRESS_BONUS),
    d_51221_last_v2_transaction_id: newId('id_51221', lastTransactionIdOf(account, world)),
    d_51231_last_v3_purchase_error_order: failed && orderToWire(failed, origin),
    d_51232_last_v3_purchase_success_transaction: newTransaction(
      'id_51232',
      Type.CONST_4063_SLIDE_GIFT_CARD_PURCHASE_WITHOUT_CASHBACK,
    ),
    d_51241_last_v3_order_updates_tracker: newId('id_51241', orders.at(-1)?.update.id),
    d_51250_last_transaction__4115_mail_in_entry: newTransaction(
      'id_51250',
      Type.CONST_4115_ADMIN_OPERATION_BALANCE_CORRECTION_MAIL_IN_ENTRY,
    ),
    d_51251_last_transaction__4116_pending_qc_credit: newTransaction(
      'id_51251',
      Type.CONST_4116_ADMIN_OPERATION_BALANCE_CORRECTION_PENDING_QC_CREDIT,
    ),
    d_51252_last_transaction__4117_cleared_qc_credit: newTransaction(
      'id_51252',
      Type.CONST_4117_ADMIN_OPERATION_BALANCE_CORRECTION_CLEARED_QC_CREDIT,
    ),
  };
}
