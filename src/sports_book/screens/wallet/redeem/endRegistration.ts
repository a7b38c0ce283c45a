import { FiservWebViewExistState } from '@/common/codes/AppEnumerations';
import { queryValueOf } from '@/common/navigation/queryValueOf';
import {
  INTERRUPTED,
  redemptionBookedTexts,
  redemptionFailedTitle,
  returnHome,
  showOutcome,
} from '@/screens/shop/shared/banks/vendorOutcome';

const VERIFIED = String(FiservWebViewExistState.CODE_33733_VERIFIED_AND_ACTIVE);

const statusOf = (url: string) => queryValueOf(url, 'status_code');

/** The vendor's page also passes through its completion URL before there is an outcome. */
export const hasRegistrationOutcome = (url: string) => statusOf(url) !== '';

function textsOf(url: string) {
  const status = statusOf(url);
  if (status === VERIFIED) return redemptionBookedTexts();
  return {
    title: redemptionFailedTitle(status),
    message: queryValueOf(url, 'status_description') || INTERRUPTED,
  };
}

/** Reports the outcome in the payout vendor's completion URL, and closes the redemption screens. */
export function endRegistration(url: string) {
  showOutcome(textsOf(url));
  returnHome();
}
