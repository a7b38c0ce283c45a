/*
 * Works out a text answer for each permission question from the store state. A question owns an
 * ordered list of rules, and a rule yields either a reason for refusal or false. All rules of a
 * question run, the first reason found becomes the answer, and "Yes" stands in when there is none.
 * The result is a new object on each call, so a component that selects it needs a shallow
 * comparison to avoid needless renders.
 */
import { mapValues } from 'es-toolkit/object';

import { ProfileVerificationUtils } from '@/screens/account_access/shared/ProfileVerificationUtils';
import type { AppState } from '@/store/rootReducer';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

import { toValue } from './accountTexts';

const { Attributes, Miscellaneous, Withdrawal } = CoreSelectors;

/** Returns why the account may not do something, or false if this rule allows it. */
type Rule = (state: AppState) => string | false;

/**
 * When withdrawal is available the negation gives false, which counts as no objection. Otherwise
 * the text is built, for example "Unavailable. Available in 2 days" for a visual date of "2".
 */
const withdrawalWait: Rule = (state) =>
  !Withdrawal.isWithdrawalAvailable(state) &&
  `Unavailable. Available in ${Withdrawal.nextWithdrawMinVisualDate(state)} days`;

/**
 * Judges email, phone and identity together, so the reason does not tell which of them falls
 * short.
 */
const verifiedProfile: Rule = (state) =>
  !ProfileVerificationUtils.getIsProfileVerified(
    Attributes.emailState(state),
    Attributes.phoneState(state),
    SportsBookSelectors.getIdentityVerificationStatus(state),
  ) && 'Profile is Not verified';

const verifiedDetails: Rule = (state) =>
  !ProfileVerificationUtils.isPersonalDetailsVerified(
    SportsBookSelectors.getPersonalDetailsVerificationStatus(state),
  ) && 'Personal Details are Not Verified';

const noOpenOrder: Rule = (state) => SportsBookSelectors.getIsPurchaseProcessing(state) && 'Prev Purchase is pending';

const noOpenPurchase: Rule = (state) =>
  SportsBookSelectors.getDisableIapUiUnfinishedPurchaseInProgress(state) && 'Previous Purchase is Pending';

const cashCashier: Rule = (state) =>
  !Miscellaneous.isQCCashierEnabled(state) && 'Quarn Cash Cashier is not enabled for your account';

/**
 * Order within a list is precedence: put the reason that should be shown first at the front.
 */
const QUESTIONS = {
  'Can Make Withdrawal ?': [withdrawalWait, verifiedProfile],
  'Can Purchase Gift Cards ?': [verifiedDetails, noOpenOrder],
  'Can Purchase Gold Coins ?': [noOpenPurchase],
  'Can Purchase Quarn Cash ?': [verifiedDetails, cashCashier],
};

/** Answers each question with the first rule that refuses, or with "Yes". */
export const permissionsOf = (state: AppState) =>
  mapValues(QUESTIONS, (rules) =>
    toValue(AppSelectors.isAuthenticated(state), rules.map((rule) => rule(state)).find(Boolean) || 'Yes'),
  );
