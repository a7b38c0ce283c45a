import { PaymentVendor } from '@/common/codes/ServerEnumerations';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import type { BundleChoice } from '@/screens/shop/routes';
import { type BankSelection, isRegisterToken } from '@/screens/shop/shared/banks/bankSelection';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { AppUIShowModalDialogAction } from '@/store/actions/appUI';

/** Only opens an invoice: no money moves before the user pays on the vendor's page. */
async function initiate(vendor_code: PaymentVendor, payment_token: string, { bundle, bundleBonus }: BundleChoice) {
  const { response } = await PrivateCoreApi.safeBlockingInitiateBundlePurchase({
    vendor_code,
    bundle_code: bundleBonus.bundle_code,
    payment_token,
    price_in_cents: bundle.price_in_cents,
  });
  return response;
}

/** Leads from a chosen payment method to the vendor's page. */
export const PaymentMethodsUtils = {
  /** The next screen replaces the current one. */
  async handlePaymentMethod(vendor: PaymentVendor, choice: BundleChoice) {
    if (vendor === PaymentVendor.CODE_71_MAZOOMA_WEB) RootNavigation.replace('MazoomaBankAccountsScreen', choice);
    if (vendor !== PaymentVendor.CODE_81_PAYSAFE) return;

    const invoice = await initiate(vendor, '', choice);
    if (invoice?.v9_bundle_goods_2_initiated.bundle_code === choice.bundleBonus.bundle_code)
      RootNavigation.replace('PaysafeScreen', { ...choice, url: invoice.initiate_url });
  },

  /** Never throws. */
  async handleMazoomaFlowSubmit(account: BankSelection, choice: BundleChoice) {
    if (!account) {
      AppUIShowModalDialogAction.dispatchShowErrorDialog(
        'Bank account is required',
        "Please, select 'Register a new bank account' or an existing one to continue.",
      );
      return;
    }
    try {
      const token = isRegisterToken(account) ? '' : account.payment_token;
      const invoice = await initiate(PaymentVendor.CODE_71_MAZOOMA_WEB, token, choice);
      if (!invoice) return;
      const redirectUri = invoice.initiate_url;
      RootNavigation.navigate('MazoomaBankAccountScreen', { ...choice, type: 'cashIn', redirectUri });
      // Not awaited: a user who comes straight back must find the button working.
      void PrivateCoreApi.safeBackgroundRefreshUserProfile();
    } catch (error) {
      const source = 'PaymentMethodsUtils.handleMazoomaFlowSubmit';
      AppUIShowModalDialogAction.dispatchShowErrorDialogForException(error, source);
    }
  },
};
