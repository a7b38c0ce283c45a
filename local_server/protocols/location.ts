import { json, type Route, text } from '../Route';

/** One US state for each kind of restriction. */
export const restrictions = [
  { usa_state_code: 'WA', restriction_code: 15001, restriction_message: 'Quarn is not available in Washington.' },
  { usa_state_code: 'ID', restriction_code: 15002, restriction_message: 'Only Quarn Coins can be played in Idaho.' },
  { usa_state_code: 'NV', restriction_code: 15003, restriction_message: 'Quarn Cash is not offered in Nevada.' },
  { usa_state_code: 'OH', restriction_code: 15004, restriction_message: 'Quarn Cash is paused in Ohio for now.' },
];

/** The two services that the "internal" location vendor calls. */
export const locationRoutes: readonly Route[] = [
  ['GET /ip/region_code/', (_, { location }) => text(location.state)],
  [
    'GET /geocode/json',
    (_, { location }) =>
      json({
        status: 'OK',
        results: [{ address_components: [{ short_name: location.state, types: ['administrative_area_level_1'] }] }],
      }),
  ],
];
