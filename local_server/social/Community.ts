import { sortBy } from 'es-toolkit';

import { PickSelectionState } from '@/common/codes/AppEnumerations';
import { SocialPrivacyLevel } from '@/common/codes/SocialEnumerations';

import { bios, emojis, fanNames, FIGURES, gradients, INFLUENCERS, levelNames, usernames } from './cast';
import { Chatter } from './Chatter';
import { featuredPicks } from './featuredPicks';
import { Member } from './Member';
import { Post, randomWager } from './Post';
import type { Account } from '../accounts/Account';
import { phones } from '../accounts/people';
import { SECOND } from '../Clock';
import { resultOf, type Wager } from '../picks/Pick';
import { Random } from '../Random';
import type { World } from '../World';

/** Far above the ids of the accounts' picks. */
const FIRST_PICK_ID = 5_000_001;
const SECONDS_BETWEEN_PICKS = 6;
const POSTS_AT_START = 300;
const MOST_POSTS = 1200;
const FEATURED_AUTHORS = 4;

function simulatedMember(index: number, username: string) {
  const member = new Member({ id: index + 1, username });
  member.gradient = gradients[index % gradients.length]!;
  member.avatars = [{ figure: (index % FIGURES) + 1 }];
  member.bio = bios[index % bios.length]!;
  member.hidesCopies = index % 4 === 3;
  return member;
}

/** Simulates the community: its players, who follows whom, and their picks, copies and reactions. */
export class Community {
  /** The simulated players. Their ids are lower than those of the accounts. */
  readonly players: readonly Member[];
  readonly chatter: Chatter;
  private readonly fans: Member[] = [];
  private readonly owners = new Map<Account, Member>();
  private allPosts: Post[] = [];
  private nextPickId = FIRST_PICK_ID;
  /** How many of the book's picks have been added to the posts. */
  private adopted = 0;
  /** A separate generator, so that community activity does not affect the simulated games. */
  private readonly random: Random;

  constructor(readonly world: World) {
    const { clock, accounts, seed } = world;
    this.random = new Random(seed + 1);
    this.players = usernames.map((username, index) => {
      const member = simulatedMember(index, username);
      member.isInfluencer = index < INFLUENCERS;
      member.level = levelNames.length - (Math.max(0, index - INFLUENCERS + 1) % levelNames.length);
      return member;
    });
    for (const member of this.players) this.seedHistory(member);
    for (const account of accounts.all.filter(({ isCompleted }) => isCompleted))
      this.seedAccount(this.memberOf(account));

    this.seedPosts();
    this.seedFans();
    this.chatter = new Chatter(world, this.players, () => this.posts, new Random(seed + 2));
    clock.onTick(() => {
      if (this.random.chance(1 / SECONDS_BETWEEN_PICKS)) this.placePick(clock.now);
      if (this.random.chance(0.7)) this.respond();
      this.chatter.tick();
    });
    world.day.onChange(() => this.settle());
  }

  get members(): Member[] {
    const accounts = this.world.accounts.all.filter(({ isCompleted }) => isCompleted);
    return [...this.players, ...this.fans, ...accounts.map((account) => this.memberOf(account))];
  }

  /** Oldest first, including every pick that the accounts have placed so far. */
  get posts(): readonly Post[] {
    const picks = this.world.book.all;
    while (this.adopted < picks.length) {
      const pick = picks[this.adopted++]!;
      const owner = this.memberOf(pick.account);
      this.allPosts.find(({ key }) => key === pick.copiedFrom)?.copiers.add(owner);
      this.allPosts.push(new Post(owner, pick));
    }
    return this.allPosts;
  }

  /** Newest first. */
  postsSeenBy(viewer: Member | undefined) {
    return this.posts.filter((post) => post.isVisibleTo(viewer)).reverse();
  }

  memberOf(account: Account): Member {
    if (!this.owners.has(account)) this.owners.set(account, new Member(account));
    return this.owners.get(account)!;
  }

  /** Adds a member who makes no picks. */
  addFan(username: string): Member {
    const fan = simulatedMember(this.players.length + this.fans.length, username);
    this.fans.push(fan);
    return fan;
  }

  /** The fans follow the account with a past. It has blocked one of them and follows the others. */
  private seedFans() {
    const veteran = this.memberOf(this.world.accounts.ofPhone(phones.veteran));
    fanNames.forEach((username, index) => {
      const fan = this.addFan(username);
      fan.follow(veteran);
      if (index === 1) veteran.blocked.add(fan);
      else veteran.follow(fan);
    });
  }

  private seedHistory(member: Member) {
    member.skill = member.isInfluencer ? this.random.between(0.6, 0.68) : this.random.between(0.42, 0.6);
    this.players.forEach((other, place) => {
      if (other !== member && this.random.chance(0.1 + 0.75 * 0.88 ** place)) member.follow(other);
    });
  }

  /** Gives a predefined account a history, avatars and friends. */
  private seedAccount(member: Member) {
    this.seedHistory(member);
    member.level = 2;
    member.gradient = gradients[6];
    member.avatars = [0, 1, 2].map((index) => ({ figure: ((this.owners.size + 7 + 4 * index) % FIGURES) + 1 }));
    for (const other of this.players) {
      if (this.random.chance(member.following.has(other) ? 0.6 : 0.15)) other.follow(member);
    }
  }

  /** Responses to the picks of the past, then the last half hour's picks, with the featured ones among the newest. */
  private seedPosts() {
    const { world } = this;
    this.posts.forEach((post, index) => {
      for (let count = 4 * (index % 3); count > 0; count--) this.respond(post);
    });

    const featured = featuredPicks(world);
    const authors = this.featuredAuthors();
    for (let left = POSTS_AT_START; left > 0; left--) {
      const placedAt = world.clock.now - left * SECONDS_BETWEEN_PICKS * SECOND;
      const wager = featured.at(-left);
      if (wager) this.post(authors[left % authors.length]!, wager, placedAt);
      this.placePick(placedAt);
      for (let count = 0; count < 4; count++) this.respond();
    }
  }

  /** The players who are friends with most accounts. They befriend the account with a past and share their cash picks. */
  private featuredAuthors(): Member[] {
    const veteran = this.memberOf(this.world.accounts.ofPhone(phones.veteran));
    const accountsAmong = (members: Member[]) => members.filter((member) => !this.players.includes(member)).length;
    const authors = sortBy(this.players, [({ friends }) => -accountsAmong(friends)]).slice(0, FEATURED_AUTHORS);
    for (const author of authors) {
      author.privacy = SocialPrivacyLevel.CONST__6602__FRIENDS_ONLY;
      author.follow(veteran);
      veteran.follow(author);
    }
    return authors;
  }

  private placePick(placedAt: number) {
    const wager = randomWager(this.world.day.games, this.random);
    if (wager) this.post(this.players[Math.floor(this.random.next() ** 1.5 * this.players.length)]!, wager, placedAt);
  }

  private post(owner: Member, wager: Wager, placedAt: number) {
    const result = resultOf(wager);
    const pick = {
      ...wager,
      id: this.nextPickId++,
      placedAt,
      state: PickSelectionState.CONST_501_PENDING,
      ...result,
      settledAt: result ? this.world.clock.now : 0,
    };
    const excess = this.posts.length - MOST_POSTS;
    // Keep the accounts' own picks, because the app requests their reactions again.
    if (excess > 0)
      this.allPosts = this.allPosts.filter((post, index) => index > excess || post.pick.id < FIRST_PICK_ID);
    this.allPosts.push(new Post(owner, pick));
  }

  /** A simulated player reacts to a pick or copies it. By default it is one of the latest. */
  private respond(post = this.posts.at(-1 - Math.floor(this.random.next() ** 2 * 12))) {
    const { random } = this;
    const player = random.pick(this.players);
    if (!post?.isVisibleTo(player) || post.owner === player) return;
    if (random.chance(0.3)) post.copiers.add(player);
    else post.reactions.set(player, emojis[Math.floor(random.next() ** 3 * emojis.length)]!);
  }

  /** Settles the simulated players' picks. `Book` settles those of the accounts. */
  private settle() {
    const { day, clock } = this.world;
    if (day.lastTurnover !== clock.now) return;
    for (const { pick, isOpen } of this.allPosts) {
      const result = isOpen && pick.id >= FIRST_PICK_ID && resultOf(pick);
      if (result) Object.assign(pick, result, { settledAt: clock.now });
    }
  }
}
