import { cardOf, openArena, scrollToPick } from './activitySteps';
import type { RunningApp } from './openApp';
import { badgesOf } from '../../local_server/social/badges';
import type { Member } from '../../local_server/social/Member';
import { View } from '../../local_server/social/View';

/** Opens, from their card in the Global feed, the profile of a player who has a badge and no relation to the user. */
export async function openStranger({ page, server }: RunningApp, phone: string) {
  const { community, accounts } = server;
  const me = community.memberOf(accounts.ofPhone(phone));
  const isStranger = (owner: Member) => owner !== me && !me.following.has(owner) && !me.followers.has(owner);
  const hasBadge = (member: Member) => badgesOf(member, new View(server, me)).some(({ wins }) => wins.length > 0);
  const post = community.postsSeenBy(me).find((it) => it.isInCoins && isStranger(it.owner) && hasBadge(it.owner))!;

  await openArena(page, 'Global');
  await scrollToPick(page, post.key);
  await cardOf(page, post.key).getByText(post.owner.username).tap();
  await page.getByTestId('Stats').waitFor();
  return { me, player: post.owner, pickKey: post.key };
}
