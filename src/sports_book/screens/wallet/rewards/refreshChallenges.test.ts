import { connectApp, finish } from '@test/connectApp';
import { sportsBook } from '@test/fixtures/store';

import { refreshChallenges } from './refreshChallenges';

test('a late reply does not replace a newer one', async () => {
  const { server } = await connectApp();
  server.faults.add({ kind: 'delayedReply', on: 'report_server_period', millis: 3000 });
  const late = refreshChallenges();
  await finish(refreshChallenges());
  const newer = sportsBook().today_challenges_report;
  expect(newer.data).not.toEqual([]);
  await finish(late);
  expect(sportsBook().today_challenges_report).toBe(newer);
});
