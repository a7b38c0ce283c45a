import { Constants } from '@/common/config/Constants';
import { texts_QuarnApp } from '@/common/errors/texts_QuarnApp';
import { SportsBookCommonBIF } from '@/server/api/SportsBookCommonBIF';
import { AppUIShowModalDialogAction } from '@/store/actions/appUI';
import { AppStore } from '@/store/AppStore';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';

const REQUEST =
  '(In-app request): Please delete my Quarn Account. I acknowledge that I will not be able to create another Quarn account in the future.';
const RECEIVED =
  "We're sorry to see you go! Your request has been received. Your account will be deleted within 48 hours. A confirmation will be sent to you by email if we have an email address on file for your account.";

/** The app deletes nothing: it mails the request to support, and the user stays signed in. */
export async function requestAccountDeletion() {
  try {
    const { is_error } = await SportsBookCommonBIF.blockingSendPersonalizedEmailFeedback({
      subject: texts_QuarnApp.SCREEN_CONTACT_US__EMAIL_SUBJECT__8,
      email: CoreSelectors.Attributes.emailValue(AppStore.staticGetState()) || Constants.deleteAccountCustomerEmail,
      body: REQUEST,
    });
    if (!is_error) AppUIShowModalDialogAction.dispatchShowInfoDialog('', RECEIVED);
  } catch (error) {
    AppUIShowModalDialogAction.dispatchShowErrorDialogForException(error, 'DeleteAccountModal.handleConfirm');
  }
}
