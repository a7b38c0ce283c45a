import { AdapterSBPick, type Data__SB_Pick } from '@/model/picks/AdapterSBPick';

import { field } from './chatMessages';
import { SocialUtils } from './SocialUtils';

// A chat message whose text is a JSON object or array is a shared pick. Its sender controls every field.

/** The pods are left out: they show the user's play-through progress, and no reader needs them. */
export const toSharedPickText = (pick: Data__SB_Pick) => JSON.stringify({ ...pick, play_through_data: { pods: [] } });

export function sharedPickId(carried: object) {
  const id = field(carried, 'id');
  return typeof id === 'number' || typeof id === 'string' ? id : undefined;
}

/** What the social server needs to find the pick. */
export function sharedPickAddress(carried: object) {
  const id = sharedPickId(carried);
  const createdAt = field(carried, 'created_timestamp_utc');
  if (!id || !createdAt || typeof createdAt !== 'number') return null;
  return { pickKey: SocialUtils.toValidPickFkey(String(id)), createdAt };
}

/** A new record of checked fields that a card can show, or null. */
export function readSharedPick(carried: object, senderKey: string): Data__SB_Pick | null {
  const copies = field(carried, 'copy_count');
  try {
    const pick = AdapterSBPick.decode(
      {
        ...carried,
        user_id: SocialUtils.toValidUserId(senderKey),
        // The decoder passes this field on unchecked.
        copy_count: Number.isSafeInteger(copies) && Number(copies) > 0 ? copies : 0,
      },
      'sharedPick',
    );
    return pick.selections.length > 0 ? pick : null;
  } catch {
    return null;
  }
}
