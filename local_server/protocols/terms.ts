/*
 * Shows the terms with a form, and records the acceptance when that form is posted. Neither route
 * reads a token: the key in the URL leads to the account, and the form's action carries the same
 * key on to the second route.
 */
import { changeAccount } from '../accounts/Account';
import type { Route } from '../Route';
import { expiredPage, webPage } from '../webPage';

const sections = {
  'Who may play': 'You are 18 or older, and you play from a state in which Quarn is offered.',
  'Coins and cash':
    'Quarn Coins are for fun and have no value. Quarn Cash that you have won can be redeemed for prizes.',
  'Fair play': 'One account for each person. Picks are settled by the official result.',
  'About this page': 'It stands in for the real terms on the local server, and binds nobody.',
};

/**
 * Built once at load. The texts go into the HTML as they are, so a `<` or `&` in them must be
 * written as an entity.
 */
const terms = Object.entries(sections)
  .map(([heading, text]) => `<section><h2>${heading}</h2><p>${text}</p></section>`)
  .join('\n');

/** The page for accepting the terms of use. The app waits for "u/tou_session_done" in the URL. */
export const termsRoutes: readonly Route[] = [
  [
    'GET /u/tou_session/:key',
    ({ path: { key } }, { pageSessions }) => {
      if (!pageSessions.ownerOf(key)) return expiredPage();
      const form = `<form method="post" action="/u/tou_session_done/${key}"><button>I Accept</button></form>`;
      return webPage('Before you play', terms + form);
    },
  ],
  [
    'POST /u/tou_session_done/:key',
    ({ path: { key } }, { pageSessions }) => {
      // The owner is looked up again, because this request can arrive without the first page.
      const account = pageSessions.ownerOf(key);
      if (!account) return expiredPage();
      changeAccount(account, { hasAcceptedTerms: true });
      return webPage('Thank you', '<p>You have accepted the terms.</p>');
    },
  ],
];
