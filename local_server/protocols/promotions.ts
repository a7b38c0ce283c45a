import type { Route } from '../Route';
import { webPage } from '../webPage';

/** The pages that the banners and the survey box link to. */
export const promotionRoutes: readonly Route[] = [
  [
    'GET /boosts',
    () => webPage('Daily Boosts', '<p>Bigger odds on a few games, until they start. You find them under Offers.</p>'),
  ],
  [
    'GET /free_cash',
    () => webPage('Free Quarn Cash', '<p>Claim it daily in the Shop, or send in a request by mail.</p>'),
  ],
  ['GET /survey', () => webPage('How are we doing?', '<p>A real server would ask its questions here.</p>')],
];
