import type { ChatMessage } from '@/model/social/chatMessages';

import { chatLines, emojis } from './cast';
import type { Member } from './Member';
import { View } from './View';
import { MINUTE, SECOND } from '../Clock';
import type { Random } from '../Random';
import type { Game } from '../sport/Game';
import type { World } from '../World';

const REGULARS = 7;
const PRESENCE_SECONDS = 300;
/** The average for one game's chat. */
const SECONDS_BETWEEN_MESSAGES = { live: 25, before: 150 };

/** Posts the simulated players' messages in the games' chats. */
export class Chatter {
  private count = 0;

  constructor(
    private readonly world: World,
    private readonly players: readonly Member[],
    private readonly random: Random,
  ) {
    for (const game of world.day.games) {
      for (let age = 14 * MINUTE; age > MINUTE; age -= random.between(20 * SECOND, 3 * MINUTE)) {
        this.speak(game, world.clock.now - age);
      }
    }
  }

  tick() {
    for (const game of this.world.day.games) {
      const pause = SECONDS_BETWEEN_MESSAGES[game.phase === 'inplay' ? 'live' : 'before'];
      if (this.random.chance(1 / pause)) this.speak(game);
    }
  }

  private speak(game: Game, earlier?: number) {
    const { world, random } = this;
    const channel = String(game.listing.id);
    if (random.chance(0.35)) {
      world.chat.messages.reactToLast(channel, this.regularOf(game).key, random.pick(emojis.slice(0, 6)));
    }
    const speaker = this.regularOf(game);
    const message: ChatMessage = {
      id: `local-${++this.count}`,
      text: this.lineAbout(game),
      type: 'default',
      // A getter, because the URLs in it are known only once the server is listening.
      get sender() {
        return senderOf(speaker, world);
      },
      createdAt: new Date(earlier ?? world.clock.now).toISOString(),
    };
    world.chat.presence.enter(channel, speaker.key, PRESENCE_SECONDS);
    world.chat.messages.say(channel, speaker.key, message, earlier);
  }

  /** Each game's messages come from the same few players. */
  private regularOf(game: Game) {
    const seat = Math.floor(this.random.between(0, REGULARS));
    return this.players[(game.listing.id * 11 + seat * 7) % this.players.length]!;
  }

  private lineAbout({ phase, score, home, away, teams, players }: Game) {
    const { random } = this;
    const [ahead, behind] = score.home > score.away ? [home, away] : [away, home];
    const lines = chatLines[phase !== 'inplay' ? 'before' : score.home === score.away ? 'level' : 'underWay'];
    return random
      .pick(players.length ? lines : lines.filter((line) => !line.includes('{player}')))
      .replace('{team}', random.pick(teams).shortName)
      .replace('{ahead}', ahead.shortName)
      .replace('{behind}', behind.shortName)
      .replace('{player}', () => random.pick(players).name);
  }
}

function senderOf(member: Member, world: World) {
  const portrait = new View(world).portrait(member);
  const custom = {
    rpmBgColor: portrait.rpm_bgcolor,
    rpmBgGradientName: member.gradient.name,
    userType: portrait.user_type,
    playerLevelIcon: portrait.player_level_icon,
  };
  return { id: member.key, name: member.username, profileUrl: portrait.rpm_avatar_half_body, custom };
}
