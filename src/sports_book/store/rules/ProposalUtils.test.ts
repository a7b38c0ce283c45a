import { ServerClock } from '@/common/time/ServerClock';

import { ProposalUtils } from './ProposalUtils';

test.each([
  [2_000_000, false, false],
  [2_000_001, true, false],
  [3_000_000, false, false],
  [3_000_001, false, true],
])('subfeed %i: alternative props %s, showcase %s', (subfeed_code, isAltProps, isShowcase) => {
  expect(ProposalUtils.isMarketAltProps({ subfeed_code })).toBe(isAltProps);
  expect(ProposalUtils.isMarketShowcase({ subfeed_code })).toBe(isShowcase);
});

test.each([
  [135, 39_999, true, false],
  [135, 40_000, false, false],
  [132, 0, false, true],
  [122, 0, false, false],
])('a change of type %i, %i ms old: up %s, down %s', (change, age, isUp, isDown) => {
  ServerClock.install_latest_known_server_utc_stamp_millis(1_000_000);
  expect(ProposalUtils.isMarketUp(change, 1_000_000 - age)).toBe(isUp);
  expect(ProposalUtils.isMarketDown(change, 1_000_000 - age)).toBe(isDown);
});
