import type { Route } from '../Route';
import { webPage } from '../webPage';

/** The pages that the feed's banner and survey box link to. */
export const promotionRoutes: readonly Route[] = [
  [
    'GET /boosts',
    () => webPage('Daily Boosts', '<p>Bigger odds on a few games, until they start. You find them under Offers.</p>'),
  ],
  ['GET /survey', () => webPage('How are we doing?', '<p>A real server would ask its questions here.</p>')],
];
