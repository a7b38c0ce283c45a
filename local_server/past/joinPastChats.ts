import type { ChatChannelEvent } from '@/model/social/chatChannels';

import type { Account } from '../accounts/Account';
import { DAY, MINUTE } from '../Clock';
import type { Game } from '../sport/Game';
import type { World } from '../World';

/** How long ago each game began. A chat lasts seven days, so the first has expired and the second is about to. */
const AGES = [8 * DAY, 7 * DAY - 10 * MINUTE, ...Array.from({ length: 22 }, (_, index) => ((index + 1) * DAY) / 4)];

export const chatChannelOf = ({ key, listing, home, away }: Game): ChatChannelEvent => ({
  conflict_fkey: key,
  channelId: listing.channel,
  event_start_timestamp_utc: listing.startsAt,
  isLive: false,
  homeTeamName: home.name,
  homeTeamLogo: '',
  awayTeamName: away.name,
  awayTeamLogo: '',
  event_note: '',
});

/** Makes the account a member of more than a page of chats: the day's first game's, and those of past games. */
export function joinPastChats(account: Account, { archive, chat, clock, community, day }: World) {
  const games = [...day.games.slice(0, 1), ...AGES.map((age) => archive.gameOf(clock.now - age, 0))];
  for (const game of games) {
    const channel = String(game.listing.id);
    chat.directory.write('channels', channel, { custom: chatChannelOf(game) });
    const join = () => chat.directory.join(community.memberOf(account).key, channel);
    clock.backdate(Math.max(0, clock.now - game.listing.startsAt), join);
  }
}
