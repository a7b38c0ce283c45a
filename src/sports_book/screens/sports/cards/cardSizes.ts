import { AppTheme } from '@/common/AppTheme';
import { AppUtils } from '@/store/AppUtils';
import { cardWidth } from '@/ui/layout/CardContainer';

const REGULAR = {
  nameSize: 14,
  crestScale: 1,
  cellGap: 10,
  gridPaddingRight: 15,
  scoreWidth: 30,
  hasLiveCrest: true,
} as const;
const NARROW = { ...REGULAR, nameSize: 13, crestScale: 0.75, cellGap: 5, gridPaddingRight: 8, scoreWidth: 26 } as const;
const NARROWEST = { ...NARROW, nameSize: 12, cellGap: 4, hasLiveCrest: false } as const;

/** The odds cells of a grid keep their width, so on a narrow phone the rest of the row makes room for the team's name. */
export const cardSizes = AppUtils.deviceWidth < 360 ? NARROWEST : AppTheme.isNarrow ? NARROW : REGULAR;

/** An offer's title and the picture beside it shrink with the card, so that they never meet. */
export const offerScale = Math.min(1, cardWidth / 360);
