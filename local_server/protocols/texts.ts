import { type Route, text } from '../Route';

/** The browser has no text messages: it fetches the last one of a number, to show it as a phone would. */
export const textRoutes: readonly Route[] = [
  [
    'GET /texts/:phone',
    ({ path: { phone = '' } }, { codes }) => {
      const code = codes.lastOf(phone);
      return text(code ? `Your Quarn code is ${code}` : '');
    },
  ],
];
