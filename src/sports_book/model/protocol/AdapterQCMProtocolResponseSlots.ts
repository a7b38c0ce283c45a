/*
 * Decodes the optional state that travels beside a core reply and renames it from the wire names
 * to the names used in the program. The slots are independent of each other, so one reply may fill
 * several of them or none. Null means that the reply brought nothing for that slot.
 */
import { AdapterSBUserProfile } from '@/model/account/AdapterSBUserProfile';
import { AdapterSBXDeltaProfile } from '@/model/account/AdapterSBXDeltaProfile';
import { AdapterSBConfig } from '@/model/config/AdapterSBConfig';
import { from, listOf, nullable, record } from '@/model/decoding/record';
import { AdapterEvent } from '@/model/feed/AdapterEvent';
import { AdapterFeedDiffUpdate } from '@/model/feed/AdapterFeedDiffUpdate';
import { AdapterPlayers } from '@/model/feed/AdapterPlayers';

/** State that the core server may attach to any reply, regardless of the request. */
export class AdapterQCMProtocolResponseSlots {
  /**
   * The two update slots and `players` have no `nullable` around them, so their own decoders
   * determine what a missing value turns into.
   */
  static readonly decode = record({
    config: from('sb_config', nullable(AdapterSBConfig.decode)),
    profile: from('sb_user_profile', nullable(AdapterSBUserProfile.decode)),
    deltaProfile: from('sb_delta_user_profile', nullable(AdapterSBXDeltaProfile.decode)),
    inplayConflicts: from('active_inplay_conflicts', nullable(listOf(AdapterEvent.decode))),
    prematchConflicts: from('active_prematch_conflicts', nullable(listOf(AdapterEvent.decode))),
    prematchSubfeedsUpdate: from('prematch_subfeeds_updates', AdapterFeedDiffUpdate.decode),
    inplaySubfeedsUpdate: from('inplay_subfeeds_updates', AdapterFeedDiffUpdate.decode),
    players: AdapterPlayers.decode,
  });
}

export interface Data__QCM_ProtocolResponseSlots extends ReturnType<typeof AdapterQCMProtocolResponseSlots.decode> {}
