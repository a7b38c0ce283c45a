/*
 * Shows one event's markets and keeps the selected game, the feed's focus and the loading in step.
 * The selection comes from the route or the drop-down; `useShownEvent` turns it into an event and,
 * once a prematch game has started, the live event's key. A change of the focused key makes the
 * loading container call `requestMarkets`, which moves the focus and loads the markets.
 */
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSelector } from 'react-redux';

import type { ScreenProps } from '@/common/navigation/routes';
import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import { FeedFocusUtils } from '@/screens/sports/shared/FeedFocusUtils';
import { AppUtils } from '@/store/AppUtils';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { Screen } from '@/ui/screen/Screen';
import type { RequestResult } from '@/ui/status/errorParams';
import { type LoadingContainerHandle, RegularLoadingContainer } from '@/ui/status/RegularLoadingContainer';

import { GamesDropDown } from './games/GamesDropDown';
import { MoreMarketsHeader } from './header/MoreMarketsHeader';
import { AltPlayerPropsModal, type AltPlayerPropsModalHandle } from './player/AltPlayerPropsModal';
import type { PlayerRequest } from './player/playerMarkets';
import { MoreMarketsTabs } from './tabs/MoreMarketsTabs';
import { useShownEvent } from './useShownEvent';

/** One event with all its markets. The live feed follows that event for as long as the screen is open. */
export function MoreMarketsScreen({ route: { params } }: ScreenProps<'MoreMarketsScreen'>) {
  // Navigating to the open screen replaces its parameters, which overrides the game picked in the drop-down.
  const [picked, setPicked] = useState({ params, key: params.eventConflictFkey });
  // The comparison is by identity. After a pick of 'B' the params match and 'B' holds; a
  // navigation brings a new object, so its key counts in that same render, even if it equals the
  // previous one.
  const selectedKey = picked.params === params ? picked.key : params.eventConflictFkey;
  const { event, channel, isLiveEventFinished, startedKey } = useShownEvent(selectedKey);
  const areMarketsLoaded = useSelector(SportsBookSelectors.makeMoreMarketsLoadingState(event));

  const [isDropDownOpen, setIsDropDownOpen] = useState(false);
  const [isPlayerSheetOpen, setIsPlayerSheetOpen] = useState(false);
  const dropdownSharedValue = useSharedValue(0);
  const container = useRef<LoadingContainerHandle>(null);
  const playerSheet = useRef<AltPlayerPropsModalHandle>(null);
  // For a selected '7_prematch' whose live event has come, this is already '7_inplay', so the
  // request goes out before the selection moves. When the selection follows, the value stays
  // '7_inplay' and no second request starts.
  const focusedKey = startedKey ?? selectedKey;
  // Starts at the first key, so the effect below skips the mount; the container makes the first
  // request itself.
  const requestedKey = useRef(focusedKey);

  // A layout effect, so that a game whose markets are not loaded never shows an empty list first.
  useLayoutEffect(() => {
    if (requestedKey.current === focusedKey) return;
    requestedKey.current = focusedKey;
    void container.current?.handleRequest();
  }, [focusedKey]);
  // The function is returned, not called: it is the cleanup that releases the focus on leaving.
  useEffect(() => FeedFocusUtils.unsubscribeFromFocusedEvent, []);

  // If the user picks another game during the load, `latest` is no longer the `picked` of the
  // render that asked, and the newer choice stays.
  async function followStartedGame(key: string) {
    const result = await FeedFocusUtils.resetFocusedEvent({ conflict_fkey: key });
    // Not earlier: without its markets, the selected tab would disappear for a moment.
    setPicked((latest) => (latest === picked ? { params, key } : latest));
    return result;
  }

  async function requestMarkets(): Promise<RequestResult> {
    // A started game goes first because `event` can be set at the same time, and this is the
    // branch that moves the selection to the live key.
    if (startedKey) return followStartedGame(startedKey);
    if (event) return FeedFocusUtils.resetFocusedEvent(event);
    FeedFocusUtils.unsubscribeFromFocusedEvent();
    return null;
  }

  function showDropDown(isOpen: boolean) {
    if (isOpen) Keyboard.dismiss();
    setIsDropDownOpen(isOpen);
    dropdownSharedValue.set(isOpen ? 1 : 0);
  }

  function pickGame({ conflict_fkey: key }: Data__SB_SportEvent) {
    setPicked({ params, key });
    requestAnimationFrame(() => showDropDown(false));
  }

  const showPlayer = (request: PlayerRequest) => playerSheet.current?.show(request);
  // `isDropDownOpen` can still be true when this turns false, so the content below is hidden from
  // screen readers on both conditions together. Otherwise it would stay hidden with no drop-down
  // over it.
  const hasDropDown = !!channel && !isLiveEventFinished;

  // The player sheet stands outside the layer that `aria-hidden` covers, or it would hide itself
  // on opening. Its key is the prefix, the same for '7_prematch' and '7_inplay', so the sheet is
  // kept when the game starts, while another game gets a fresh one.
  return (
    <View testID="MoreMarketsScreen" style={styles.filling}>
      <View aria-hidden={isPlayerSheetOpen} collapsable={false} style={styles.layer}>
        <MoreMarketsHeader
          event={event}
          channel={channel}
          isLiveEventFinished={isLiveEventFinished}
          dropdownSharedValue={dropdownSharedValue}
          onPress={hasDropDown ? () => showDropDown(!isDropDownOpen) : undefined}
        />
        <View aria-hidden={hasDropDown && isDropDownOpen} collapsable={false} style={styles.layer}>
          <Screen>
            <RegularLoadingContainer
              ref={container}
              isRequestBackground={areMarketsLoaded || isLiveEventFinished || (!!event && !!startedKey)}
              onRequest={requestMarkets}
            >
              <MoreMarketsTabs
                event={event}
                isLiveEventFinished={isLiveEventFinished}
                initialTabIndex={params.initialTabIndex}
                onPlayerPress={showPlayer}
              />
            </RegularLoadingContainer>
          </Screen>
        </View>
        {hasDropDown && (
          <GamesDropDown
            selectedChannel={channel}
            selectedEventId={selectedKey}
            isOpen={isDropDownOpen}
            dropdownSharedValue={dropdownSharedValue}
            setSelectedEvent={pickGame}
            onDropDownHide={() => showDropDown(false)}
          />
        )}
      </View>
      {event && !isLiveEventFinished && (
        <AltPlayerPropsModal
          key={AppUtils.getEventFKeyPrefix(selectedKey)}
          ref={playerSheet}
          event={event}
          onOpenChange={setIsPlayerSheetOpen}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  filling: { flex: 1 },
  // A stacking context, so that nothing inside it covers a later sibling.
  layer: { flex: 1, zIndex: 0 },
});
