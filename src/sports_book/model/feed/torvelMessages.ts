/*
 * Decodes the messages of the live feed. `decodeTorvelMessage` reads `message_name` first, looks
 * it up in `decoders`, and lets the decoder found there read the whole message; a name without an
 * entry is refused. A new kind of message therefore needs both a decoder and an entry in the map.
 */
import { choice, converted, itemType, listOf, nullable, record } from '@/model/decoding/record';
import { refuse, ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

import { AdapterEvent } from './AdapterEvent';
import { wrappedUpdates } from './AdapterFeedDiffUpdate';

const conflicts = nullable(listOf(AdapterEvent.decode));
/**
 * Missing updates become an empty list, so readers can loop over them without a null check.
 * `conflicts` keeps its null, so a missing list stays distinct from an empty one.
 */
const subfeedsUpdate = converted(nullable(wrappedUpdates), (updates) => updates ?? []);

export class AdapterTorvelMessageHeartbeat {
  static readonly decode = record({
    message_name: itemType('Message_Heartbeat'),
    server_stamp_millis: Check.assertPositiveIntegerOrZero,
    seq_no: Check.assertPositiveIntegerOrZero,
  });
}

export class AdapterTorvelMessageWelcome {
  static readonly decode = record({
    message_name: itemType('Message_Welcome'),
    text: Check.assertNonEmptyString,
  });
}

export class AdapterTorvelMessageFeedDiffUpdate {
  static readonly decode = record({
    message_name: itemType('Message_FeedDiffUpdate'),
    prematch_conflicts: conflicts,
    prematch_subfeeds_update: subfeedsUpdate,
    inplay_conflicts: conflicts,
    inplay_subfeeds_update: subfeedsUpdate,
    server_timestamp: Check.assertPositiveInteger,
  });
}

export interface TorvelMessageFeedDiffUpdate extends ReturnType<typeof AdapterTorvelMessageFeedDiffUpdate.decode> {}

/**
 * Each key must equal the name that its decoder expects through `itemType`, or the message would
 * be found here and then refused there.
 */
const decoders = new Map(
  Object.entries({
    Message_Heartbeat: AdapterTorvelMessageHeartbeat.decode,
    Message_Welcome: AdapterTorvelMessageWelcome.decode,
    Message_FeedDiffUpdate: AdapterTorvelMessageFeedDiffUpdate.decode,
  }),
);

/** Reads any message of the live feed. */
export const decodeTorvelMessage = choice(
  record({ message_name: Check.assertNonEmptyString }),
  ({ message_name }) => decoders.get(message_name) ?? refuse(`unexpected message_name [${message_name}]`),
);
