/*
 * Builds sample picks from three legs and runs each through CardSelectionsList. Data is layered by
 * spreading: one leg is the base of the next, and a pick starts from a shared state and currency
 * before adding its type and legs. A change to the first leg therefore reaches the others wherever
 * they do not override it.
 */
import { View } from 'react-native';

import { PickSelectionState as State, PickType, UIConstants } from '@/common/codes/AppEnumerations';
import { CardSelectionsList } from '@/screens/social/shared/pick_card/CardSelectionsList';
import type { PickLeg } from '@/screens/social/shared/pick_card/PickLeg';
import { SGPIcon } from '@/screens/social/shared/pick_card/SGPIcon';

import { Specimen } from '../Specimen';

/**
 * The base leg, and the only one with is_conflict_in_play set. Its start time is the moment this
 * module loads, so it does not move on between renders.
 */
const comets: PickLeg = {
  channel_id: 1,
  channel_name: 'Basketball',
  event_start_timestamp_utc: Date.now(),
  is_conflict_in_play: true,
  state: State.CONST_501_PENDING,
  coeff: -110,
  t_141_selection_name: 'Riverside Comets',
  t_142_selection_param_1: '-4.5',
  t_131_market_name: 'Point Spread',
  t_132_market_note: '',
  t_121_event_info: 'Harbor Kings @ Riverside Comets',
  conflict_fkey: 'a',
};
/**
 * Keeps the channel and start time of the first leg. The different conflict_fkey marks it as
 * belonging to another event.
 */
const bolts: PickLeg = {
  ...comets,
  is_conflict_in_play: false,
  state: State.CONST_511_SETTLED_AS_WIN,
  coeff: 105,
  t_141_selection_name: 'Valley Bolts',
  t_142_selection_param_1: '',
  t_131_market_name: 'Moneyline',
  t_132_market_note: 'incl. overtime',
  t_121_event_info: 'Northside Stars @ Valley Bolts',
  conflict_fkey: 'b',
};
/**
 * Copied from bolts, so it keeps that leg's coeff of 105, note, event and conflict_fkey "b". The
 * long names test how a row handles text that does not fit.
 */
const wordy: PickLeg = {
  ...bolts,
  state: State.CONST_513_SETTLED_AS_PUSH,
  t_141_selection_name: 'Marcus Vale and Theo Okonkwo-Lindqvist both to score',
  t_142_selection_param_1: '27.5',
  t_131_market_name: 'Player points, rebounds and assists',
};

const { CONST__331__CASH: cash, CONST__333__QUARN_COINS: coins } = UIConstants;
const open = { state: State.CONST_501_PENDING, currency: coins } as const;
const won = { state: State.CONST_511_SETTLED_AS_WIN, currency: coins } as const;

/**
 * Order matters within an entry: in the cash pick, currency comes after the spread of won and so
 * replaces coins. The SGP+ pick mixes two legs with key "b" and one with "a". The keys become the
 * captions.
 */
const picks = {
  'Straight, live': { ...open, type: PickType.CONST_81_STRAIGHT, selections: [comets] },
  'Straight, won in cash': { ...won, currency: cash, type: PickType.CONST_81_STRAIGHT, selections: [wordy] },
  'Parlay, won in coins': { ...won, type: PickType.CONST_82_PARLAY, selections: [bolts, wordy] },
  'SGP+': { ...open, type: PickType.CONST_84_SAME_GAME_PARLAY_PLUS, selections: [bolts, comets, wordy] },
} as const;

/**
 * The coeff of 597 follows the spread and applies to each pick as a whole, straight ones included;
 * the legs keep their own values.
 */
export const PickRows = () => (
  <>
    {Object.entries(picks).map(([title, pick]) => (
      <Specimen key={title} title={title} edgeToEdge>
        <View>
          <CardSelectionsList {...pick} coeff={597} showsUnknownChannels />
        </View>
      </Specimen>
    ))}
    <Specimen title="SGPIcon" row>
      {(['white', 'regular', 'blue'] as const).map((type) => (
        <SGPIcon key={type} type={type} size="medium" />
      ))}
    </Specimen>
  </>
);
