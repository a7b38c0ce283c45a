import { cardOf, openArena, scrollToPick } from './activitySteps';
import type { RunningApp } from './openApp';

/** Opens, from their card in the Global feed, the profile of a player who has no relation to the user. */
export async function openStranger({ page, server: { community, accounts } }: RunningApp, phone: string) {
  const me = community.memberOf(accounts.ofPhone(phone));
  const isStranger = ({ owner }: (typeof community.posts)[number]) =>
    owner !== me && !me.following.has(owner) && !me.followers.has(owner);
  const post = community.postsSeenBy(me).find((it) => it.isInCoins && isStranger(it))!;

  await openArena(page, 'Global');
  await scrollToPick(page, post.key);
  await cardOf(page, post.key).getByText(post.owner.username).tap();
  await page.getByTestId('Stats').waitFor();
  return { me, player: post.owner, pickKey: post.key };
}
