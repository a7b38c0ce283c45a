import { PickType } from '@/common/codes/AppEnumerations';

export const POPULAR_PARLAY_HEADER_HEIGHT = 70;
export const POPULAR_SGP_HEADER_HEIGHT = 45;
const POPULAR_PARLAY_PROPOSAL_HEIGHT = 55;
const POPULAR_SGP_PROPOSAL_HEIGHT = 40;

export const legHeightOf = (type: PickType) =>
  type === PickType.CONST_82_PARLAY ? POPULAR_PARLAY_PROPOSAL_HEIGHT : POPULAR_SGP_PROPOSAL_HEIGHT;

export const hasEventHeader = (type: PickType) => type === PickType.CONST_84_SAME_GAME_PARLAY_PLUS;

/** The size of a parlay's card, with a divider under its header and between its legs. */
export function parlayLayout(type: PickType, legCount: number) {
  const legsTop = POPULAR_PARLAY_HEADER_HEIGHT + (hasEventHeader(type) ? POPULAR_SGP_HEADER_HEIGHT : 0);
  const topOfLeg = (index: number) => legsTop + index * legHeightOf(type);
  const betweenLegs = Array.from({ length: legCount - 1 }, (_, index) => topOfLeg(index + 1) - 5.5);
  return { height: topOfLeg(legCount), dividersOffsets: [POPULAR_PARLAY_HEADER_HEIGHT - 5, ...betweenLegs] };
}
