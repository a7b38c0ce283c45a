/*
 * Handlers for three operations, keyed by the code in the request: 32 claims an email address, 38
 * hands out the link to the identity check, and 42 stores personal details. Refusals are thrown
 * before anything is changed, and results go into the account or into the reply's `data`.
 */
import { UpdatePersonalDataMode, UserAccountDetailsStatus as Details } from '@/common/codes/AppEnumerations';
import { IdentityVerificationMode } from '@/common/codes/verificationModes';
import type {
  DataReq__SB_Claim_Primary_Email_Address,
  DataReq__SB_Initiate_Persona_Verification,
  DataReq__SB_Update_Personal_Data,
} from '@/model/protocol/requestData';

import type { SignedCall } from './operations';
import { changeAccount } from '../accounts/Account';
import { MINUTE } from '../Clock';
import { Refusal, RefusalCode } from '../Refusal';

const COMPLETE = Details.CONST_30121_ACCOUNT_DETAILS_COMPLETED_READ_ONLY;

export const verificationOperations = {
  32(
    operation: { primary_email_address_data: DataReq__SB_Claim_Primary_Email_Address },
    { world, account }: SignedCall,
  ) {
    const email = operation.primary_email_address_data.email_address;
    // A claim exactly one minute after the last one is allowed.
    if (world.clock.now < account.nextEmailClaim)
      throw new Refusal(RefusalCode.tooSoon, 'A link was just sent. Please wait before you ask for another.');
    world.accounts.checkEmail(email, account);
    // The new address must be on the account before the mail goes out, because `send` is given
    // only the account.
    changeAccount(account, { email, isEmailVerified: false, nextEmailClaim: world.clock.now + MINUTE });
    world.mailbox.send(account, 'verify_email');
  },

  38(
    operation: { initiate_verification_data: DataReq__SB_Initiate_Persona_Verification },
    { world, account, data }: SignedCall,
  ) {
    const mode = operation.initiate_verification_data.verification_mode;
    // Mode 3 needs the vendor's page only while the details status is 30123. With another status
    // the URL is empty and no page session is opened.
    const needsVendor =
      mode !== IdentityVerificationMode.CONST_3_PERSONAL_DETAILS ||
      account.detailsStatus === Details.CONST_30123_ACCOUNT_DETAILS_NOT_COMPLETED_USE_PERSONA_VERIFICATION_MODE_3;
    data.initiated_persona_verification_response = {
      verification_url: needsVendor
        ? `${world.origin}/u/identity_check/${mode}/${world.pageSessions.open(account)}`
        : '',
    };
  },

  42({ personal_data: { mode, info } }: { personal_data: DataReq__SB_Update_Personal_Data }, { account }: SignedCall) {
    if (mode !== UpdatePersonalDataMode.CONST_1072_UPDATE_ACCOUNT_DETAILS || !info)
      throw new Refusal(RefusalCode.notServed, `The local server does not update personal data in mode ${mode}.`);
    if (account.detailsStatus === COMPLETE)
      throw new Refusal(RefusalCode.badDetails, 'Your details are complete and cannot be changed.');
    // The date must have the form 1990-01-31, and the state more than two characters: "TX" is
    // refused, "Texas" passes.
    if (!/^\d{4}-\d\d-\d\d$/.test(info.date_of_birth) || info.country_state.length <= 2)
      throw new Refusal(RefusalCode.badDetails, 'Please choose your date of birth and your state again.');
    // The names are fields of the account itself, and the rest is kept as `details`. Setting
    // `COMPLETE` here makes the check above refuse any later save.
    const { first_name: firstName, last_name: lastName, ...details } = info;
    changeAccount(account, { firstName, lastName, details, detailsStatus: COMPLETE });
  },
};
