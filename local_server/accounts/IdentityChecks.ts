import {
  IdentityVerificationStatus as Identity,
  UserAccountDetailsStatus as Details,
} from '@/common/codes/AppEnumerations';
import { IdentityVerificationMode as Mode } from '@/common/codes/verificationModes';

import { type Account, changeAccount, isVerified, sampleDetails } from './Account';
import { type Clock, SECOND } from '../Clock';

export const REVIEW_MILLIS = 5 * SECOND;

const COMPLETE = Details.CONST_30121_ACCOUNT_DETAILS_COMPLETED_READ_ONLY;

const levels: Partial<Record<Mode, Identity>> = {
  [Mode.CONST_1_IDENTITY_DOCUMENT]: Identity.CONST_7001_LEVEL_1,
  [Mode.CONST_2_VIP]: Identity.CONST_7002_LEVEL_2,
};

/** The identity and personal-details statuses, as the identity vendor and the operator change them. */
export class IdentityChecks {
  private readonly reviews = new Map<Account, { readonly end: number; readonly approve: () => void }>();

  constructor(private readonly clock: Clock) {
    clock.onTick(() => {
      for (const { end, approve } of this.reviews.values()) if (end <= clock.now) approve();
    });
  }

  /** Cancels a review that is in progress. */
  setIdentity(account: Account, identity: Identity) {
    this.reviews.delete(account);
    changeAccount(account, { identity });
  }

  /** Nobody typed the details that the vendor or the operator completes, so those are made up. */
  setDetailsStatus(account: Account, detailsStatus: Details) {
    const isMadeUp = detailsStatus === COMPLETE && !account.details.date_of_birth;
    const name = { firstName: account.firstName || 'Sam', lastName: account.lastName || 'Rivers' };
    changeAccount(account, { detailsStatus, ...(isMadeUp && { ...name, details: sampleDetails }) });
  }

  /** Puts the account under review for a few seconds, then grants what the mode checks. A level is never lowered. */
  pass(account: Account, mode: Mode) {
    const granted = levels[mode] ?? Identity.CONST_7000_LEVEL_0;
    const level = isVerified(account) && account.identity > granted ? account.identity : granted;
    this.setIdentity(account, Identity.CONST_7013_UNDER_REVIEW);
    this.reviews.set(account, {
      end: this.clock.now + REVIEW_MILLIS,
      approve: () => {
        this.setIdentity(account, level);
        if (mode === Mode.CONST_3_PERSONAL_DETAILS) this.setDetailsStatus(account, COMPLETE);
      },
    });
  }
}
