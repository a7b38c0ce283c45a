// Must be first: the frame codecs need it when they load.
import '../engines/hermesGlobals';

import { fromByteArray, toByteArray } from 'base64-js';
import { mapValues } from 'es-toolkit/object';
import { legacy_createStore } from 'redux';

import { PickType, TorvelProtocolVersion } from '@/common/codes/AppEnumerations';
import { AdapterFeedDiffUpdate } from '@/model/feed/AdapterFeedDiffUpdate';
import { AdapterQCMProtocolResponseSlots } from '@/model/protocol/AdapterQCMProtocolResponseSlots';
import { type FrameCodec, frameCodecs } from '@/server/live/frameCodecs';
import { CoreUpdateCartItemAction, CoreUpdateTicketPickTypeAction } from '@/store/actions/cart';
import { CoreInjectProtocolSlotsAction, CoreTorvelSubfeedsUpdateAction } from '@/store/actions/serverState';
import { AppStore } from '@/store/AppStore';
import { Data__SB_ShoppingCartProposalItem } from '@/store/records/ShoppingCartProposalItem';
import { type AppState, rootReducer } from '@/store/rootReducer';
import { ProposalUtils } from '@/store/rules/ProposalUtils';
import { SportsBookSelectors as Select } from '@/store/selectors/SportsBookSelectors';

import { eventKey, FEWEST_EVENTS, firstReply, frame } from './evening';
import { bestTimes, bytesInUse, report } from '../engines/measure';

const EVENTS = 300;
/**
 * Five events with four showcase markets each and two cells per market: 5 × 4 × 2 = 40.
 */
const CELLS_IN_SIGHT = 40;
const LEGS = 4;
const FRAMES_PER_RUN = 20;

type Selector = (state: AppState) => unknown;

/** The odds cells of an event's card. */
function cellsOf(event: number) {
  // The shelves tell which proposals a card shows, and the `proposals` map holds their records. A
  // proposal missing from the map adds no cell, as `flatMap` drops the empty array.
  const { bet_supermarket, proposals } = AppStore.staticGetState().sportsBook;
  const markets = bet_supermarket.shelves_by_conflict_fkey.get(eventKey(event))?.markets ?? [];
  return markets
    .filter(ProposalUtils.isMarketShowcase)
    .flatMap((market) => ProposalUtils.getProposalsFromSingleMarket(market).slice(0, 2))
    .flatMap((cell) => proposals.get(cell.proposal_fkey) ?? []);
}

/** The selectors that the visible cells and an open ticket run after every store update. */
function selectorsOnScreen(): Selector[] {
  const cells = [0, 1, 2, 3, 4].flatMap(cellsOf);
  const legs = Object.values(Select.getCartItems(AppStore.staticGetState()));
  // A store that loaded only in part would make the timings look better, so the counts must match
  // exactly.
  if (cells.length !== CELLS_IN_SIGHT || legs.length !== LEGS) throw new Error('The evening did not reach the store');
  // The factories run once per evening; the timed code only calls the selectors they returned.
  return [
    ...cells.flatMap(({ proposal_fkey, global_parlay_set_check__fkey: event, global_radio_set_check__fkey: group }) => [
      Select.makeMainBetProposal(proposal_fkey, event),
      Select.isOptionSelectedFactory(proposal_fkey, group),
      Select.getIsBetsCountOver,
      Select.getCurrencyMode,
    ]),
    ...legs.flatMap((leg) => [
      Select.makeSelectionCoeffConfig(leg),
      Select.makeSelectionNameChangeConfig(leg),
      Select.makeSelectionForReplacement(leg),
      Select.makeIsSingleSelectionInvalid(leg),
      Select.makeStraightSelectionPayoutAmount(leg.group_id),
    ]),
    Select.getHaveOddsChangedState,
    Select.isShoppingCartUnavailable,
    Select.getCartRawTotalByPickType,
    Select.getParlayTotalCoeff,
    Select.getParlayCartTotalPayout,
    Select.getIsCartPaxPayoutExceeded,
    Select.getIsCartBalanceExceededByPickType,
    Select.getShouldUpdateSGPCoeff,
  ];
}

const receiveSlots = (text: string) =>
  CoreInjectProtocolSlotsAction.dispatchInjectProtocolSlots(
    AdapterQCMProtocolResponseSlots.decode(JSON.parse(text), 'slots'),
  );

/** Loads an evening and fills the ticket. Returns a function that resets the store to that state. */
function openEvening(events: number) {
  // The dispatches below go to the connected store, so an empty one is connected first.
  AppStore.connect(legacy_createStore(rootReducer));
  receiveSlots(JSON.stringify(firstReply(events)));
  const { events: listed } = AppStore.staticGetState().sportsBook;
  // Each of the first four events gives its first cell to the ticket as one leg.
  listed.slice(0, LEGS).forEach((event, index) => {
    const [proposal] = cellsOf(index);
    if (proposal)
      CoreUpdateCartItemAction.dispatchToggleCartItem(new Data__SB_ShoppingCartProposalItem(event, proposal));
  });
  CoreUpdateTicketPickTypeAction.dispatchUpdateTicketPickType(PickType.CONST_82_PARLAY);

  // Redux states must not be mutated, so this snapshot stays as it is and can start any number of
  // stores.
  const opened = AppStore.staticGetState();
  // Made while this evening is still connected, since the cells and legs are read from the current
  // state.
  const selectors = selectorsOnScreen();
  return () => {
    const store = legacy_createStore(rootReducer, opened);
    AppStore.connect(store);
    // Subscribers run after every dispatch, so the time of a frame includes these selectors.
    store.subscribe(() => {
      const state = store.getState();
      for (const select of selectors) select(state);
    });
  };
}

const decode = (text: string) => AdapterFeedDiffUpdate.decode(JSON.parse(text).inplay_subfeeds_update, 'frame');

function receive(text: string) {
  // Compared by identity afterwards: a frame that the store ignored leaves the same map and would
  // be timed as a very fast one.
  const before = Select.getProposalsMap(AppStore.staticGetState());
  CoreTorvelSubfeedsUpdateAction.dispatchTorvelSubfeedsUpdate({
    prematch_conflicts: null,
    inplay_conflicts: null,
    prematch_subfeeds_update: null,
    inplay_subfeeds_update: decode(text),
  });
  if (Select.getProposalsMap(AppStore.staticGetState()) === before) throw new Error('A frame changed no odds');
}

/** Milliseconds per frame. */
function timeFrames() {
  // Opening the second evening leaves its store connected, so each run must begin with the rewind
  // function of its own evening.
  const evenings = { large: openEvening(EVENTS), small: openEvening(FEWEST_EVENTS) };
  return [1, 10, 60].map((markets) => {
    // Built ahead of the timing, so the cost of generating frames isn't counted.
    const texts = Array.from({ length: FRAMES_PER_RUN }, (_, number) => frame(number, markets));
    const playFrom = (rewind: () => void) => () => {
      // Every run applies revisions 2 to 21 to a store that holds revision 1, not to one that
      // already has them.
      rewind();
      texts.forEach(receive);
    };
    // React Native gets a binary frame from native code as base64, and decodes that in JavaScript.
    const playFromSocket = (codec: FrameCodec) => {
      // Encoding is the sender's share and stays outside the returned function.
      const frames = texts.map((text) => fromByteArray(codec.encode(text)));
      return () => {
        evenings.large();
        for (const base64 of frames) receive(codec.decode(toByteArray(base64)));
      };
    };
    const times = bestTimes({
      parse: () => texts.forEach((text) => JSON.parse(text)),
      decoded: () => texts.forEach(decode),
      whole: playFrom(evenings.large),
      wholeWithFewEvents: playFrom(evenings.small),
      compressed: playFromSocket(frameCodecs[TorvelProtocolVersion.CONST_701_GZIP_SERIALIZED_JSON]),
      plain: playFromSocket(frameCodecs[TorvelProtocolVersion.CONST_0_PLAIN_TEXT_SERIALIZED_JSON]),
    });
    // A run plays 20 frames, so 5 ms become 0.25 ms per frame.
    return { markets, ...mapValues(times, (millis) => millis / FRAMES_PER_RUN) };
  });
}

/** Milliseconds for a poll that sends the whole list of events again, unchanged. */
function timeEventList() {
  // The second call connects a store with the opened evening and subscribes its selectors.
  openEvening(EVENTS)();
  const text = JSON.stringify({ active_inplay_conflicts: firstReply(EVENTS).active_inplay_conflicts });
  return bestTimes({
    parse: () => JSON.parse(text),
    whole: () => receiveSlots(text),
  });
}

function measureMemory() {
  openEvening(EVENTS)();
  let played = 0;
  const bytesAfter = (frames: number) => {
    // `played` carries on between calls, so the second adds 9,000 frames to the first 1,000. Each
    // text is generated when needed and not collected in a list, which would add to the bytes in
    // use.
    while (played < frames) receive(frame(played++, 10));
    return bytesInUse();
  };
  return { after1000: bytesAfter(1000), after10000: bytesAfter(10_000) };
}

const figures = { frames: timeFrames(), eventList: timeEventList(), memory: measureMemory() };
/**
 * `store.ts` prints the figures by this type, so a name changed here shows up there as a type
 * error.
 */
export type StoreFigures = typeof figures;

report(figures);
