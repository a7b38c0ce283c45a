/*
 * Plays the vendor's part when a player registers an account or a card for a payout. The link
 * carries the registration's key; a GET shows a form with three outcomes, and the POST closes the
 * registration and, for a success, completes it with a new token. The reply then forwards the
 * browser to the vendor's completion URL, which carries the status. Both handlers depend on the
 * registration's isOpen flag: an unknown or used key gets the expired page.
 */
import {
  FiservWebViewExistState as Fiserv,
  MazoomaWebViewExistState as Mazooma,
  WithdrawalMethod,
} from '@/common/codes/AppEnumerations';
import type { WirePaymentToken } from '@test/fixtures/wallet';

import type { Registration } from './Redemptions';
import { orRefusal, Refusal } from '../Refusal';
import type { Request, Route } from '../Route';
import { BANK_VERIFIED } from '../shop/paymentPages';
import { bankAccount, debitCard, payoutAccount } from '../shop/paymentTokens';
import { expiredPage, webPage } from '../webPage';
import type { World } from '../World';

const PAGE = '/u/registration';
const FISERV_DONE = '/u/fiserv/opiv_probe';

/**
 * Each label is the button's text, the posted outcome and the key of the statuses and
 * descriptions.
 */
const buttons = ['Register', 'Cancel', 'Fail'] as const;
type Button = (typeof buttons)[number];

interface Vendor {
  /** Where the page's form is posted. */
  readonly formPath: string;
  readonly statuses: Record<Button, number>;
  readonly completionUrl: (status: number, description: string) => string;
  readonly newToken: (id: number, pageType: string | null) => WirePaymentToken;
}

const mazooma: Vendor = {
  formPath: PAGE,
  statuses: {
    Register: Mazooma.CODE_31731_VERIFIED_AND_ACTIVE,
    Cancel: Mazooma.CODE_31719_VERIFICATION_CANCELED,
    Fail: 31_703,
  },
  // The shorthand property makes the variable's name the query parameter, so renaming status_desc
  // would change the URL. Cancel ends in "status=31719&status_desc=Cancelled+by+user".
  completionUrl: (status, status_desc) => `${BANK_VERIFIED}?status=${status}&${new URLSearchParams({ status_desc })}`,
  newToken: (id) => bankAccount(id),
};

const fiserv: Vendor = {
  // The page passes through its completion path before it has a status.
  formPath: FISERV_DONE,
  statuses: {
    Register: Fiserv.CODE_33733_VERIFIED_AND_ACTIVE,
    Cancel: Fiserv.CODE_33719_VERIFICATION_CANCELED,
    Fail: Fiserv.CODE_33703_VENDOR_API_CREATE_CALL_ERROR,
  },
  completionUrl: (status, status_description) =>
    `${FISERV_DONE}?status_code=${status}&${new URLSearchParams({ status_description })}`,
  // Anything but 'ach', including a missing or empty page type, registers a debit card.
  newToken: (id, pageType) => (pageType === 'ach' ? payoutAccount(id) : debitCard(id)),
};

const descriptions: Record<Button, string> = {
  Register: '',
  Cancel: 'Cancelled by user',
  Fail: 'The account could not be verified.',
};

export const registrationPageOf = ({ key }: Registration, origin: string) => `${origin}${PAGE}/${key}`;

const openRegistrationOf = ({ path }: Request, { redemptions }: World) =>
  redemptions.registrations.find(({ key, isOpen }) => key === path.key && isOpen);

/**
 * The order must hold the paying method: with the registration code 7321 it would be taken for
 * Fiserv.
 */
const vendorOf = ({ order }: Registration) =>
  order.payment_method === WithdrawalMethod.CONST_7306_PAYMENT_TOKEN ? mazooma : fiserv;

function registrationPage(request: Request, world: World) {
  const registration = openRegistrationOf(request, world);
  if (!registration) return expiredPage();
  // The form's POST has its own URL, so the page type is copied there or it would be lost before
  // the token is made.
  const query = new URLSearchParams({ page_type: request.url.searchParams.get('page_type') ?? '' });
  const amount = (registration.order.amount_in_cents / 100).toFixed(2);
  return webPage(
    'Payout registration',
    `<p>The vendor would ask where to send $${amount} here. On the local server, you choose how the registration ends.</p>
    <form method="post" action="${vendorOf(registration).formPath}/${registration.key}?${query}">
    ${buttons.map((label) => `<button name="outcome" value="${label}">${label}</button>`).join('')}</form>`,
  );
}

/** The completion URL is chosen after the booking, so that it never reports a success that was refused. */
function endRegistration(request: Request, world: World) {
  const registration = openRegistrationOf(request, world);
  const button = buttons.find((label) => label === new URLSearchParams(request.body).get('outcome'));
  if (!registration || !button) return expiredPage();
  // Set only after both checks, so an unknown outcome leaves the registration open. It stays
  // closed even if the booking is refused.
  registration.isOpen = false;

  const { statuses, completionUrl, newToken } = vendorOf(registration);
  const pageType = request.url.searchParams.get('page_type');
  // False for Cancel and Fail, which therefore create no token and book nothing.
  const result =
    button === 'Register' &&
    orRefusal(() => world.redemptions.completeRegistration(registration, newToken(world.newId(), pageType)));
  const url =
    result instanceof Refusal
      ? completionUrl(statuses.Fail, result.message)
      : completionUrl(statuses[button], descriptions[button]);
  // The URL stands in an HTML attribute, so its ampersands are escaped. The refresh arrives as a
  // GET, which completionPage answers.
  return webPage('One moment', `<meta http-equiv="refresh" content="0;url=${url.replaceAll('&', '&amp;')}">`);
}

const completionPage = () => webPage('Finished', '<p>You can return to the app.</p>');

/** Stand-ins for the pages on which the payout vendors register an account or a card. The first outcome is final. */
export const registrationRoutes: readonly Route[] = [
  [`GET ${PAGE}/:key`, registrationPage],
  [`POST ${PAGE}/:key`, endRegistration],
  [`POST ${FISERV_DONE}/:key`, endRegistration],
  [`GET ${BANK_VERIFIED}`, completionPage],
  [`GET ${FISERV_DONE}`, completionPage],
];
