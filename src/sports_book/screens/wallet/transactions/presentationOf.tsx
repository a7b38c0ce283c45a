/*
 * Maps the type of a transaction to the texts, icon, footer label and press handler of its row. A
 * table holds one function per type, most of them made by small builders that fix the wording and
 * icon once and read the amounts when a row is rendered. A type that the table lacks falls back to
 * a row that names its number. The result goes to TransactionCard, which draws it without knowing
 * the type.
 */
import type { ReactNode } from 'react';

import { CashAmountFormatters, CoinsAmountFormatters } from '@/common/AmountFormatters';
import { TransactionType as Type } from '@/common/codes/ServerEnumerations';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import type { Data__QCM_Transaction as Transaction } from '@/model/wallet/AdapterQCMTransaction';
import { openXpHistory } from '@/screens/wallet/rewards/openXpHistory';
import { Icon } from '@/ui/icons/Icon';
import { type ImageIcon, ImageIcons } from '@/ui/icons/ImageIcons';

import { amountLines, bonusTitle } from './amountLines';

/**
 * Only the title and the amount line are required. The card leaves out whatever else is undefined.
 */
export interface Presentation {
  readonly title: ReactNode;
  readonly amountLine: ReactNode;
  readonly icon?: ReactNode;
  readonly footerLabel?: string;
  /**
   * Its presence alone turns the card into a button, so leave it out for rows that open nothing.
   */
  readonly onPress?: () => void;
}

/**
 * Kept as a function so that the table can be built once at load, before any transaction exists.
 */
type Row = (transaction: Transaction) => Presentation;
/**
 * Just the second line of a row. The builders take it as a parameter because the same title style
 * can go with dollars, Quarn Cash or XP.
 */
type Line = (transaction: Transaction) => ReactNode;

const picture = (Picture: ImageIcon, size = 28) => <Picture width={size} height={size} />;

/**
 * These elements are created once and shared by all rows that use them, which works because React
 * elements are immutable.
 */
const coin = picture(ImageIcons.tokenCoinIcon);
const bag = picture(ImageIcons.withdrawal_bag_Icon);
const bankWire = picture(ImageIcons.bankWire_Icon);
/**
 * Wider than the square icons, with its content held to the right so that it ends at the same edge
 * as they do.
 */
const bankTransfer = <ImageIcons.bankTransfer_Icon width={60} height={30} contentPosition="right" />;
const fiserv = picture(ImageIcons.fiservWithdrawalIcon);
export const chevron = <Icon iconName="chevron-right" size={20} color="purple" />;

/**
 * The first call fixes title, line and icon for a type; the function it returns runs for each
 * transaction and computes only the amount line.
 */
const row =
  (title: string, line: Line, icon: ReactNode): Row =>
  (transaction) => ({ title, amountLine: line(transaction), icon });

/**
 * Dollars are the default, and only purchases paid in Quarn Cash or XP pass a line of their own.
 */
const purchase =
  (footerLabel: string, line: Line = amountLines.purchaseInDollars): Row =>
  (transaction) => {
    const { obtained_coins, obtained_v2_tokens } = transaction;
    // The tokens are counted only when there are no coins, so 0 coins and 7 tokens give a count of
    // 7.
    const count = CoinsAmountFormatters.toGoldCoins(obtained_coins || obtained_v2_tokens);
    // The name depends on the tokens alone, whichever number is shown: 500 coins with 7 tokens
    // read "500 Quarn Coins", and with 0 tokens "500 Gold Coins".
    const title = `${count} ${obtained_v2_tokens > 0 ? 'Quarn Coins' : 'Gold Coins'}`;
    return { title, amountLine: line(transaction), icon: coin, footerLabel };
  };

/**
 * The amount is part of the title here, so the second line is fixed text: 123456 cents give
 * "$1,234.56 Bonus".
 */
const bonus =
  (amountLine: string): Row =>
  ({ amount }) => ({ title: bonusTitle(amount, 'Bonus'), amountLine, icon: coin });

/**
 * One row function serves three types, whose entries therefore read exactly alike.
 */
const cashCredit = row('Quarn Cash Credit', amountLines.cashCredit, picture(ImageIcons.quarnCashBagIcon));
const redemption = row('Prize Redemption', amountLines.requested, bag);
/**
 * From here on the builders take only the icon, since the payout method changes nothing else in
 * the row. The amount is labelled as requested during review, as paid once a transfer is
 * processing or complete, and as returned after a failure.
 */
const inReview = (icon: ReactNode) => row('Prize Redemption - Pending Review', amountLines.requested, icon);
/**
 * These rows also appear for completed payouts: shownAt replaces 4131, 4141 and 4171 by 9131, 9141
 * and 9171 during the first 24 hours. Each pair uses the same icon, so only the title changes when
 * that time is over.
 */
const processing = (icon: ReactNode) => row('Prize Redemption - Processing', amountLines.paid, icon);
const complete = (icon: ReactNode) => row('Prize Redemption - Complete', amountLines.paid, icon);
const failed = (icon: ReactNode) => row('Prize Redemption - Error', amountLines.returned, icon);
const bounced = (icon: ReactNode) => row('Prize Redemption - Returned', amountLines.returned, icon);

/**
 * Partial, because a type may lack an entry and the lookup must then handle undefined. Type 4061
 * needs none, as TransactionItem returns before it gets here.
 */
const ROWS: Partial<Record<Type, Row>> = {
  [Type.CONST_4005_PURCHASE_VIA_GOOGLE_IAP]: purchase('In-App Purchase'),
  [Type.CONST_4006_PURCHASE_VIA_APPLE_IAP]: purchase('In-App Purchase'),
  [Type.CONST_4026_PURCHASE_VIA_MAZOOMA_WEB]: purchase('Instant Bank Transfer'),
  [Type.CONST_4054_REVERSED_MAZOOMA_DEPOSIT]: purchase('Instant Bank Transfer'),
  [Type.CONST_4027_PURCHASE_VIA_PAYSAFE]: purchase('Debit/Credit Card'),
  [Type.CONST_4010_OBTAIN_BUNDLE_VIA_REWARDS_CASH]: purchase('Rewards Cash'),
  [Type.CONST_4081_PURCHASE_BUNDLE_VIA_REDEEMABLE_QC]: purchase('Redeemable Quarn Cash', amountLines.purchaseInCash),
  [Type.CONST_4074_V4_PURCHASE_BUNDLE_VIA_XP]: purchase('Experience Points', amountLines.purchaseInXp),

  [Type.CONST_4021_V3_EXECUTE_XPOINTS_OFFER]: row(
    'XP Exchange',
    amountLines.xpExchange,
    picture(ImageIcons.xpIcon, 35),
  ),
  [Type.CONST_4075_V4_XP_PROGRESS_BONUS]: row('XP Bonus', amountLines.xpBonus, picture(ImageIcons.xpIcon)),
  // The referral data can be absent, and the optional access keeps such a row from throwing.
  [Type.CONST_4038_REFERRAL_PARENT_BONUS_FOR_REWARDS_CASH_PURCHASE_TOKENS_BUNDLE]: ({ amount, referral_data }) => ({
    title: bonusTitle(amount, 'Friend Referral Bonus'),
    amountLine: `For user "${referral_data?.username ?? ''}"`,
    icon: chevron,
    onPress: () => RootNavigation.navigate('InviteFriendsScreen'),
  }),
  [Type.CONST_4041_PURCHASE_BONUS_FOR_TOKENS]: bonus('Spend $100, Get $10'),
  [Type.CONST_4112_ADMIN_OPERATION_REWARDS_CASH_BONUS]: bonus('Credited by Quarn'),
  // Ignores its transaction, since neither text contains an amount, and leaves the place of the
  // icon empty.
  [Type.CONST_4093_V4_REFERRAL_BONUS_CODE_ON_CREATE]: () => ({
    title: 'Bonus Quarn Coins and Quarn Cash',
    amountLine: 'Signup Promo Offer',
  }),
  // The title is a plain string, so unlike in the bonus rows the amount is not set in gold.
  [Type.CONST_4044_V2_REWARDS_CASH_FOR_LEVEL_POINTS_CHANGE]: ({ amount }) => ({
    title: `${CashAmountFormatters.toDollarAmount(amount)} Level-Up Reward`,
    amountLine: 'Congrats on levelling up!',
    icon: chevron,
    // The history is loaded first and opened only if that succeeds, so a press may lead nowhere
    // while the server fails. The promise is discarded because a press handler returns nothing.
    onPress: () => void openXpHistory(),
  }),
  [Type.CONST_4113_ADMIN_OPERATION_REWARDS_CASH_CORRECTION]: row(
    'Admin Balance Adjustment',
    amountLines.adjustment,
    coin,
  ),
  [Type.CONST_4115_ADMIN_OPERATION_BALANCE_CORRECTION_MAIL_IN_ENTRY]: cashCredit,
  [Type.CONST_4116_ADMIN_OPERATION_BALANCE_CORRECTION_PENDING_QC_CREDIT]: cashCredit,
  [Type.CONST_4117_ADMIN_OPERATION_BALANCE_CORRECTION_CLEARED_QC_CREDIT]: cashCredit,

  [Type.CONST_4004_WITHDRAW]: redemption,
  [Type.CONST_4016_V3_WITHDRAW_LOCK_AMOUNT]: redemption,
  [Type.CONST_4017_V5_WITHDRAW_LOCK_AMOUNT_BANK_WIRE]: inReview(bankWire),
  [Type.CONST_4024_V6_WITHDRAW_LOCK_AMOUNT_MAZOOMA_DIRECT]: inReview(bankWire),
  [Type.CONST_4018_V5_WITHDRAW_LOCK_AMOUNT_CASH_APP]: inReview(picture(ImageIcons.cashApp_Icon)),
  [Type.CONST_4019_V5_WITHDRAW_LOCK_AMOUNT_SKRILL]: inReview(picture(ImageIcons.skrill_Icon)),
  [Type.CONST_4020_V5_WITHDRAW_LOCK_AMOUNT_BITCOIN]: inReview(picture(ImageIcons.bitcoin_Icon)),
  [Type.CONST_4023_V6_WITHDRAW_LOCK_AMOUNT_PAYMENT_TOKEN]: inReview(bankTransfer),
  [Type.CONST_4161_V6_FISERV_WITHDRAW_LOCK_AMOUNT_PAYMENT_TOKEN]: inReview(fiserv),
  [Type.CONST_9131_ADMIN_OPERATION_WITHDRAWAL_REQUEST_PENDING]: processing(bag),
  [Type.CONST_9141_MAZOOMA_TRANSFER_CONFIRMED_PENDING]: processing(bankTransfer),
  [Type.CONST_9171_FISERV_TRANSFER_CONFIRMED_PENDING]: processing(fiserv),
  [Type.CONST_4131_ADMIN_OPERATION_WITHDRAWAL_REQUEST_APPROVED]: complete(bag),
  [Type.CONST_4141_MAZOOMA_TRANSFER_CONFIRMED_SUCCESS]: complete(bankTransfer),
  [Type.CONST_4171_FISERV_TRANSFER_CONFIRMED_SUCCESS]: complete(fiserv),
  [Type.CONST_4144_MAZOOMA_TRANSFER_FAILED_TO_SUCCESS]: complete(fiserv),
  [Type.CONST_4174_FISERV_TRANSFER_FAILED_TO_SUCCESS]: complete(fiserv),
  [Type.CONST_4142_MAZOOMA_TRANSFER_FAILED]: failed(bankTransfer),
  [Type.CONST_4172_FISERV_TRANSFER_FAILED]: failed(fiserv),
  [Type.CONST_4022_WITHDRAW_CANCELLED_BY_USER]: row('Prize Redemption - Cancelled', amountLines.returned, bag),
  [Type.CONST_4132_ADMIN_OPERATION_WITHDRAWAL_REQUEST_DECLINED]: row(
    'Prize Redemption – Declined',
    amountLines.returned,
    bag,
  ),
  // Takes the ordinary returned row and adds to it. The builder yields a function, so it must be
  // called with the transaction before its result can be spread. The added handler makes this row
  // pressable, which the other returned type, 4173, is not.
  [Type.CONST_4143_MAZOOMA_TRANSFER_BOUNCED]: (transaction) => ({
    ...bounced(<Icon iconName="exclamation-triangle" size={25} color="purple" />)(transaction),
    footerLabel: 'Contact Support for details',
    onPress: () => RootNavigation.navigate('ContactUsScreen'),
  }),
  [Type.CONST_4173_FISERV_TRANSFER_BOUNCED]: bounced(fiserv),
};

/**
 * Keeps the list working when the server sends a type without an entry. For 4070 both lines read
 * "unknown transaction type [4070]", which lets a user report the number.
 */
const unknown: Row = ({ type }) => {
  const text = `unknown transaction type [${type}]`;
  return { title: text, amountLine: text, icon: coin };
};

/** What the row of a transaction shows and does. Gift cards have rows of their own. */
export const presentationOf: Row = (transaction) => (ROWS[transaction.type] ?? unknown)(transaction);
