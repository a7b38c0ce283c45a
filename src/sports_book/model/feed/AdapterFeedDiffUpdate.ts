import { DiffUpdateType } from '@/common/codes/AppEnumerations';
import { AdapterHelper } from '@/model/decoding/AdapterHelper';
import { codeOf, converted, from, listOf, nullable, record, type Decoder, type WireOf } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

import { AdapterSBFeedDiffItemAbstract } from './AdapterSBFeedDiffItem';

export class AdapterFeedDiffPackedShelfUpdate {
  static readonly decode = record({
    subfeed_code: Check.assertAnyInteger,
    revision_id: Check.assertAnyInteger,
    /** Identifies the series of revisions; when it changes, the subfeed is reset. */
    revision_code: Check.assertNonEmptyString,
    update_type: codeOf(DiffUpdateType),
    diff_data: from('market_updates', listOf(AdapterSBFeedDiffItemAbstract.decode)),
    conflict_fkeys: AdapterHelper.decodeArrayOfStrings,
  });
}

export interface Data__SB_FeedDiff_Packed_Shelf_Update extends ReturnType<
  typeof AdapterFeedDiffPackedShelfUpdate.decode
> {}

export interface Data__SB_FeedDiff_Shelf_Update extends Omit<Data__SB_FeedDiff_Packed_Shelf_Update, 'conflict_fkeys'> {
  readonly conflict_fkey: string;
}

function unpack(packed: Data__SB_FeedDiff_Packed_Shelf_Update): Data__SB_FeedDiff_Shelf_Update[] {
  const { update_type, revision_code, subfeed_code, revision_id, diff_data } = packed;
  return packed.conflict_fkeys.map((conflict_fkey) => ({
    update_type,
    revision_code,
    subfeed_code,
    revision_id,
    diff_data,
    conflict_fkey,
  }));
}

/** Expands a list of packed updates into one update per event. Updates from the same pack share its markets. */
export class AdapterFeedDiffUpdate {
  static readonly decode = converted(
    nullable(listOf(AdapterFeedDiffPackedShelfUpdate.decode)),
    (packs): readonly Data__SB_FeedDiff_Shelf_Update[] => packs?.flatMap(unpack) ?? [],
  );
}

const packedUpdates = nullable(AdapterFeedDiffUpdate.decode);

/** The older operations and the live feed send the list in a wrapper, which is omitted from error paths. */
export const wrappedUpdates: Decoder<
  ReturnType<typeof packedUpdates>,
  { packed_subfeed_updates?: WireOf<typeof packedUpdates> }
> = (data, path) => packedUpdates((data as { packed_subfeed_updates?: unknown }).packed_subfeed_updates, path);
