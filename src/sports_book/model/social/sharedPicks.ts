import { UIConstants } from '@/common/codes/AppEnumerations';
import { StakeCategory } from '@/common/codes/SocialEnumerations';
import { AdapterSBPick, type Data__SB_Pick } from '@/model/picks/AdapterSBPick';

import { cutText, field, MAX_NAME_LENGTH } from './chatMessages';
import { SocialUtils } from './SocialUtils';

// A chat message whose text is a JSON object or array is a shared pick. Its sender controls every field.

/** A pick as a chat message describes it. Nobody vouches for it: the sender may have made up all of it. */
export interface CarriedPick extends Data__SB_Pick {
  readonly isCarried: true;
}

/** In place of a cash pick's amounts, which are private. Earlier versions of the app reject a stake of 0. */
const NO_AMOUNTS = { risk_amount: 1, payout_amount: 0, stake_category: StakeCategory.CONST__2901__DEFAULT };

/** The pods are left out: they show the user's play-through progress, and no reader needs them. */
export const toSharedPickText = (pick: Data__SB_Pick) =>
  JSON.stringify({
    ...pick,
    ...(UIConstants.isModeCash(pick.currency) && NO_AMOUNTS),
    play_through_data: { pods: [] },
  });

export function sharedPickId(carried: object) {
  const id = field(carried, 'id');
  return typeof id === 'string' ? cutText(id, MAX_NAME_LENGTH) : typeof id === 'number' ? id : undefined;
}

/** What the social server needs to find the pick. */
export function sharedPickAddress(carried: object) {
  const id = sharedPickId(carried);
  const createdAt = field(carried, 'created_timestamp_utc');
  if (!id || !createdAt || typeof createdAt !== 'number') return null;
  return { pickKey: SocialUtils.toValidPickFkey(String(id)), createdAt };
}

/** A new record of checked fields that a card can show, or null. */
export function readSharedPick(carried: object, senderKey: string): CarriedPick | null {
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
    return pick.selections.length > 0 ? { ...pick, isCarried: true } : null;
  } catch {
    return null;
  }
}
