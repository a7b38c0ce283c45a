import { act, fireEvent, render, screen, within } from '@testing-library/react-native';

import * as clipboard from '@/common/device/clipboard';
import { SnackBarService } from '@/common/overlays/SnackBarService';
import { AdapterSBPick } from '@/model/picks/AdapterSBPick';
import { AdapterQSMGetUserProfileResponse } from '@/model/social/AdapterQSMGetUserProfileResponse';
import { AdapterQSMQSMobileDataActivityFeedItem, type EmojiMapping } from '@/model/social/feed';
import { readSharedPick, toSharedPickText } from '@/model/social/sharedPicks';
import { AppSetUserAccountAction } from '@/store/actions/account';
import { SocialPopulateReactionsAction, SocialSetUserAction } from '@/store/actions/social';
import { AppStore } from '@/store/AppStore';
import { wirePick, type WirePick } from '@test/fixtures/picks';
import { wireFeedPick, wireFeedSelection, wireSocialUser, wireUserProfile } from '@test/fixtures/social';
import { openStore, receive } from '@test/fixtures/store';
import { Providers } from '@test/renderWithStore';
import { shownTexts } from '@test/shownTexts';

import { Card } from './Card';

const reactions: EmojiMapping = { '🔥': { count: 3, is_mine: true }, '👏': { count: 1, is_mine: false } };
const pods = [
  { pod_fkey: 'a', v_info: 'Bonus', v_sub_info: '{2000} {20000} in {7d}, 30', risk_amount: 600 },
  { pod_fkey: 'b', v_info: 'Gift', v_sub_info: '', risk_amount: 500 },
];

const ownCard = (changes: Partial<WirePick>, emoji_mapping: EmojiMapping | null = null) => (
  <Card
    pick={{ ...AdapterSBPick.decode(wirePick(changes), 'pick'), emoji_mapping }}
    isHeaderSimplified
    isOwnPickFooter
  />
);

function show(card: React.JSX.Element, shouldSetAuthenticatedFlag = true) {
  AppStore.staticDispatch({ type: AppSetUserAccountAction.type, payload: { shouldSetAuthenticatedFlag } });
  SocialPopulateReactionsAction.dispatchPopulateReactions({ 900: reactions, qobj__sb_user_pick__77: reactions });
  render(card, { wrapper: Providers });
}

function othersReactions() {
  const row = screen.queryByTestId('CardAllReactions');
  return row
    ? within(row)
        .getAllByText(/./)
        .flatMap(({ children }) => children)
        .join(' ')
    : '';
}

beforeEach(() => openStore());

test('a cash pick that is shared in a chat names no amounts, and none of an older message show', () => {
  const pick = AdapterSBPick.decode(wirePick({ currency: 331, risk_amount: 7700, payout_amount: 8800 }), 'pick');
  const text = toSharedPickText(pick);
  expect(text).not.toMatch(/7700|8800/);
  for (const carried of [pick, JSON.parse(text)]) {
    show(<Card pick={readSharedPick(carried, 'qobj__sb_user_profile__1')!} isHeaderSimplified />);
    expect(shownTexts().join()).toContain('Moneyline'.toUpperCase());
    expect(shownTexts().join()).not.toMatch(/Risk|Payout/);
    screen.unmount();
  }
});

test.each([
  [333, '1,100', '2,100'],
  [331, '11.00', '21.00'],
] as const)('a pick in currency %s risks %s and pays %s', (currency, risk, payout) => {
  show(ownCard({ currency }));
  expect(screen.getByText(`Risk: ${risk}`)).toBeOnTheScreen();
  expect(screen.getByText(`Payout: ${payout}`)).toBeOnTheScreen();
});

test.each([
  ["the other players' reactions", reactions, true, '🔥 2 👏 1'],
  ['no reactions if it came with an empty mapping', {}, true, ''],
  ['no reactions if the user has switched them off', reactions, false, ''],
])('an own pick shows %s', (_, mapping, show_personal_pick_reactions, shown) => {
  const profile = wireSocialUser({ show_personal_pick_reactions });
  show(ownCard({}, mapping));
  const reply = AdapterQSMGetUserProfileResponse.decode(wireUserProfile({ profile }), 'reply');
  act(() => void SocialSetUserAction.dispatchGetSocialUser(reply));
  expect(othersReactions()).toBe(shown);
});

test('the pods of a cash pick open on a press, and close when the card is reused', () => {
  const cashPick = { currency: 331, play_through_data: { pods } } as const;
  show(ownCard(cashPick));
  expect(screen.queryByText('Bonus')).toBeNull();
  fireEvent.press(screen.getByRole('button', { expanded: false, name: /Risk/ }));
  expect(screen.getByText('20.00 200.00 in 7d, 30')).toBeOnTheScreen();
  expect(shownTexts().slice(-6)).toEqual(['Bonus', '20.00', '200.00', '6.00', 'Gift', '5.00']);

  screen.rerender(ownCard({ ...cashPick, id: 901 }));
  expect(screen.queryByText('Bonus')).toBeNull();
  screen.rerender(ownCard({ ...cashPick, currency: 333 }));
  expect(screen.queryByRole('button', { name: /Risk/ })).toBeNull();
});

test.each([true, false])('the bare id is confirmed only if the clipboard took it: %s', async (isTaken) => {
  const write = jest.spyOn(clipboard, 'setClipboardText').mockResolvedValue(isTaken);
  const snackBar = { show: jest.fn() };
  SnackBarService.snackBarRef.current = snackBar;
  show(ownCard({}));
  await act(async () => fireEvent.press(screen.getByText('Pick ID: 900')));
  expect(write).toHaveBeenLastCalledWith('900');
  expect(snackBar.show.mock.calls).toEqual(isTaken ? [[{ message: 'Copied Pick ID' }]] : []);
});

describe('a feed pick', () => {
  const feedCard = () => {
    const wire = wireFeedPick({ copy_count: 1250, selections: [wireFeedSelection({ conflict_fkey: 'A' })] });
    return <Card pick={AdapterQSMQSMobileDataActivityFeedItem.decode(wire, 'pick')} />;
  };
  const controls = () => screen.getAllByRole('button').flatMap(({ props }) => props.accessibilityLabel ?? []);

  test('offers a visitor no controls', () => {
    show(feedCard(), false);
    expect(controls()).toEqual([]);
    expect(othersReactions()).toBe('🔥 2 👏 1');
  });

  test('loses its copy controls when its game starts', () => {
    show(feedCard());
    expect(controls()).toEqual(['Your reaction: 🔥', 'Copy pick', 'Copied by 1.2k']);
    act(() => receive({ active_prematch_conflicts: [] }));
    expect(controls()).toEqual(['Your reaction: 🔥']);
  });
});
