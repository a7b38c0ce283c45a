import { PickType } from '@/common/codes/AppEnumerations';

import { parlayLayout } from './parlayLayout';

test.each([
  [PickType.CONST_82_PARLAY, 3, 235, [65, 119.5, 174.5]],
  [PickType.CONST_84_SAME_GAME_PARLAY_PLUS, 2, 195, [65, 149.5]],
  [PickType.CONST_83_SGP_LEGACY, 0, 70, [65]],
])('the card of type %i with %i legs', (type, legCount, height, dividersOffsets) => {
  expect(parlayLayout(type, legCount)).toEqual({ height, dividersOffsets });
});
