import { wireChallenge } from '@test/fixtures/challenges';
import { wireConfig, wirePermissions } from '@test/fixtures/config';
import { wireMarket, wireProposal } from '@test/fixtures/feed';
import { wirePick, wireSelection } from '@test/fixtures/picks';
import { wireDeltaProfile, wireProfile } from '@test/fixtures/profile';
import {
  wireGiftCard,
  wireGiftCardBrand,
  wireInitiatedPurchase,
  wirePod,
  wireReferral,
  wireTransaction,
} from '@test/fixtures/wallet';

import { AdapterSBUserProfile } from './account/AdapterSBUserProfile';
import { AdapterSBXDeltaProfile } from './account/AdapterSBXDeltaProfile';
import { Adapter__SB_Permissions_And_Common_Data } from './config/Adapter__SB_Permissions_And_Common_Data';
import { AdapterSBConfig } from './config/AdapterSBConfig';
import { AdapterSBBetProposal } from './feed/AdapterSBBetProposal';
import { AdapterSBFeedDiffItemAbstract } from './feed/AdapterSBFeedDiffItem';
import { Adapter__SB_Public_Challenges_Report_Item } from './picks/Adapter__SB_Public_Challenges_Report';
import { Adapter__SB_Pick_Selection, AdapterSBPick } from './picks/AdapterSBPick';
import { AdapterInitiateBundleResponse } from './wallet/AdapterInitiateBundleResponse';
import { AdapterPlayThroughPod } from './wallet/AdapterPlayThroughPod';
import { AdapterQCMTransaction } from './wallet/AdapterQCMTransaction';
import { AdapterSlideGiftCardBrand } from './wallet/AdapterSlideGiftCardBrand';

const records = {
  config: [AdapterSBConfig, wireConfig()],
  permissions: [Adapter__SB_Permissions_And_Common_Data, wirePermissions()],
  profile: [AdapterSBUserProfile, wireProfile()],
  delta: [AdapterSBXDeltaProfile, wireDeltaProfile()],
  market: [AdapterSBFeedDiffItemAbstract, wireMarket()],
  proposal: [AdapterSBBetProposal, wireProposal()],
  pick: [AdapterSBPick, wirePick()],
  selection: [Adapter__SB_Pick_Selection, wireSelection()],
  transaction: [AdapterQCMTransaction, wireTransaction()],
  brand: [AdapterSlideGiftCardBrand, wireGiftCardBrand()],
  challenge: [Adapter__SB_Public_Challenges_Report_Item, wireChallenge()],
  pod: [AdapterPlayThroughPod, wirePod()],
  purchase: [AdapterInitiateBundleResponse, wireInitiatedPurchase()],
} as const;
type Name = keyof typeof records;

function decode(name: Name, changes: object) {
  const [adapter, sample] = records[name];
  return adapter.decode({ ...sample, ...changes }, 'r');
}

test.each<[Name, string[]]>([
  ['config', []],
  ['permissions', ['casino_promotion']],
  ['profile', []],
  ['delta', []],
  ['market', []],
  ['proposal', []],
  ['pick', ['user_id', 'username', 'copy_count']],
  ['selection', ['proposal_fkey', 'channel_name']],
  ['transaction', []],
  ['brand', []],
  ['pod', []],
  ['purchase', ['__object_class_name', 'own_invoice_ref_code', 'own_account_ref_code']],
])('%s: only %j may be missing from the sample, and the error names the wire key', (name, optional) => {
  for (const key of Object.keys(records[name][1])) {
    const without = expect(() => decode(name, { [key]: undefined }));
    if (optional.includes(key)) without.not.toThrow();
    else without.toThrow(`(detected undefined) [undefined] for [r.${key}]`);
  }
});

test.each<[Name, object, Record<string, unknown>]>([
  [
    'config',
    { max_cashback_percent_for_slide: 7 },
    {
      max_cashback_in_promiles_for_slide: 70,
      channels: [{ visualName: 'Basketball', long_name: 'Pro Basketball League' }],
    },
  ],
  [
    'permissions',
    { conflict_pcats: [3, 3, 7], casino_promotion: '' },
    { conflict_pcats: new Set([3, 7]), casino_promotion: null },
  ],
  [
    'profile',
    { r_5005_v2_tokens: 1500, r_5008_v2_qtokens: 40 },
    { amount_v2_tokens: 1540, amount_max_v3_xpoints_for_place_pick: 1.5 },
  ],
  [
    'delta',
    {
      d_51250_last_transaction__4115_mail_in_entry: wireTransaction({ id: 5 }),
      d_51251_last_transaction_4116_pending_qc_credit: wireTransaction(),
    },
    { d_51250_last_transaction_4115_mail_in_entry: { id: 5 }, d_51251_last_transaction_4116_pending_qc_credit: null },
  ],
  [
    'pick',
    { user_id: null, emoji_mapping: {}, reactions_count: 3 },
    { userId: 0, play_through_data: { pods: [] }, emoji_mapping: null, reactions_count: 0 },
  ],
  ['selection', { proposal_fkey: '' }, { proposal_fkey: 'unknown' }],
  ['transaction', { type: 4113, amount_in_cents: -500 }, { amount: -500 }],
  ['transaction', { user_gift_card: 'not read', referral_data: {} }, { user_gift_card: null, referral_data: null }],
  ['transaction', { type: 4063, user_gift_card: wireGiftCard() }, { user_gift_card: { card_csc: '123' } }],
  ['transaction', { type: 4038, referral_data: wireReferral() }, { referral_data: { user_id: 43 } }],
  ['brand', {}, { is_popular: false, cashback_in_promiles: 40 }],
  ['brand', { cashback_in_promiles: 0 }, { cashback_in_promiles: 0 }],
  [
    'challenge',
    { type: 17001, details: { challenge_type: '17002', conflict_type: 9999 } },
    { details: { challenge_type: 17002, conflict_type: null } },
  ],
])('%s reads its computed fields and defaults (%#)', (name, wire, read) => {
  expect(decode(name, wire)).toMatchObject(read);
});

test.each<[Name, object, string]>([
  ['config', { default_pdata: { ...wirePermissions(), ui_mode: 200 } }, 'unexpected [200] [r.default_pdata.ui_mode]'],
  ['pick', { play_through_data: {} }, '[undefined] for [r.play_through_data.pods]'],
  ['transaction', { type: 4112, amount_in_cents: -500 }, '(data < 0) [-500] for [r.amount_in_cents]'],
  ['transaction', { type: 4062 }, '[undefined] for [r.user_gift_card]'],
  ['transaction', { type: 4038 }, '[undefined] for [r.referral_data]'],
  ['transaction', { type: 4999 }, 'unexpected [4999] [r.type]'],
  ['brand', { is_popular: null }, '[null] for [r.is_popular]'],
  [
    'challenge',
    { details: { challenge_type: 17003, conflict_type: 9999 } },
    'unexpected [9999] [r.details.conflict_type]',
  ],
  ['pod', { credible_state: 43201 }, 'unexpected [43201] [r.credible_state]'],
])('%s is rejected (%#)', (name, wire, message) => {
  expect(() => decode(name, wire)).toThrow(message);
});
