import { MazoomaWebViewExistState as BankStatus } from '@/common/codes/AppEnumerations';
import { queryValueOf } from '@/common/navigation/queryValueOf';
import type { RouteParams } from '@/common/navigation/routes';
import { SuccessPurchaseModalService } from '@/common/overlays/SuccessPurchaseModalService';
import type { BundleChoice } from '@/screens/shop/routes';
import {
  INTERRUPTED,
  redemptionBookedTexts,
  redemptionFailedTitle,
  returnHome,
  showOutcome,
  type OutcomeTexts,
} from '@/screens/shop/shared/banks/vendorOutcome';
import { AppsflyerWrapper } from '@/server/analytics/AppsflyerWrapper';
import { MixPanelGeneral } from '@/server/analytics/MixPanelGeneral';
import { AppUIShowModalDialogAction } from '@/store/actions/appUI';

type BankPage = RouteParams<'MazoomaBankAccountScreen'>;

const CARD_PAID = '24321';
const BANK_PAID = String(BankStatus.CODE_72818_VERIFIED_AND_ACTIVE);
const BANK_VERIFIED = String(BankStatus.CODE_31731_VERIFIED_AND_ACTIVE);
const BANK_CANCELLED = String(BankStatus.CODE_31719_VERIFICATION_CANCELED);

const NOT_PAID = 'Your payment was processed unsuccessfully';

function announcePurchase({ bundle, bundleBonus }: BundleChoice, vendor: string, attributionVendor = vendor) {
  AppsflyerWrapper.trackBundlePurchase(attributionVendor, bundle);
  MixPanelGeneral.trackCoinsCashPurchase(vendor, bundle);
  SuccessPurchaseModalService.onShow(bundle, bundleBonus);
}

function bankTextsOf(type: BankPage['type'], status: string): OutcomeTexts {
  const isPurchase = type === 'cashIn';
  if (status === BANK_PAID || status === BANK_VERIFIED) {
    return isPurchase
      ? { title: 'Congratulations!', message: 'Your payment was processed successfully.' }
      : redemptionBookedTexts();
  }
  const title = isPurchase ? 'Fail' : redemptionFailedTitle(status);
  if (status !== BANK_CANCELLED) return { title, message: INTERRUPTED };
  return { title, message: isPurchase ? `${NOT_PAID}.` : 'The verification process has been cancelled.' };
}

/** Reports the outcome in the card page's completion URL, and closes the payment screens. */
export function endCardPayment(url: string, choice: BundleChoice) {
  // The attribution reports know this vendor under the misspelt name.
  if (queryValueOf(url, 'status') === CARD_PAID) announcePurchase(choice, 'paysafe', 'payasafe');
  else AppUIShowModalDialogAction.dispatchShowErrorDialog('Fail', queryValueOf(url, 'status_desc') || NOT_PAID);
  returnHome();
}

/** The same for the bank page, which serves purchases and the registration of an account for a redemption. */
export function endBankTransfer(url: string, page: BankPage) {
  const status = queryValueOf(url, 'status');
  if (page.type === 'cashIn' && status === BANK_PAID) {
    announcePurchase(page, 'mazooma');
  } else {
    const { title, message } = bankTextsOf(page.type, status);
    showOutcome({ title, message: queryValueOf(url, 'status_desc') || message });
  }
  returnHome();
}
