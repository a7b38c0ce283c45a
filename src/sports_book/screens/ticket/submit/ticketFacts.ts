/*
 * Gathers what the submit button needs to know into one plain object, so that its rules can be
 * written and tested without the store. Everything is read from the state through selectors except
 * the quote failure, which the caller passes in. Facts are reported independently of each other,
 * and deciding which of them matters for a given ticket is left to submitButtonOf.
 */
import { type PickType, UIConstants } from '@/common/codes/AppEnumerations';
import { ProfileVerificationUtils } from '@/screens/account_access/shared/ProfileVerificationUtils';
import type { AppState } from '@/store/rootReducer';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { SportsBookSelectors as Select } from '@/store/selectors/SportsBookSelectors';

/** How the last request for the odds of an SGP+ ticket failed, if it did. */
export type QuoteFailure = 'fatal' | 'transient' | null;

/** Everything that the submit button depends on. */
export interface TicketFacts {
  readonly isSignedIn: boolean;
  /**
   * False for users whose id is at or below the threshold in the state, even when their details
   * are unverified.
   */
  readonly needsPersonalDetails: boolean;
  readonly isIdentityCheckPending: boolean;
  readonly isProcessing: boolean;
  /** This same ticket was already submitted and got no answer. */
  readonly isRepeat: boolean;

  readonly isCash: boolean;
  readonly pickType: PickType;
  readonly legCount: number;
  readonly hasTooManyLegs: boolean;
  /**
   * Takes precedence over the limits below: submitButtonOf lets the changes be accepted on a
   * ticket that would otherwise be disabled.
   */
  readonly haveOddsChanged: boolean;
  readonly areAllLegsGone: boolean;
  readonly hasOddsWithoutDecimalForm: boolean;
  /**
   * Filled in for any pick type, as is the SGP+ flag below; each is consulted only for its own
   * type.
   */
  readonly isParlayAllowed: boolean;
  readonly isSGPAllowed: boolean;
  /** The stored quote is 0, or a new one is due. */
  readonly lacksQuote: boolean;
  readonly quoteFailure: QuoteFailure;

  /**
   * The total for the current pick type, in the current currency. For coins it also determines the
   * XP.
   */
  readonly stake: number;
  readonly isBalanceExceeded: boolean;
  /**
   * Cannot be true for a ticket in coins, because it is combined with isCash. A coin stake under
   * its minimum shows up in areParlayLimitsBroken instead when the ticket is a parlay.
   */
  readonly isBelowCashMinimum: boolean;
  readonly isAnyStraightOverMaximum: boolean;
  readonly areParlayLimitsBroken: boolean;
  readonly maxXP: number;
}

/**
 * Builds a new object on each call, so its result should not be returned directly from
 * useSelector, which compares by reference and would render again after each store update. The
 * button passes it through submitButtonOf and compares that flat result with shallowEqual.
 */
export function ticketFacts(state: AppState, quoteFailure: QuoteFailure): TicketFacts {
  const isCash = UIConstants.isModeCash(Select.getCurrencyMode(state));
  return {
    isSignedIn: AppSelectors.isAuthenticated(state),
    needsPersonalDetails:
      !ProfileVerificationUtils.isPersonalDetailsVerified(Select.getPersonalDetailsVerificationStatus(state)) &&
      CoreSelectors.userId(state) > CoreSelectors.Miscellaneous.minUserIdThreshold(state),
    isIdentityCheckPending: ProfileVerificationUtils.checkIsIdentityVerificationPending(
      Select.getIdentityVerificationStatus(state),
    ),
    isProcessing: CoreSelectors.Miscellaneous.isTicketProcessing(state),
    isRepeat: Select.getIsRepeatOfUnansweredSubmit(state),

    isCash,
    pickType: Select.getCartPickType(state),
    legCount: Select.getCartItemsCount(state),
    hasTooManyLegs: Select.getIsMaxNumberOfSelectionsExceededByPickType(state),
    haveOddsChanged: Select.getHaveOddsChangedState(state),
    areAllLegsGone: Select.isShoppingCartUnavailable(state),
    hasOddsWithoutDecimalForm: Select.getHasOddsWithoutDecimalForm(state),
    isParlayAllowed: Select.getIsParlayAllowedToSubmit(state),
    isSGPAllowed: Select.getIsSGPAllowedToSubmit(state),
    lacksQuote: Select.getShouldUpdateSGPCoeff(state) || Select.getSGPCoeff(state) === 0,
    quoteFailure,

    stake: Select.getCartRawTotalByPickType(state),
    isBalanceExceeded: Select.getIsCartBalanceExceededByPickType(state),
    isBelowCashMinimum: isCash && Select.getIsMinQCPlacedAmountExceededByPickType(state),
    isAnyStraightOverMaximum: Select.getIsStraightAnyPickPayoutExceeded(state),
    areParlayLimitsBroken: Select.getAreParlayLimitsBroken(state),
    maxXP: Select.getMaxAmountPointsForPlacePicks(state),
  };
}
