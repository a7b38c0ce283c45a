import assert from 'node:assert/strict';
import { setTimeout as pause } from 'node:timers/promises';

import type { BootedPhone, Installation } from './bootPhone';
import { checkStartBudget } from './checkStartBudget';
import { openEveryRoute, openEveryTab, openInnerTabs } from './openEveryScreen';
import { routeParams } from './routeParams';
import { phones } from '../../local_server/accounts/people';
import { controlActions } from '../../local_server/control/controlActions';
import type { LocalServer } from '../../local_server/LocalServer';
import { bankAccount, debitCard } from '../../local_server/shop/paymentTokens';
import { badgesOf } from '../../local_server/social/badges';
import type { Member } from '../../local_server/social/Member';
import { View } from '../../local_server/social/View';
import { isOpen } from '../../local_server/sport/Market';
import { earnThreeResults, earnThreeRewards } from '../earnNotices';

/** With keys, the SDKs of the third-party services are evaluated too, as in a release. */
const SERVICE_KEYS = {
  APP_SENTRY_DSN_KEY: 'https://key@crashes.invalid/1',
  APP_APPSFLYER_CLIENT_KEY: 'key',
  APP_MIXPANEL_CLIENT_KEY: 'key',
  APP_RADAR_CLIENT_KEY: 'key',
};

export const RETURNING_USER = {
  '@installToken': 'phone123',
  '@serverCode': 'prod',
  '@PROP_SPORTS_BOOK_ONBOARD_SCREEN_DISPLAYED': 'true',
  '@PROP_SHOULD_SHOW_ON_BOARDING_TOOLTIPS': true,
};

const FIRST_CARD = /EventsList\.listItem\.0\./;

export interface Walk extends Pick<Installation, 'stored' | 'values'> {
  /** A phone number of the local server's people. */
  readonly signedInAs?: string;
  /** A message that the app may log without failing the walk. */
  readonly expectedWarning?: string;
  /** Called before the app starts. */
  readonly prepare?: (server: LocalServer) => void;
  readonly steps: (phone: BootedPhone, server: LocalServer) => Promise<void>;
}

/** Each walk gets a new server and a new phone. Without `stored`, the app has been used on that phone before. */
export const walks: Readonly<Record<string, Walk>> = {
  'a first start, a sign-in by phone, and a pick at odds from the live feed': {
    stored: {},
    async steps(phone, server) {
      const { platform, find, tap, type, drag, protectedStore, exported } = phone;
      if (platform === 'ios') await tap('GET STARTED');
      await find(FIRST_CARD);
      await drag('How to Play', 600);
      await openEveryRoute(phone, server, 'newcomer');
      const moneylines = server.day.games.flatMap((game) => game.showcase.proposals.filter(isOpen).slice(-1));
      for (const { wire } of moneylines) server.day.moveOdds(wire.proposal_fkey, 777);
      await tap('+ 777');
      await tap('+ 1,000');
      await tap('LOGIN or SIGN UP');
      await tap('Sign In');
      await type('Phone Number', phones.player);
      await tap('Send Code');
      await find('Code');
      await type('Code', server.codes.lastOf(phones.player)!);
      await tap('Continue');
      await tap('SUBMIT');
      await find('Pick Submitted');
      assert.ok(protectedStore.get('refreshToken'), 'The tokens were not stored');
      assert.ok(exported('QuarnWebSocketStats').c_31_frames_in > 0, 'No live frame was read');
      assert.equal(server.book.picks[0]?.coeff, 777);
    },
  },
  "a visitor's start and screens": {
    async steps(phone, server) {
      await phone.find(FIRST_CARD);
      checkStartBudget(phone);
      await openEveryRoute(phone, server, 'visitor');
      await openEveryTab(phone, 'visitor');
    },
  },
  "a player's screens, with the third-party services": {
    signedInAs: phones.verified,
    values: SERVICE_KEYS,
    stored: { ...RETURNING_USER, PROP_CHAT_RULES_ACCEPTANCE_STATE: true },
    prepare: (server) => (server.accounts.ofPhone(phones.verified).paymentTokens = [bankAccount(1)]),
    async steps(phone, server) {
      await phone.find(FIRST_CARD);
      // The gift cards' home loads the brands for the screens that it leads to.
      phone.exported('RootNavigation').push('OffersHomeScreen');
      await phone.find('Bramble & Bean');
      await phone.tap('Back');
      await openEveryRoute(phone, server, 'player');
      await phone.tap('HomeTopTabs.CurrencySwitch');
      await openInnerTabs(phone, ['Prize Play-Through']);
      await phone.tap('HomeTopTabs.CurrencySwitch');
      await openEveryTab(phone, 'player');
    },
  },
  'the terms of use, which only a player who is signing in can load': {
    signedInAs: phones.needsTerms,
    expectedWarning: '[Auth] Profile is incomplete',
    async steps({ find }) {
      await find(/\/u\/tou_session\//);
    },
  },
  'the tabs of the ticket and of the avatar sheet, and the leagues of All Sports': {
    signedInAs: phones.verified,
    async steps(phone) {
      const { find, tap, exported } = phone;
      await find(FIRST_CARD);
      exported('RootNavigation').push('ChangeAvatarScreen');
      await tap('Customize');
      await openInnerTabs(phone, ['Expression', 'Background', 'Pose']);
      await tap('Select Avatar');
      await tap('Back');

      await tap('All Sports');
      await tap(/^College Basketball/);
      await tap(/listItem\.0\..*CardSingleProposal\.0$/);
      await tap(/listItem\.0\..*CardSingleProposal\.2$/);
      await tap('Open ticket');
      await openInnerTabs(phone, ['Straight', 'Parlay', 'SGP+']);
    },
  },
  'a chat: the guidelines, a message and its edit': {
    signedInAs: phones.verified,
    async steps({ find, tap, type, exported }, server) {
      await find(FIRST_CARD);
      exported('RootNavigation').push('ChatScreen', routeParams.ChatScreen(server));
      await tap('I Agree');
      await type('Message', 'Helo');
      await tap('Send');
      await tap('Helo', 300);
      await tap('Edit Message');
      await type('Message', 'Hello');
      await tap('Send');
      await find(/\(Edited\)/);
    },
  },
  'the sheets of a pick and of a badge': {
    signedInAs: phones.verified,
    async steps({ find, tap, drag, settle, exported }, server) {
      const { community, accounts } = server;
      const me = community.memberOf(accounts.ofPhone(phones.verified));
      const isChampion = (member: Member) => badgesOf(member, new View(server, me))[0]!.wins.length > 0;
      const { owner } = community.postsSeenBy(me).find((post) => post.isOpen && isChampion(post.owner))!;
      await find(FIRST_CARD);
      exported('RootNavigation').push('ActivityFeedProfileScreen', { userFKey: owner.key });
      // A scroll that comes before the page's worklets have started does not collapse the header.
      await find('Hit Rate');
      await settle();
      await drag('Badges', -400);
      await tap('Picks');
      await tap('Add reaction');
      await tap('🧊');
      await find('Your reaction: 🧊');

      await tap('Badges');
      // The new page scrolls itself to the collapsed header, and a scroll cancels a press.
      await find(/^Champion/);
      await settle();
      await tap(/^Champion/);
      await find(/^Achievement Badge/);
      await tap('OK');
    },
  },
  "the sheets of a game: the drop-down and a player's lines": {
    signedInAs: phones.verified,
    async steps({ platform, find, tap, scroll, drag, pressBack, settle, exported }, { day }) {
      const first = day.games[0]!;
      const other = day.games.find(
        (it) => it !== first && it.seat.league === first.seat.league && it.phase === 'prematch',
      )!;
      await find(FIRST_CARD);
      exported('RootNavigation').push('MoreMarketsScreen', {
        eventConflictFkey: first.key,
        eventChannelId: first.listing.channel,
      });
      await find('MoreMarketsList');
      await tap('MoreMarketsHeader.toggle');
      if (platform === 'android') {
        // The back button closes the drop-down and leaves the screen open.
        await settle();
        pressBack();
        await settle();
        await tap('MoreMarketsHeader.toggle');
      }
      await tap(`game.${other.key}`);
      await tap(`${other.players[0]!.name}, alternative lines`);
      await tap('Player Rebounds');
      await scroll('AltPlayerPropsModal', 100);
      await settle();
      assert.equal((await find('PlayerHeader')).props.height, 68, 'The header did not shrink');
      await scroll('AltPlayerPropsModal', 0);
      await drag('PlayerHeader', 800);
      await tap('Back');
      await find(FIRST_CARD);
    },
  },
  'a purchase in the store': {
    signedInAs: phones.player,
    async steps({ platform, find, tap, pressBack, settle, whileBusy }, server) {
      await find(FIRST_CARD);
      await tap('tab.COINS');
      await tap('bundle.coins_199');
      await tap(/^Use My Experience Points, /);
      await whileBusy(async () => {
        await tap(/^Use My Experience Points, /);
        await tap('Purchase Now');
      });
      await find(/^You purchased 5,000/);
      await settle();
      if (platform === 'android') pressBack();
      else await tap('Done');
      assert.equal(server.shop.invoices[0]?.state, 'paid');
      // The back button has closed the overlay and has not left the Shop.
      await tap('Claim Free');
    },
  },
  "the Shop's sheets: a cash bundle for XP, and the daily bundle": {
    signedInAs: phones.verified,
    async steps({ platform, find, tap, tapLink, drag, whileBusy }) {
      await find(FIRST_CARD);
      await tap('tab.COINS');
      // Android sells no cash bundles.
      if (platform === 'ios') {
        await tap('bundle.cash_4999');
        await tap('Continue');
        await tap(/^Use My Experience Points, /);
        // The second press is meant for "Continue", and must not spend the points.
        await whileBusy(async () => {
          await tap('Back');
          await tap('Purchase Now');
        });
        await tap('bundle.cash_4999');
        await tap(/^60\.00 Quarn Cash, /);
        await tapLink(/^Larger Quarn Cash bonuses/, 'Learn more');
        await drag('Quarn Cash Play-Through\nExplained', 600);
        await tap('Continue');
        await tap(/^Use My Experience Points, /);
        await tap('Purchase Now');
        await find(/60\.00 FREE Quarn Cash$/);
        await tap('Done');
      }
      await tap('Claim Free');
      await tap('Claim Now');
      await drag('More Daily Bonuses are Available!', 600);
      await tap('Your Daily Quarn');
      await find('More Free Coins');
    },
  },
  'a gift card for a typed amount, and the sheet of a fixed one': {
    signedInAs: phones.verified,
    async steps({ find, tap, drag, exported }, server) {
      await find(FIRST_CARD);
      exported('RootNavigation').push(
        'OffersAvailableGiftCardsScreen',
        routeParams.OffersAvailableGiftCardsScreen(server),
      );
      await tap('PurchaseAmountCard.1000');
      await tap('CONFIRM');
      await drag('Review and Pay', 600);
      await tap('Close');

      exported('RootNavigation').push('OffersPurchaseScreen', routeParams.OffersPurchaseScreen(server));
      await tap('OffersPurchaseTooltip');
      for (const key of ['1', '2', '9', 'Delete', '5', '0']) await tap(key);
      await tap('REVIEW');
      await tap('Pay Now');
      await find('Confirming your transaction...', () => server.giftCards.booked.length > 0);
      server.advance(3000);
      await find(/^Card Number/);
      assert.deepEqual(
        server.giftCards.booked.map(({ cents }) => cents),
        [1250],
      );
    },
  },
  "the redemption form: the hint, every method's fields, a request and its cancel": {
    signedInAs: phones.verified,
    prepare: (server) => (server.accounts.ofPhone(phones.verified).paymentTokens = [debitCard(4242)]),
    async steps({ find, tap, hasReader, type, drag, settle, exported }, { redemptions }) {
      async function changeMethod(label: string) {
        await tap('Select Prize Redemption Method');
        await type('Search', label);
        await tap(label);
      }

      await find(FIRST_CARD);
      exported('RootNavigation').push('MakeWithdrawScreen');
      await tap('Quarn Cash Redemption Terms');
      await drag('Redeemable\nBalance', 600);
      await tap('method.mazooma');
      await tap('OK');
      await changeMethod('Push-to-Debit (Visa Cards Only)');
      await tap(/^Visa, /);
      await changeMethod('Cash App');
      await type('$Cashtag', '$casey');
      await changeMethod('Skrill');
      await find('Skrill Email Address');
      await changeMethod('Bitcoin');
      await tap('Submit');
      // The first tap opens the mark's bubble, and the second closes it.
      const mark = await find('This field is required.');
      await tap(mark);
      await settle();
      await tap(mark);

      await changeMethod('Standard Bank Transfer');
      await type('Enter amount', '60');
      await type('Routing Number', '990104417');
      await type('Account Number', '4471992036');
      await tap('Account Type');
      await tap('Savings');
      await tap('Submit');
      await tap('Proceed');
      await tap('OK');
      assert.equal(redemptions.booked[0]?.order.bank_wire__account_type, 7402);

      exported('RootNavigation').push('UnavailableWithdrawScreen');
      await tap('Cancel Prize Redemption');
      await find(/^Redemption Cancelled/, hasReader);
      await tap('Confirm');
      await find(FIRST_CARD, () => redemptions.booked[0]?.state === 'returned');
    },
  },
  'touches and texts that a busy app gets all at once': {
    signedInAs: phones.verified,
    prepare: (server) => (server.accounts.ofPhone(phones.verified).paymentTokens = [bankAccount(1)]),
    async steps({ find, isTappable, tap, type, whileBusy, exported }, { day, redemptions, book }) {
      function setOdds(coeff: number) {
        for (const { wire } of day.games.flatMap((game) => game.showcase.proposals.filter(isOpen)))
          day.moveOdds(wire.proposal_fkey, coeff);
      }

      await find(FIRST_CARD);
      setOdds(777);
      await tap('+ 777');
      await whileBusy(async () => {
        await tap('SUBMIT');
        setOdds(-900);
        await find('ACCEPT CHANGES');
      });
      // The press on "SUBMIT" must not have accepted odds that the player has not seen.
      await tap('ACCEPT CHANGES');
      await whileBusy(async () => {
        for (const key of ['+ 1,000', '+ 1,000', 'SUBMIT']) await tap(key);
      });
      await find('Pick Submitted');
      assert.equal(book.picks[0]?.stake, 2000);
      await tap('Close');

      exported('RootNavigation').push('DrawerMenuScreen');
      exported('RootNavigation').push('MakeWithdrawScreen');
      await whileBusy(async () => {
        await tap('Back');
        await tap('Back');
      });
      await find('Log Out');

      exported('RootNavigation').push('MakeWithdrawScreen');
      await tap('method.mazooma');
      await whileBusy(async () => {
        await type('Enter amount', '60');
        await tap(/^First Bank/);
        await tap('Submit');
      });
      await find('Cancel', isTappable);
      await whileBusy(async () => {
        await tap('Cancel');
        await tap('Proceed');
      });
      await tap('Submit');
      assert.equal(redemptions.booked.length, 0);
      await tap('Proceed');
      await tap('OK');
      assert.equal(redemptions.booked[0]?.order.amount_in_cents, 6000);

      exported('RootNavigation').push('UnavailableWithdrawScreen');
      await tap('Cancel Prize Redemption');
      await find('Confirm', isTappable);
      await whileBusy(async () => {
        await tap('Back');
        await tap('Confirm');
      });
      await tap('Cancel Prize Redemption');
      assert.notEqual(redemptions.booked[0]?.state, 'returned');
    },
  },
  'a saved bank account is swiped and deleted': {
    signedInAs: phones.verified,
    prepare: (server) => (server.accounts.ofPhone(phones.verified).paymentTokens = [bankAccount(1)]),
    async steps({ find, tap, drag, exported }, { accounts }) {
      await find(FIRST_CARD);
      exported('RootNavigation').push('MakeWithdrawScreen');
      await tap('method.mazooma');
      await drag('First Bank', 0, -150);
      await tap('VerifiedBankItem.delete');
      await find('Submit', () => accounts.ofPhone(phones.verified).paymentTokens.length === 0);
    },
  },
  "the calendar, and a past day's transactions": {
    signedInAs: phones.veteran,
    async steps({ find, tap, exported }) {
      await find(FIRST_CARD);
      exported('RootNavigation').navigate('TransactionsHistoryScreen');
      await tap('Select Date');
      await tap('Previous month');
      await tap(/ 15, \d{4}$/);
      await find(/^\w{3} 15, \d{4}$/);
    },
  },
  "a pod's picks, and the Account tab's Wallet and Rewards": {
    signedInAs: phones.veteran,
    async steps({ find, tap, drag }) {
      await find(FIRST_CARD);
      await tap('HomeTopTabs.CurrencySwitch');
      await tap('Prize Play-Through');
      await tap('View Picks');
      await find(/^pickCard\./);
      await tap('Close picks');

      await tap('tab.PROFILE');
      await tap('Wallet');
      await tap('DebitCard.Quarn Coins');
      await tap('What are Experience Points ?');
      await drag('Currency Details', 800);
      await tap('DebitCard.Experience Points');
      await tap('What is Quarn Cash ?');
      await drag('Currency Details', 800);

      await tap('Rewards');
      await tap('Make Picks');
      // A card's back takes touches only once it has flipped.
      await tap('Earn XP by making picks');
      await tap('Spend');
      await tap('Purchase Coins');
      await find('CashierHeader');
    },
  },
  'the six notices': {
    signedInAs: phones.verified,
    prepare(server) {
      const account = server.accounts.ofPhone(phones.verified);
      earnThreeRewards(server, account);
      earnThreeResults(server, account, 30316);
    },
    async steps({ find, tap, exported }) {
      await find('YOU RECEIVED\n10.00 QUARN CASH');
      exported('SportsBookMonitor').sportsBookForceUpdate();
      // Long enough for the picture's springs to start one another.
      await pause(4000);
      await tap('Collect');
      await find('Bramble & Bean');
      await tap('Wallet');
      await find('Phone Number Not Verified');
      await tap('Close');
      await find('Prize redemption Unsuccessful');
      await tap('Contact Us');
      await find('You have earned');
      await tap('OK');
      await find(/^You completed all challenges/);
      await tap('Done');
      await tap('Back');
      await find('MyProfileScreen');
    },
  },
  'the developer tools': {
    async steps({ find, tap, exported }) {
      await find(FIRST_CARD);
      exported('DevInfoModalService').show();
      await tap('PublicFeedStatsSwitch.toggle');
      await tap('LegacyPublicFeedStats.Requests.toggle');
      await tap('Add New Profile');
      await find('Visual Name');
    },
  },
  "a player's rating, and a log-out, whose question takes no tap at once": {
    signedInAs: phones.player,
    prepare: (server) => controlActions.askForRating.run(server, { account: server.accounts.ofPhone(phones.player) }),
    async steps({ find, tap, tapAtOnce, settle, exported, protectedStore }, server) {
      await find(FIRST_CARD);
      await tap('Yes');
      await find(/^Great!/);
      await tap('Yes');
      await settle();
      assert.equal(server.accounts.ofPhone(phones.player).ratingRecord?.action_code, 147);
      exported('RootNavigation').navigate('DrawerMenuScreen');
      await tap('Log Out');
      await tapAtOnce('Yes');
      await settle();
      assert.ok(protectedStore.get('refreshToken'), 'A double tap has logged out');
      await tap('Yes');
      await find('Sign In');
      assert.ok(!protectedStore.get('refreshToken'), 'The tokens are still stored');
    },
  },
  'a production start, whose crash reporter gets neither URL queries nor a gift card': {
    signedInAs: phones.verified,
    values: { ...SERVICE_KEYS, ENV: 'production' },
    prepare: (server) => (server.location.vendor = 'internal'),
    async steps({ find, tap, settle, breadcrumbs, exported }, server) {
      const receipt = routeParams.TransactionReceiptScreen(server);
      const { card_number } = receipt.transaction.user_gift_card!;
      await find(FIRST_CARD);
      exported('RootNavigation').push('TransactionReceiptScreen', receipt);
      await tap('Copy');
      await find('Copied');
      await tap('Close');
      await settle();
      const recorded = JSON.stringify(breadcrumbs);
      assert.match(recorded, /\/ip\/region_code\//);
      assert.doesNotMatch(recorded, /key=/);
      assert.match(recorded, /TransactionReceiptScreen/);
      assert.doesNotMatch(recorded, new RegExp(card_number));
    },
  },
};
