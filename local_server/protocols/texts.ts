import { type Route, text } from '../Route';

/** A browser cannot receive SMS, so the web build fetches a number's last message and shows it as a phone would. */
export const textRoutes: readonly Route[] = [
  [
    'GET /texts/:phone',
    ({ path: { phone = '' } }, { codes }) => {
      const code = codes.lastOf(phone);
      return text(code ? `Your Quarn code is ${code}` : '');
    },
  ],
];
