/*
 * Builds one GET route for each entry of a table of paths and titles. Every route answers with the
 * same placeholder text under its own title, so a new entry is all that a new page needs.
 */
import type { Route } from '../Route';
import { webPage } from '../webPage';

const titles = {
  'terms-of-use': 'Terms of Use',
  'sweepstakes-rules': 'Sweepstakes Rules',
  'privacy-policy': 'Privacy Policy',
  'sport-prediction-rules': 'Sports Prediction Rules',
  help: 'Help Center',
  shop: 'The web shop',
  casino: 'The casino',
  instagram: 'Quarn on Instagram',
  twitter: 'Quarn on Twitter',
  store: 'Quarn in the app store',
  channel: 'A player’s video channel',
};

/** The public pages that the app only links to. */
export const siteRoutes = Object.entries(titles).map(([path, title]): Route => [
  `GET /site/${path}`,
  () => webPage(title, '<p>A release links to the real page here.</p>'),
]);
