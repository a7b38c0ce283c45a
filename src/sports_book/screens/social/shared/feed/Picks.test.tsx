import { render, screen } from '@testing-library/react-native';

import { responseOf } from '@/model/protocol/ApiResult';
import { SocialFeedAPI } from '@/server/social/SocialFeedAPI';
import { SocialSetReactionAction } from '@/store/actions/social';
import { AppStore } from '@/store/AppStore';
import { CollapsibleTabs, Tab } from '@/ui/tabs/CollapsibleTabs';
import { connectApp, finish } from '@test/connectApp';
import { Providers } from '@test/renderWithStore';
import { wait } from '@test/screenSteps';

import { Picks } from './Picks';

async function loadProfile() {
  const { server } = await connectApp();
  const request = SocialFeedAPI.safeBackgroundGetUserProfile(server.community.players[0]!.key);
  return { server, feed: responseOf(await finish(request)).feed_response };
}

const show = (feed: Parameters<typeof Picks>[0]['feed_response']) =>
  render(
    <Providers>
      <CollapsibleTabs>
        {[
          <Tab key="Picks" name="Picks">
            <Picks feed_response={feed} />
          </Tab>,
        ]}
      </CollapsibleTabs>
    </Providers>,
  );

test("the profile's picks show with their reactions although the request fails; newer reactions are kept", async () => {
  const { server, feed } = await loadProfile();
  const [reacted, other] = feed.data.filter((pick) => pick.reactions_count > 0);
  const mine = { '🎯': { count: 1, is_mine: true } };
  SocialSetReactionAction.dispatchSetReaction({ pickFKey: reacted!.pick_fkey, mapping: mine });
  server.faults.add({ kind: 'lostRequest', on: 'Activity_Feed_Data' });
  show({ ...feed, data: [reacted!, other!] });
  await wait(500);

  expect(screen.getAllByTestId(/^pickCard\./)).toHaveLength(2);
  expect(AppStore.staticGetState().social.reactions).toEqual({
    [reacted!.pick_fkey]: mine,
    [other!.pick_fkey]: other!.emoji_mapping,
  });
});

test('the first page replaces the empty state, and does not block touches while it loads', async () => {
  const { feed } = await loadProfile();
  show({ ...feed, data: [] });
  expect(screen.getByText('No picks made in the last 14 days.')).toBeTruthy();
  expect(AppStore.staticGetState().coreAppUI.isModalProgressIndicatorVisible).toBe(false);
  await wait(500);
  expect(screen.getByTestId(`pickCard.${feed.data[0]!.pick_fkey}`)).toBeTruthy();
});
