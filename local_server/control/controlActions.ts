import {
  IdentityVerificationStatus as Identity,
  UserAccountDetailsStatus as Details,
} from '@/common/codes/AppEnumerations';

import { action, anyAccount } from './Action';

export const identityStatuses = {
  'not verified': Identity.CONST_7000_LEVEL_0,
  'ID verified': Identity.CONST_7001_LEVEL_1,
  'VIP verified': Identity.CONST_7002_LEVEL_2,
  banned: Identity.CONST_7011_BANNED,
  rejected: Identity.CONST_7012_REJECTED_BY_PERSONA,
  'under review': Identity.CONST_7013_UNDER_REVIEW,
};

export const detailsStatuses = {
  complete: Details.CONST_30121_ACCOUNT_DETAILS_COMPLETED_READ_ONLY,
  'wanted in the app’s form': Details.CONST_30122_ACCOUNT_DETAILS_NOT_COMPLETED_USE_IN_APP_UI,
  'wanted on the vendor’s page': Details.CONST_30123_ACCOUNT_DETAILS_NOT_COMPLETED_USE_PERSONA_VERIFICATION_MODE_3,
  unset: Details.CONST_UNSET_ACCOUNT_DETAILS_COMPLETED_READ_ONLY,
};

/** What an operator can do. Each row is a form on the control page; a test calls its `run`. */
export const controlActions = {
  setIdentityStatus: action({
    label: 'Set the identity status',
    fields: { account: anyAccount, status: () => identityStatuses },
    run: ({ identityChecks }, { account, status }) => identityChecks.setIdentity(account, status),
  }),

  setDetailsStatus: action({
    label: 'Set the personal-details status',
    fields: { account: anyAccount, status: () => detailsStatuses },
    run: ({ identityChecks }, { account, status }) => identityChecks.setDetailsStatus(account, status),
  }),
};
