/*
 * Handles forgotten passwords and the links in mails. A reset request mails a key, the page under
 * that key shows a form, and posting the form changes the password and closes the key. The
 * verification link needs one visit. In each page the mailbox finds the account by the kind of
 * mail and the key, and a key without an owner leads to the expired page.
 */
import { okStatus, packedRefusal } from './statusReplies';
import { changeAccount } from '../accounts/Account';
import { json, type Route } from '../Route';
import { expiredPage, webPage } from '../webPage';

const MIN_PASSWORD_LENGTH = 8;

/**
 * The form has no action, so it posts back to the URL it was shown under, which contains the key.
 * That also holds for the copy sent with status 400.
 */
const passwordForm = (status?: number) =>
  webPage(
    'Choose a new password',
    `<p>It needs at least ${MIN_PASSWORD_LENGTH} characters.</p>
    <form method="post">
      <input type="password" name="password" aria-label="New password" required minlength="${MIN_PASSWORD_LENGTH}">
      <button>Save</button>
    </form>`,
    status,
  );

/** The password-reset request, and the pages that mails link to. */
export const emailRoutes: readonly Route[] = [
  [
    'POST /api/v1/users/forgot-password/',
    ({ body, refusal }, world) => {
      if (refusal) return packedRefusal(refusal);
      // An unknown address gets the same reply, so that nobody can find out who has an account.
      const account = world.accounts.find('email', JSON.parse(body).email);
      if (account) world.mailbox.send(account, 'reset_password');
      return json(okStatus(world));
    },
  ],
  [
    'GET /u/reset_password/:key',
    ({ path: { key } }, { mailbox }) => (mailbox.ownerOf('reset_password', key) ? passwordForm() : expiredPage()),
  ],
  [
    'POST /u/reset_password/:key',
    ({ path: { key }, body }, { mailbox }) => {
      const account = mailbox.ownerOf('reset_password', key);
      if (!account) return expiredPage();
      // The app trims the password that it signs in with.
      const password = new URLSearchParams(body).get('password')?.trim() ?? '';
      // The trimmed length counts: seven letters and a blank pass the browser's minlength but are
      // 7 here. The key stays open for another try.
      if (password.length < MIN_PASSWORD_LENGTH) return passwordForm(400);
      // Closed once the password is accepted, so the link cannot change it again.
      mailbox.close(key);
      changeAccount(account, { password });
      return webPage('Your password is changed', '<p>Return to the app and sign in with it.</p>');
    },
  ],
  [
    'GET /u/verify_email/:key',
    ({ path: { key } }, { mailbox }) => {
      const account = mailbox.ownerOf('verify_email', key);
      if (!account) return expiredPage();
      changeAccount(account, { isEmailVerified: true });
      return webPage('Your e-mail address is verified', '<p>You can return to the app.</p>');
    },
  ],
];
