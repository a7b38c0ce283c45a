import { AppTheme, type ThemeColor } from '@/common/AppTheme';
import { type CurrencyMode, PickSelectionState, PickType, UIConstants } from '@/common/codes/AppEnumerations';
import { StakeCategory } from '@/common/codes/SocialEnumerations';
import { DateFormatters } from '@/common/time/DateFormatters';
import { getPickCoefficient } from '@/store/rules/getPickCoefficient';
import { currencyColors } from '@/ui/currency/currencyColors';
import type { IconName } from '@/ui/icons/IconName';
import { type ImageIcon, ImageIcons } from '@/ui/icons/ImageIcons';

import { CARD_SELECTION_HEIGHT, PARLAY_SELECTION_HEIGHT, SGP_SELECTION_HEIGHT } from './pickSelectionStyles';

const states: Partial<Record<number, { readonly label: string; readonly iconName: IconName }>> = {
  [PickSelectionState.CONST_501_PENDING]: { label: 'Active', iconName: 'pending' },
  [PickSelectionState.CONST_511_SETTLED_AS_WIN]: { label: 'WIN', iconName: 'filled-checkmark' },
  [PickSelectionState.CONST_512_SETTLED_AS_LOSS]: { label: 'Loss', iconName: 'filled-cross' },
  [PickSelectionState.CONST_513_SETTLED_AS_PUSH]: { label: 'Push', iconName: 'push' },
  [PickSelectionState.CONST_514_SETTLED_AS_NO_ACTION]: { label: 'No Action', iconName: 'no-action' },
};

const selectionHeights: Partial<Record<number, number>> = {
  [PickType.CONST_82_PARLAY]: PARLAY_SELECTION_HEIGHT,
  [PickType.CONST_84_SAME_GAME_PARLAY_PLUS]: SGP_SELECTION_HEIGHT,
};

/** A mode that the app does not know counts as coins. */
const accentOf = (mode: number) => currencyColors[UIConstants.isModeCash(mode) ? 331 : 333].accent;

const isWon = (state: number) => state === PickSelectionState.CONST_511_SETTLED_AS_WIN;
const secondaryColor = (state: number): ThemeColor => (isWon(state) ? 'purple' : 'secondaryParagraph');

/** What a pick card shows for a pick's state, currency and type. A won card uses the colour of its currency. */
export const UIPickUtils = {
  isWon,

  getPickState: (state: number) => states[state]?.label ?? 'Unknown',

  /** Returns a colour value; the other colour helpers here return theme colour names. */
  getPickBackgroundColor: (state: number, mode: CurrencyMode): string =>
    AppTheme.colors[isWon(state) ? accentOf(mode) : 'white'],

  getPickLabelColor: secondaryColor,

  getPickChannelIconColor: secondaryColor,

  getSelectedReactionTextColor: (state: number): ThemeColor => (isWon(state) ? 'white' : 'purple'),

  getSelectedReactionBackgroundColor: (state: number, mode: CurrencyMode): ThemeColor =>
    isWon(state) ? 'purple' : accentOf(mode),

  getPickCurrencyIcon: (mode: CurrencyMode, stakeCategory?: number | null): ImageIcon => {
    if (UIConstants.isModeCash(mode)) return ImageIcons.quarn_cash_vertical_Icon;
    const isHighStake = stakeCategory === StakeCategory.CONST__2909__HIGH_STAKE;
    return isHighStake ? ImageIcons.highStakeCoinsIcon : ImageIcons.tokenCoinIcon;
  },

  getPickCoefficient,

  getSelectionHeightByPickType: (pickType: number) => selectionHeights[pickType] ?? CARD_SELECTION_HEIGHT,

  getSGPHeaderText: (leg: { readonly t_121_event_info: string; readonly event_start_timestamp_utc: number }) => ({
    title: leg.t_121_event_info,
    subtitle: DateFormatters.formatDateTime(leg.event_start_timestamp_utc),
  }),

  getParlayHeaderText: (legs: number) => ({ title: `${legs} Leg Parlay`, subtitle: 'Multiple selections included' }),

  getMultiSelectionStatusIconName: (state: number) => states[state]?.iconName,
} as const;
