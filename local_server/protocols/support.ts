/*
 * Holds the subjects of the contact form and serves two requests of signed-in members. Both go
 * through `statusRequest`, so a handler only has to return for success or throw a `Refusal` for
 * failure; its return value never reaches the app.
 */
import type { ContactUsSubjectLine } from '@/model/account/AdaptersQCMGetContactUsSubjectLineResponse';

import { forMembers, okStatus, packedRefusal } from './statusReplies';
import { type Account, changeAccount } from '../accounts/Account';
import { orRefusal, Refusal, RefusalCode } from '../Refusal';
import { json, type Route } from '../Route';
import type { World } from '../World';

/**
 * `as const` keeps `type` a literal instead of a plain string, which lets the lines match
 * `ContactUsSubjectLine`.
 */
const option = (name: string) => ({ type: 'option', name }) as const;
const pickId = (name: string) => ({ type: 'pickId', name }) as const;
/**
 * A select may hold further selects, as in Picks, Settlement, Wrong result.
 */
const select = (name: string, ...subject_lines: ContactUsSubjectLine[]) =>
  ({ type: 'select', name, subject_lines }) as const;

/** The subjects of the Contact Us form. */
export const subjectLines: readonly ContactUsSubjectLine[] = [
  select('Account and profile', option('Signing in'), option('Verification'), option('Changing my details')),
  select(
    'Picks',
    select('Settlement', pickId('Wrong result'), pickId('Not settled yet'), option('How picks are settled')),
    pickId('Wrong odds'),
    option('Limits'),
  ),
  select('Purchases', option('Coins did not arrive'), option('Payment was declined')),
  option('Prize redemption'),
  option('Promotions and bonuses'),
  option('Technical problem'),
  option('Something else'),
];

/** A member's request with a JSON body and a bare status as its reply. `handle` may throw a `Refusal`. */
const statusRequest = <Body>(handle: (body: Body, account: Account, world: World) => void) =>
  forMembers((request, world, account) => {
    // Parsing happens inside the callback, so a request that already has a refusal is answered
    // without reading its body.
    const outcome = request.refusal ?? orRefusal(() => handle(JSON.parse(request.body), account, world));
    return outcome instanceof Refusal ? packedRefusal(outcome) : json(okStatus(world));
  });

/**
 * Both checks come before the change, so a refused request leaves the old password in force. The
 * two refusals share a code and differ only in their message.
 */
function changePassword(body: Record<'old_password' | 'new_password' | 're_password', string>, account: Account) {
  if (body.old_password !== account.password) {
    throw new Refusal(RefusalCode.badPassword, 'Your current password is not correct.');
  }
  if (body.new_password !== body.re_password) throw new Refusal(RefusalCode.badPassword, 'The passwords differ.');
  changeAccount(account, { password: body.new_password });
}

/** The password change, and messages to support. A request to delete the account is only such a message. */
export const supportRoutes: readonly Route[] = [
  ['PUT /api/v1/users/new-password/', statusRequest(changePassword)],
  [
    'POST /api/v1/users/email-feedback/',
    statusRequest(({ email, subject, body }: Record<'email' | 'subject' | 'body', string>, _, { mailbox }) =>
      mailbox.sendToSupport({ from: email, subject, body }),
    ),
  ],
];
