import { Adapter__SB_Public_Challenges_Report } from '@/model/picks/Adapter__SB_Public_Challenges_Report';
import { wireChallenge, wireChallengesReport } from '@test/fixtures/challenges';

import { ChallengesUtils } from './ChallengesUtils';

const decode = (wire = wireChallengesReport()) => Adapter__SB_Public_Challenges_Report.decode(wire, 'report').data;

test('challenges are ordered by position, and equal positions keep the order of the report', () => {
  const data = [2, 1, 2, 0].map((position, id) => wireChallenge({ id, position }));
  const sorted = ChallengesUtils.sortChallengesData(decode(wireChallengesReport({ data })));
  expect(sorted.map(({ id }) => id)).toEqual([3, 1, 0, 2]);
});

test('only a challenge on a game has a subtitle, even if its channel is unknown', () => {
  const subtitles = decode().map((challenge) => ChallengesUtils.getChallengeSubtitle(challenge, []));
  expect(subtitles).toEqual(['', '', 'Away vs Home ([unknown channel])']);
});
