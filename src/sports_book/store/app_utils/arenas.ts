import { AppUtilsCore } from '@/common/AppUtilsCore';
import type { Data__SB_ArenaDef } from '@/model/config/AdapterSBArenaDef';

const toValidArenaIcon = (iconUrl: string, newerIconUrl: string) =>
  newerIconUrl === '' ? iconUrl : AppUtilsCore._toValidImageUri(newerIconUrl);

export const mapArenasToTabFilter = (arenas: readonly Data__SB_ArenaDef[]) =>
  arenas.map((arena) => ({
    value: arena.arena_code,
    label: arena.arena_name,
    iconConfig: {
      type: 'remote' as const,
      iconURL: toValidArenaIcon(arena.arena_icon_url, arena.arena_icon_v2_url),
      iconActive: AppUtilsCore._toValidImageUri(arena.icon_active),
      iconInactive: AppUtilsCore._toValidImageUri(arena.icon_inactive),
    },
  }));
