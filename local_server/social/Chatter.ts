/*
 * Writes the simulated players' chat messages, reactions, edits and shared picks. The constructor
 * fills the chats with a past, and from then on each `tick` runs the planned actions that are due
 * and rolls for new messages. Spoken lines and shared picks both end in `say`, which marks the
 * speaker present and stores the message. An `earlier` time marks a message as history, whose edit
 * is applied at once; live messages have theirs queued in `planned`.
 */
import type { ChatMessage } from '@/model/social/chatMessages';

import { chatAfterthoughts, chatLines, emojis } from './cast';
import type { Member } from './Member';
import type { Post } from './Post';
import { View } from './View';
import { DAY, MINUTE, SECOND } from '../Clock';
import { pickToWire } from '../picks/Pick';
import type { Random } from '../Random';
import type { Game } from '../sport/Game';
import type { World } from '../World';

const REGULARS = 7;
/**
 * Passed anew with each message, so a player who keeps talking stays present.
 */
const PRESENCE_SECONDS = 300;
/** The average for one game's chat. */
const SECONDS_BETWEEN_MESSAGES = { live: 25, before: 150 };
const TYPING_MILLIS = 4 * SECOND;
const EDIT_AFTER_MILLIS = 6 * SECOND;
/**
 * `reaction` and `edit` are rolled for each spoken line. `pick` decides whether a live message is
 * a shared pick instead of a line.
 */
const CHANCES = { reaction: 0.35, edit: 0.1, pick: 0.08 };
/** The first game's history before the last quarter of an hour: how many messages, the last of them how long ago. */
const LONG_HISTORY = [
  { count: 40, age: DAY },
  { count: 40, age: 15 * MINUTE },
];
/** No pick on the social server has this id. */
const FORGOTTEN_PICK_ID = 4_821_093;

const channelOf = (game: Game) => String(game.listing.id);

/** Plays the simulated players in the games' chats. */
export class Chatter {
  private count = 0;
  /** The second game's chat stays empty. */
  private readonly silentGame: Game | undefined;
  /**
   * Not sorted by time. Nothing in it runs until a `tick` finds it due.
   */
  private planned: { readonly at: number; readonly run: () => void }[] = [];

  constructor(
    private readonly world: World,
    private readonly players: readonly Member[],
    private readonly posts: () => readonly Post[],
    private readonly random: Random,
  ) {
    const { now } = world.clock;
    const [firstGame, silentGame] = world.day.games;
    // Must be set before `games` is first read below, or the silent chat would get messages too.
    this.silentGame = silentGame;
    // The oldest messages go in first. The second batch of `LONG_HISTORY` runs from 55 to 16
    // minutes ago, and the loop below continues from 14 minutes ago.
    if (firstGame) this.seedLongHistory(firstGame);
    for (const game of this.games) {
      // Stops at one minute ago, which leaves the end of the history to the two picks shared 50
      // and 30 seconds ago.
      for (let age = 14 * MINUTE; age > MINUTE; age -= random.between(20 * SECOND, 3 * MINUTE)) {
        this.speak(game, this.regularOf(game), now - age);
      }
    }
    if (firstGame) {
      this.sharePick(firstGame, now - 50 * SECOND, FORGOTTEN_PICK_ID);
      this.sharePick(firstGame, now - 30 * SECOND);
    }
  }

  private get games() {
    // Without a second game the comparison is with undefined, which no channel equals, so no game
    // is left out.
    return this.world.day.games.filter((game) => channelOf(game) !== (this.silentGame && channelOf(this.silentGame)));
  }

  tick() {
    const { world, random } = this;
    const due = this.planned.filter(({ at }) => at <= world.clock.now);
    // The list is replaced before the due actions run, because a line spoken by one of them may
    // queue its own edit.
    this.planned = this.planned.filter(({ at }) => at > world.clock.now);
    for (const { run } of due) run();

    for (const game of this.games) {
      // The averages hold for one tick per second: a live game gets past this line once in 25
      // ticks, any other game once in 150.
      if (!random.chance(1 / SECONDS_BETWEEN_MESSAGES[game.phase === 'inplay' ? 'live' : 'before'])) continue;
      if (random.chance(CHANCES.pick)) this.sharePick(game);
      else this.typeAndSpeak(game);
    }
  }

  private after(millis: number, run: () => void) {
    this.planned.push({ at: this.world.clock.now + millis, run });
  }

  private seedLongHistory(game: Game) {
    const { clock, chat } = this.world;
    for (const { count, age } of LONG_HISTORY) {
      for (let left = count; left > 0; left--) {
        const timetoken = this.speak(game, this.regularOf(game), clock.now - age - left * MINUTE);
        // Deletes a single message, the one from 20 minutes ago (15 plus 5). The age check skips
        // the batch that is a day old.
        if (left === 5 && age < DAY) chat.messages.act(channelOf(game), timetoken, 'deleted', 'deleted', 'moderator');
      }
    }
  }

  /**
   * The speaker is chosen up front, so that the typing signal and the message come from the same
   * player. The line itself is composed after the delay and thus fits the score at that moment.
   */
  private typeAndSpeak(game: Game) {
    const speaker = this.regularOf(game);
    const { messages } = this.world.chat;
    messages.signal(channelOf(game), speaker.key, { type: 'typing_on' });
    this.after(TYPING_MILLIS, () => {
      this.speak(game, speaker);
      messages.signal(channelOf(game), speaker.key, { type: 'typing_off' });
    });
  }

  private speak(game: Game, speaker: Member, earlier?: number) {
    const { random } = this;
    const { messages } = this.world.chat;
    const channel = channelOf(game);
    if (random.chance(CHANCES.reaction)) {
      // Runs before the new line is stored, so the reaction goes to the message before it.
      messages.reactToLast(channel, this.regularOf(game).key, random.pick(emojis.slice(0, 6)));
    }
    const text = this.lineAbout(game);
    const timetoken = this.say(channel, speaker, text, earlier);
    if (random.chance(CHANCES.edit)) {
      // Keeps the original text and appends to it. The timetoken returned by `say` identifies the
      // message to change.
      const edit = () => messages.edit(channel, timetoken, speaker.key, `${text} ${random.pick(chatAfterthoughts)}`);
      if (earlier) edit();
      else this.after(EDIT_AFTER_MILLIS, edit);
    }
    return timetoken;
  }

  /** The owner of the latest open pick on the game shares it. Without such a pick, any open one is shared. */
  private sharePick(game: Game, earlier?: number, id?: number) {
    const open = this.posts().filter((post) => post.isOpen && post.isInCoins && this.players.includes(post.owner));
    // Posts are ordered oldest first, so the last match is the newest pick.
    const post = open.findLast(({ pick }) => pick.legs.some(({ market }) => market.event === game)) ?? open.at(-1);
    if (!post) return;
    // A copy, so that a replaced id does not reach the post itself. Posts carry no account or
    // shares, so both are filled in here.
    const pick = { ...post.pick, id: id ?? post.pick.id, account: post.owner, shares: [] };
    this.say(channelOf(game), post.owner, JSON.stringify(pickToWire(pick, this.world.day)), earlier);
  }

  /** Returns the message's timetoken. */
  say(channel: string, speaker: Member, text: string, earlier?: number) {
    const { world } = this;
    const message: ChatMessage = {
      id: `local-${++this.count}`,
      text,
      type: 'default',
      // A getter, because the URLs in it are known only once the server is listening.
      get sender() {
        return senderOf(speaker, world);
      },
      createdAt: new Date(earlier ?? world.clock.now).toISOString(),
    };
    world.chat.presence.enter(channel, speaker.key, PRESENCE_SECONDS);
    return world.chat.messages.say(channel, speaker.key, message, earlier);
  }

  /** Each game's messages come from the same few players. */
  private regularOf(game: Game) {
    // The game's id sets the starting place and the seat moves it in steps of 7. For game 3, seat
    // 2 and 40 players, (33 + 14) % 40 gives player 7.
    const seat = Math.floor(this.random.between(0, REGULARS));
    return this.players[(game.listing.id * 11 + seat * 7) % this.players.length]!;
  }

  private lineAbout({ phase, score, home, away, teams, players }: Game) {
    const { random } = this;
    // At a level score the away team lands in `ahead`, but the lines then come from the `level`
    // group.
    const [ahead, behind] = score.home > score.away ? [home, away] : [away, home];
    const lines = chatLines[phase !== 'inplay' ? 'before' : score.home === score.away ? 'level' : 'underWay'];
    // A game without named players drops the lines that need one. The last replacement is a
    // function, so a player is picked only if the line has the placeholder.
    return random
      .pick(players.length ? lines : lines.filter((line) => !line.includes('{player}')))
      .replace('{team}', random.pick(teams).shortName)
      .replace('{ahead}', ahead.shortName)
      .replace('{behind}', behind.shortName)
      .replace('{player}', () => random.pick(players).name);
  }
}

function senderOf(member: Member, world: World) {
  // The view has no viewer, because one message is read by many members; nothing that depends on a
  // relation is used here.
  const portrait = new View(world).portrait(member);
  const custom = {
    rpmBgColor: portrait.rpm_bgcolor,
    rpmBgGradientName: member.gradient.name,
    userType: portrait.user_type,
    playerLevelIcon: portrait.player_level_icon,
  };
  return { id: member.key, name: member.username, profileUrl: portrait.rpm_avatar_half_body, custom };
}
