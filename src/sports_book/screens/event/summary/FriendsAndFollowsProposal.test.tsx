/*
 * Renders one friend's proposal card from decoded wire data and checks the wording of its
 * submission day.
 */
import { screen } from '@testing-library/react-native';

import { ServerClock } from '@/common/time/ServerClock';
import { AdapterQSMEventStatsFriendsAndFollowsProposal } from '@/model/social/eventStats';
import { SAMPLE_MILLIS } from '@test/fixtures/sample';
import { wireFeedSelection, wireShortUser } from '@test/fixtures/social';
import { renderWithStore } from '@test/renderWithStore';

import { FriendsAndFollowsProposal } from './FriendsAndFollowsProposal';

test('the day of submission is a complete phrase', () => {
  // Clock and submission share one instant, so the result does not depend on the day of the run.
  // It is set first because the card formats its date while rendering.
  ServerClock.install_latest_known_server_utc_stamp_millis(SAMPLE_MILLIS);
  // The fields after the two spreads replace any of the same name from the fixtures.
  const wire = {
    ...wireShortUser({ player_level_icon: 'https://example.com/level.png' }),
    ...wireFeedSelection(),
    event_fkey: 'nba_17',
    proposal_type: 1,
    group_fkey: '',
    submission_stamp_millis_utc: SAMPLE_MILLIS,
  };
  renderWithStore(
    <FriendsAndFollowsProposal proposal={AdapterQSMEventStatsFriendsAndFollowsProposal.decode(wire, '')} />,
  );
  expect(screen.getByText('Submitted Today')).toBeTruthy();
});
