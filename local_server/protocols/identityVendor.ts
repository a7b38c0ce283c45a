/*
 * Plays the page of an identity vendor and lets the person at the browser choose the result. The
 * first route shows a form for the requested kind of check, and the second applies the chosen
 * outcome to the account. The session key in both paths leads to the account, so no token is
 * needed.
 */
import { IdentityVerificationStatus as Identity } from '@/common/codes/AppEnumerations';
import { IdentityVerificationMode as Mode } from '@/common/codes/verificationModes';

import type { Account } from '../accounts/Account';
import type { IdentityChecks } from '../accounts/IdentityChecks';
import type { Route } from '../Route';
import { expiredPage, webPage } from '../webPage';

/**
 * Also decides which modes exist: the routes take the mode from the path as text and look it up
 * here.
 */
const checks: Readonly<Record<string, readonly [title: string, request: string]>> = {
  [Mode.CONST_1_IDENTITY_DOCUMENT]: ['ID check', 'a photo of your ID and one of your face'],
  [Mode.CONST_2_VIP]: ['VIP check', 'your address and your SSN'],
  [Mode.CONST_3_PERSONAL_DETAILS]: ['Personal details', 'your name, date of birth and address'],
};

/** Keyed by the text of the button. */
const outcomes: Readonly<Record<string, (vendor: IdentityChecks, account: Account, mode: Mode) => void>> = {
  // Passing depends on the kind of check. The other two outcomes set the same status whatever the
  // mode.
  Pass: (vendor, account, mode) => vendor.pass(account, mode),
  'Stay under review': (vendor, account) => vendor.setIdentity(account, Identity.CONST_7013_UNDER_REVIEW),
  'Be rejected': (vendor, account) => vendor.setIdentity(account, Identity.CONST_7012_REJECTED_BY_PERSONA),
};

const buttons = Object.keys(outcomes)
  .map((outcome) => `<button name="outcome" value="${outcome}">${outcome}</button>`)
  .join('');

/** A stand-in for the identity vendor's page. The app waits for "/u/persona_verification_done" in the URL. */
export const identityVendorRoutes: readonly Route[] = [
  [
    'GET /u/identity_check/:mode/:key',
    ({ path: { mode = '', key } }, { pageSessions }) => {
      const check = checks[mode];
      if (!check || !pageSessions.ownerOf(key)) return expiredPage();
      const [title, request] = check;
      // The form posts to the URL that the app waits for, so a click on a button both ends the
      // check and gives the app its signal.
      return webPage(
        title,
        `<p>The identity vendor would ask for ${request} here. On the local server, you choose how the check ends.</p>
        <form method="post" action="/u/persona_verification_done/${mode}/${key}">${buttons}</form>`,
      );
    },
  ],
  [
    'POST /u/persona_verification_done/:mode/:key',
    ({ path: { mode = '', key }, body }, { pageSessions, identityChecks }) => {
      const account = pageSessions.ownerOf(key);
      const finish = outcomes[new URLSearchParams(body).get('outcome') ?? ''];
      // Tested before anything changes: an ownerless key, an outcome that is no button text or an
      // unknown mode leaves the account as it was.
      if (!account || !finish || !checks[mode]) return expiredPage();
      finish(identityChecks, account, Number(mode));
      return webPage('Thank you', '<p>Your check has been submitted.</p>');
    },
  ],
];
