import { mapOf, record, withDefault } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

export class AdapterPlayer {
  static readonly decode = record({ image: Check.assertOptionalString });
}

export interface Data__SB_Player extends ReturnType<typeof AdapterPlayer.decode> {}

/** Players by their key. */
export class AdapterPlayers {
  static readonly decode = withDefault(mapOf(AdapterPlayer.decode, { keysInBrackets: false }), {});
}

export type Data__SB_Players = Readonly<Record<string, Data__SB_Player>>;
