/*
 * Decodes a statistics page that the server lays out as nested lists: sections hold cards, and
 * cards other than the favorite one hold data items. At each of the three levels `typedListOf`
 * gets a table of record decoders keyed by the element's `type`, so the decoded elements form a
 * union that can be narrowed on `type`. The tables are built from the inside out, because each
 * constant has to exist before the next one refers to it. The exported types are read off the
 * decoders and follow their changes.
 */
import { itemType, listOf, mapOf, record, typedListOf, withDefault } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

import { optional, validate_StatsScoreSize } from './checks';
import { AdapterAvatarBackgroundGradient } from './users';

/**
 * Supplies the default when the text is missing, so readers of `url` and `description` get a
 * string without a null check.
 */
const textOrEmpty = withDefault(Check.assertOptionalString, '');

/**
 * Shared by the info and game cards and both statistics cards, so a kind added here becomes legal
 * in all of them. An entry's key and its `itemType` argument have to be the same word.
 */
const dataItems = typedListOf({
  value: record({
    type: itemType('value'),
    value: Check.assertNonEmptyString,
    label: Check.assertNonEmptyString,
    url: optional(Check.assertOptionalString),
  }),
  image: record({
    type: itemType('image'),
    url: Check.assertNonEmptyString,
    background_color: Check.assertNonEmptyString,
    rpm_bg_gradient: optional(AdapterAvatarBackgroundGradient.decode),
  }),
  score: record({
    type: itemType('score'),
    url: Check.assertNonEmptyString,
    score_name: Check.assertNonEmptyString,
    size: validate_StatsScoreSize,
    label: Check.assertNonEmptyString,
  }),
});

/**
 * Used by vertical and horizontal sections alike. The favorite card carries its single value
 * itself, so code that reads `data` has to narrow on `type` first.
 */
const defaultCards = typedListOf({
  info: record({ type: itemType('info'), data: dataItems }),
  game: record({
    type: itemType('game'),
    name: Check.assertNonEmptyString,
    url: Check.assertNonEmptyString,
    data: dataItems,
  }),
  favorite: record({
    type: itemType('favorite'),
    name: Check.assertNonEmptyString,
    value: Check.assertNonEmptyString,
    url: Check.assertNonEmptyString,
    /** "right" aligns the texts to the right, and puts the picture on the left. */
    align: Check.assertNonEmptyString,
  }),
});

/**
 * A table of fields and not yet a decoder, so it can be spread into a larger record, as in
 * `details`, or given to `record` as it is, as in `market_details` and `filters`.
 */
const labelledValue = { value: Check.assertNonEmptyString, label: Check.assertNonEmptyString };
/**
 * Leaves out `type`, since each card that spreads it has to state its own.
 */
const statisticsCard = {
  url: textOrEmpty,
  name: Check.assertNonEmptyString,
  description: textOrEmpty,
  data: dataItems,
};

/**
 * The detailed card is the general one with two more lists, so code that reads the common fields
 * can treat both alike.
 */
const statisticsCards = typedListOf({
  statistics_general: record({ type: itemType('statistics_general'), ...statisticsCard }),
  statistics_detailed: record({
    type: itemType('statistics_detailed'),
    ...statisticsCard,
    details: listOf(record({ url: Check.assertNonEmptyString, ...labelledValue })),
    market_details: listOf(record(labelledValue)),
  }),
});

/** The section's info button uses `info` and `url`; an empty `info` hides the button. */
const sectionHead = { info: Check.assertOptionalString, url: textOrEmpty, name: Check.assertNonEmptyString };

/** A player's statistics, laid out by the server: sections of cards of data items, each chosen by its `type`. */
export class AdapterQSMUserStatsResponse {
  /**
   * In a statistics section `filters` and `data` work as a pair: for a chosen filter whose `value`
   * is "week", the cards are `data["week"]`. The two are decoded independently, so a lookup can
   * find nothing.
   */
  static readonly decode = record({
    sections: typedListOf({
      vertical: record({ type: itemType('vertical'), ...sectionHead, cards: defaultCards }),
      horizontal: record({ type: itemType('horizontal'), ...sectionHead, cards: defaultCards }),
      statistics: record({
        type: itemType('statistics'),
        ...sectionHead,
        filters: listOf(record(labelledValue)),
        /** Keyed by a filter's `value`. */
        data: mapOf(statisticsCards),
      }),
    }),
  });
}
export interface UserStats extends ReturnType<typeof AdapterQSMUserStatsResponse.decode> {}

export type StatsSection = UserStats['sections'][number];
/**
 * `[number]` takes the element type of the decoded list, here the union of the info, game and
 * favorite cards.
 */
export type DefaultCard = ReturnType<typeof defaultCards>[number];
export type StatisticsCard = ReturnType<typeof statisticsCards>[number];
export type StatsDataItem = ReturnType<typeof dataItems>[number];
