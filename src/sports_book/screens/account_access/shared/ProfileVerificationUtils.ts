import {
  IdentityVerificationStatus as Identity,
  UnfinishedOrderStateCategory,
  UserAccountDetailsStatus as Details,
} from '@/common/codes/AppEnumerations';
import { IdentityVerificationMode, PhoneVerificationMode } from '@/common/codes/verificationModes';
import { DevConstants } from '@/common/config/DevConstants';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import type { Data__Slide_GiftCardBrand } from '@/model/wallet/AdapterSlideGiftCardBrand';
import { resumeSignIn } from '@/screens/account_access/resumeSignIn';
import { AppsflyerWrapper } from '@/server/analytics/AppsflyerWrapper';
import { MixPanelGeneral } from '@/server/analytics/MixPanelGeneral';
import { SportsBookBIF } from '@/server/api/SportsBookBIF';
import { SignInResult } from '@/server/session/SignInResult';
import { AppUIShowModalDialogAction } from '@/store/actions/appUI';
import { AppStore } from '@/store/AppStore';
import type { AppState } from '@/store/rootReducer';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

export enum VerificationVerdict {
  CONST_0_PENDING = 0,
  CONST_1_NOT_VERIFIED = 1,
  CONST_2_VERIFIED = 2,
}

const { CONST_0_ANY_LEVEL, CONST_1_IDENTITY_DOCUMENT, CONST_2_VIP, CONST_3_PERSONAL_DETAILS } =
  IdentityVerificationMode;

const PENDING: readonly Identity[] = [
  Identity.CONST_7013_UNDER_REVIEW,
  Identity.CONST_7011_BANNED,
  Identity.CONST_7012_REJECTED_BY_PERSONA,
];

const select = <Value>(selector: (state: AppState) => Value) => selector(AppStore.staticGetState());

/** Requests the identity vendor's page. On failure it shows the error and returns null. */
async function startCheck(verificationMode: IdentityVerificationMode, isPageNeeded: () => boolean) {
  const answer = await SportsBookBIF.blocking_initiate_persona_verify({ verification_mode: verificationMode });
  if (answer.is_error) return null;
  const verificationUrl = answer.resultObject.verification_url;
  if (verificationUrl || !isPageNeeded()) return { verificationUrl, verificationMode };
  AppUIShowModalDialogAction.dispatchShowErrorDialogForException(new Error('no verification_url'), 'startCheck');
  return null;
}

/** Reports how far a profile is verified, and opens the screen for the next verification step. */
export class ProfileVerificationUtils {
  static readonly isPersonalDetailsVerified = (status: Details) =>
    status === Details.CONST_30121_ACCOUNT_DETAILS_COMPLETED_READ_ONLY;
  static readonly isPersonalDetailsRequireLegacyValidation = (status: Details) =>
    status === Details.CONST_30122_ACCOUNT_DETAILS_NOT_COMPLETED_USE_IN_APP_UI;
  static readonly isPersonalDetailsRequireCoreValidation = (status: Details) =>
    status === Details.CONST_30123_ACCOUNT_DETAILS_NOT_COMPLETED_USE_PERSONA_VERIFICATION_MODE_3;

  static readonly checkIsProfileAttributeVerified = (state: number) => state > 0;
  /** A code or a link has been sent. */
  static readonly checkIsProfileAttributeClaimed = (state: number) => state === 0;
  static readonly checkIsProfileAttributeUnverified = (state: number) => state === -1;

  static readonly checkIsIdentityVerifiedLevel1 = (status: Identity) => status === Identity.CONST_7001_LEVEL_1;
  static readonly checkIsIdentityVerifiedLevel2 = (status: Identity) => status === Identity.CONST_7002_LEVEL_2;
  static readonly checkIsIdentityVerified = (status: Identity) =>
    this.checkIsIdentityVerifiedLevel1(status) || this.checkIsIdentityVerifiedLevel2(status);
  static readonly checkIsIdentityVerificationPending = (status: Identity) => PENDING.includes(status);

  static readonly getIsProfileVerified = (emailState: number, phoneState: number, identity: Identity) =>
    DevConstants.isVerifyIdentityDisabled ||
    ([emailState, phoneState].every(this.checkIsProfileAttributeVerified) && this.checkIsIdentityVerified(identity));

  static readonly getIdentityVerificationStatusByMode = (
    mode: IdentityVerificationMode,
    details: Details,
    identity: Identity,
  ) => {
    switch (mode) {
      // The second level includes the document.
      case CONST_0_ANY_LEVEL:
      case CONST_1_IDENTITY_DOCUMENT:
        return this.checkIsIdentityVerified(identity);
      case CONST_2_VIP:
        return this.checkIsIdentityVerifiedLevel2(identity);
      case CONST_3_PERSONAL_DETAILS:
        return this.isPersonalDetailsVerified(details);
      default:
        return false;
    }
  };

  /** Opens the pending-verification page if the user's identity is under review or was rejected. */
  static readonly forceUserOnPendingVerification = () => {
    const identity = select(SportsBookSelectors.getIdentityVerificationStatus);
    if (this.checkIsIdentityVerificationPending(identity)) {
      RootNavigation.navigate('VerifyIdentityPendingScreen', { verificationMode: CONST_0_ANY_LEVEL });
      return VerificationVerdict.CONST_0_PENDING;
    }
    const { emailState, phoneState } = CoreSelectors.Attributes;
    return this.getIsProfileVerified(select(emailState), select(phoneState), identity)
      ? VerificationVerdict.CONST_2_VERIFIED
      : VerificationVerdict.CONST_1_NOT_VERIFIED;
  };

  /** The check before prize redemption. Opens `target` if the user still has something to verify. */
  static readonly handleVerificationPress = (
    target: 'VerifyIdentityHomeScreen' | 'VerifyIdentityStatusScreen',
    skipPopToTop = false,
  ) => {
    const verdict = this.forceUserOnPendingVerification();
    if (verdict === VerificationVerdict.CONST_1_NOT_VERIFIED) RootNavigation.navigate(target, { type: 'withdrawal' });
    if (verdict !== VerificationVerdict.CONST_2_VERIFIED) return;
    if (!skipPopToTop) RootNavigation.popToTop();
    const isAvailable = select(CoreSelectors.Withdrawal.isWithdrawalAvailable);
    RootNavigation.navigate(isAvailable ? 'MakeWithdrawScreen' : 'UnavailableWithdrawScreen');
  };

  /** Leaves a success page: returns to the settings if the user came from there, otherwise goes on to redemption. */
  static readonly handleSuccessVerificationSubmit = () => {
    const cameFromSettings = RootNavigation.getRootState()?.routes.some(({ name }) => name === 'SettingsScreen');
    if (cameFromSettings) RootNavigation.navigate('SettingsScreen');
    else this.handleVerificationPress('VerifyIdentityStatusScreen');
  };

  /** Safe to retry after a failure, because it does not need the SMS code. */
  static readonly handlePhoneNumberSuccessVerificationSubmit = async (mode: PhoneVerificationMode, userId = -1) => {
    if (mode === PhoneVerificationMode.CONST_0_VERIFY_SIGNED_IN_USER) return this.handleSuccessVerificationSubmit();
    const result = await resumeSignIn();
    if (result === SignInResult.CONST_321_SIGNED_IN && mode === PhoneVerificationMode.CONST_1_REQUIRED_AFTER_SIGN_UP) {
      MixPanelGeneral.trackSignUp(userId);
      AppsflyerWrapper.trackSignUp(userId);
    }
  };

  /** `type` says what the details are needed for, e.g. "placePick". */
  static readonly handlePersonalDetailsVerificationInit = (type: string) =>
    RootNavigation.navigate('VerifyIdentityHomeScreen', { type });

  static readonly handlePersonalDetailsVerification = async () => {
    // The app's own form and the success page do not need the vendor.
    const page = await startCheck(CONST_3_PERSONAL_DETAILS, () =>
      this.isPersonalDetailsRequireCoreValidation(select(SportsBookSelectors.getPersonalDetailsVerificationStatus)),
    );
    if (page) RootNavigation.navigate('VerifyPersonalDetailsScreen', page);
  };

  static readonly handleIdentityVerificationInit = async (mode: IdentityVerificationMode) => {
    const page = await startCheck(mode, () => true);
    if (page) RootNavigation.navigate('VerifyIdScreen', page);
  };

  static readonly handleSlideStorePress = (store: Data__Slide_GiftCardBrand) => {
    MixPanelGeneral.trackOffersBrandsPress(store.b_name);
    if (!select(AppSelectors.isAuthenticated)) {
      RootNavigation.navigate('VerifyPhoneNumberScreen', { mode: PhoneVerificationMode.CONST_2_SIGN_IN });
    } else if (!this.checkIsIdentityVerified(select(SportsBookSelectors.getIdentityVerificationStatus))) {
      RootNavigation.navigate('VerifyIdHomeScreen');
    } else if (select(SportsBookSelectors.getIsPurchaseProcessing)) {
      const stateCategory = UnfinishedOrderStateCategory.CODE_30301_IN_PROGRESS;
      RootNavigation.navigate('OffersPurchaseStateScreen', { state: 'in-progress', stateCategory, orderId: -1 });
    } else {
      // A card with a one-cent increment is available in any amount.
      const isAnyAmount = store.cvc_increment === 1;
      RootNavigation.navigate(isAnyAmount ? 'OffersPurchaseScreen' : 'OffersAvailableGiftCardsScreen', { store });
    }
  };
}
