/*
 * Turns the facts about a ticket into one description of the submit button, without reading the
 * store or keeping state. Whether the ticket is disabled and what the label says are worked out
 * first, since the colour, the press and the XP build on them. The helpers order their rules
 * differently on purpose, so label and press can diverge: an unverified player with a changed SGP+
 * ticket reads "ACCEPT CHANGES", but a press opens verification.
 */
import { PickType } from '@/common/codes/AppEnumerations';

import type { TicketFacts as Facts } from './ticketFacts';

const COINS_PER_XP = 1000;

export type SubmitLabel =
  'PROCESSING' | 'CLOSE' | 'ACCEPT CHANGES' | 'RETRY' | 'Add Selections' | 'LOGIN or SIGN UP' | 'SUBMIT';

export type SubmitPress =
  | 'signUp'
  | 'showPendingVerification'
  | 'verifyPersonalDetails'
  | 'acceptChanges'
  | 'retryQuote'
  | 'minimize'
  | 'showShortfall'
  | 'submit';

export interface SubmitButton {
  readonly label: SubmitLabel;
  readonly color: 'tertiary' | 'gold' | 'orange' | 'lineColor';
  /** The ticket cannot be submitted as it is. A press may still open verification or request a new quote. */
  readonly isDisabled: boolean;
  /**
   * Null makes the button ignore presses. This is separate from isDisabled: "RETRY" has isDisabled
   * true and can still be pressed, while an empty straight ticket has isDisabled false and a null
   * press.
   */
  readonly press: SubmitPress | null;
  readonly showsRiskLimits: boolean;
  /** The XP that the submit will earn; 0 when none is shown. */
  readonly xp: number;
}

const isSGP = (facts: Facts) => facts.pickType === PickType.CONST_84_SAME_GAME_PARLAY_PLUS;
/**
 * A straight ticket never needs more legs, not even when it is empty; pressOf handles that case by
 * its leg count.
 */
const needsMoreLegs = (facts: Facts) => facts.pickType !== PickType.CONST_81_STRAIGHT && facts.legCount < 2;
const offersRetry = (facts: Facts) => isSGP(facts) && facts.quoteFailure === 'transient';

// In each of these functions the first rule that applies decides.

function isDisabledBy(facts: Facts) {
  // These come before the limits because the press then leads to sign-up or to accepting the
  // changes, and a broken limit must not block either.
  if (!facts.isSignedIn || facts.haveOddsChanged) return false;
  if (facts.hasOddsWithoutDecimalForm || facts.hasTooManyLegs) return true;
  switch (facts.pickType) {
    case PickType.CONST_82_PARLAY:
      return !facts.isParlayAllowed || (facts.legCount >= 2 && facts.areParlayLimitsBroken);
    case PickType.CONST_81_STRAIGHT:
      return facts.isAnyStraightOverMaximum || facts.isBelowCashMinimum;
    case PickType.CONST_84_SAME_GAME_PARLAY_PLUS:
      if (facts.quoteFailure) return true;
      // A single leg is left enabled although it has no quote, so that pressOf can get as far as
      // 'minimize'. With two legs a missing quote disables the ticket.
      return facts.legCount !== 1 && (!facts.isSGPAllowed || facts.lacksQuote || facts.areParlayLimitsBroken);
    default:
      return false;
  }
}

function labelOf(facts: Facts): SubmitLabel {
  const onChange = facts.areAllLegsGone ? 'CLOSE' : 'ACCEPT CHANGES';
  if (facts.isProcessing) return 'PROCESSING';
  // For SGP+ this precedes the sign-in and verification rules; for other pick types the changed
  // odds are named only after both.
  if (isSGP(facts) && facts.haveOddsChanged) return onChange;
  if (offersRetry(facts)) return 'RETRY';
  if (!facts.isSignedIn) return needsMoreLegs(facts) ? 'Add Selections' : 'LOGIN or SIGN UP';
  if (facts.needsPersonalDetails) return 'SUBMIT';
  if (facts.haveOddsChanged) return onChange;
  return needsMoreLegs(facts) ? 'Add Selections' : 'SUBMIT';
}

function pressOf(facts: Facts, isDisabled: boolean): SubmitPress | null {
  if (!facts.isSignedIn) return 'signUp';
  if (facts.needsPersonalDetails) {
    return facts.isIdentityCheckPending ? 'showPendingVerification' : 'verifyPersonalDetails';
  }
  if (facts.isProcessing) return null;
  if (facts.haveOddsChanged) return 'acceptChanges';
  // Must stay above the isDisabled rule: a transient failure also disables the ticket, so "RETRY"
  // would otherwise do nothing.
  if (offersRetry(facts)) return 'retryQuote';
  if (isDisabled) return null;
  if (needsMoreLegs(facts)) return 'minimize';
  // The balance may be short because this same stake was booked without an answer. Only the server knows.
  if (facts.isBalanceExceeded && !facts.isRepeat) return 'showShortfall';
  return facts.legCount > 0 ? 'submit' : null;
}

function colorOf(facts: Facts, isDisabled: boolean): SubmitButton['color'] {
  const ofCurrency = facts.isCash ? 'tertiary' : 'gold';
  if (facts.needsPersonalDetails) return ofCurrency;
  if (facts.isProcessing) return 'lineColor';
  if (facts.haveOddsChanged || offersRetry(facts)) return 'orange';
  return isDisabled ? 'lineColor' : ofCurrency;
}

function showsRiskLimits(facts: Facts) {
  // The limits are held back while another step comes first, such as accepting new odds or adding
  // a leg.
  if (!facts.isBelowCashMinimum || facts.haveOddsChanged || needsMoreLegs(facts)) return false;
  if (isSGP(facts)) return facts.isSGPAllowed && !facts.quoteFailure;
  return facts.pickType === PickType.CONST_81_STRAIGHT || facts.isParlayAllowed;
}

function xpOf(facts: Facts, label: SubmitLabel) {
  if (facts.isCash || facts.haveOddsChanged || label !== 'SUBMIT') return 0;
  // A stake of 1500 gives 1.5 XP; the result is not rounded. The outer bound keeps it from going
  // below 0.
  return Math.max(0, Math.min(facts.stake / COINS_PER_XP, facts.maxXP));
}

/** What the ticket's one button says, how it looks and what a press on it does. */
export function submitButtonOf(facts: Facts): SubmitButton {
  const isDisabled = isDisabledBy(facts);
  const label = labelOf(facts);
  return {
    label,
    color: colorOf(facts, isDisabled),
    isDisabled,
    press: pressOf(facts, isDisabled),
    showsRiskLimits: showsRiskLimits(facts),
    xp: xpOf(facts, label),
  };
}
