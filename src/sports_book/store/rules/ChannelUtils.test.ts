import { AdapterSBChannel } from '@/model/config/AdapterSBChannel';
import { AdapterEvent } from '@/model/feed/AdapterEvent';
import { wireChannel } from '@test/fixtures/config';
import { wireEvent } from '@test/fixtures/feed';

import { ChannelUtils } from './ChannelUtils';

const channel = (changes: Parameters<typeof wireChannel>[0]) =>
  AdapterSBChannel.decode(wireChannel(changes), 'channel');
const event = (changes: Parameters<typeof wireEvent>[0]) => AdapterEvent.decode(wireEvent(changes), 'event');

test.each([
  [991, 'Home vs Away', 'h'],
  [993, 'Home vs Away', 'h'],
  [990, 'Away vs Home', 'a'],
])('a channel of type %i shows "%s"', (type, teams, firstLogo) => {
  const game = event({ home_team_logo: 'h', away_team_logo: 'a' });
  expect(ChannelUtils.getEventTeams(game, channel({ type }))).toBe(teams);
  expect(ChannelUtils.getEventLogos(game, channel({ type })).homeTeamLogo).toBe(firstLogo);
});

test.each([
  ['7304', 7304, 'soccer'],
  ['0', null, 'basketball'],
  ['golf', null, 'basketball'],
  [-1, -1, 'basketball'],
])('%j is the skin %j, with the icon %j', (value, skinId, icon) => {
  expect(ChannelUtils.getValidChannelSkinId(value)).toBe(skinId);
  expect(ChannelUtils.extractChannelIconName(skinId)).toBe(icon);
});

test('the events of major and minor leagues are counted apart', () => {
  const data = [1, 2, 0, 1].map((all_sports_level, id) => channel({ id: id + 1, all_sports_level }));
  const group = { data, skinId: 7304, eventsCountPerLeague: [5, 6, 7, 0], totalCount: 18 };
  expect(ChannelUtils.extractMajorLeaguesEventsCount(group)).toEqual([5, 0]);
  expect(ChannelUtils.extractMinorLeaguesEventsCount(group)).toEqual([6]);
});

test('a league enters the menu with its first event and leaves a day after its last', () => {
  const leagues = [
    channel({ id: 1, skin_id: 7304 }),
    channel({ id: 2, skin_id: 7301 }),
    channel({ id: 3, skin_id: 7301 }),
  ];
  const menuAt = (now: number, ...channelIds: number[]) => {
    jest.spyOn(Date, 'now').mockReturnValue(now);
    const events = channelIds.map((channel_id) => event({ channel_id }));
    return ChannelUtils.initPremMatchChannels(events, leagues).map((group) =>
      group.data.map(
        (league) => `${league.id}: ${ChannelUtils.getLeaguesCount([league], group)} of ${group.totalCount}`,
      ),
    );
  };

  expect(menuAt(1000, 1, 2, 2)).toEqual([['2: 2 of 2'], ['1: 1 of 1']]);
  expect(menuAt(2000, 2, 2, 3)).toEqual([['2: 2 of 3', '3: 1 of 3'], ['1: 0 of 0']]);
  expect(menuAt(86_401_999, 2, 3)).toHaveLength(2);
  expect(menuAt(86_402_000, 2, 3)).toHaveLength(1);
});
