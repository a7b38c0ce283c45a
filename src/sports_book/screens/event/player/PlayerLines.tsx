/*
 * Shows one player's alternative markets: a header, a tab for each market name and the odds rows
 * of the selected tab. The market layouts in the store are narrowed to the player, grouped by name
 * and turned into tabs, and the selected tab's name picks the group that `Lines` renders. The
 * container makes the request, while the markets themselves are read from the store.
 */
import { useLayoutEffect, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { useSelector } from 'react-redux';

import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import { MarketProposals } from '@/screens/event/markets/MarketProposals';
import { MoreMarketUtils } from '@/screens/event/markets/MoreMarketUtils';
import { FeedFocusUtils } from '@/screens/sports/shared/FeedFocusUtils';
import { PublicCoreApi } from '@/server/api/PublicCoreApi';
import type { AppState } from '@/store/rootReducer';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { ListEmpty } from '@/ui/status/ListEmpty';
import { RegularLoadingContainer } from '@/ui/status/RegularLoadingContainer';
import { TabFilter } from '@/ui/tabs/TabFilter';

import { PlayerHeader } from './PlayerHeader';
import { type MarketsByName, playerMarketsOf, type PlayerRequest, playerTabsOf } from './playerMarkets';

interface Props {
  readonly event: Data__SB_SportEvent;
  readonly request: PlayerRequest;
  readonly scrollOffset: SharedValue<number>;
}

/** The content of the player sheet. The live feed follows the player for as long as this is mounted. */
export function PlayerLines({ event, request: { playerFkey, playerName, marketName }, scrollOffset }: Props) {
  const eventKey = event.conflict_fkey;
  // A layout effect, because the container's request must already name the player.
  useLayoutEffect(() => FeedFocusUtils.focusPlayer(eventKey, playerFkey), [eventKey, playerFkey]);

  // One selector per event; making it in the render itself would hand `useSelector` a new function
  // each time.
  const selectMarkets = useMemo(() => SportsBookSelectors.makeMarketLayouts(eventKey), [eventKey]);
  const byName = playerMarketsOf(useSelector(selectMarkets), playerFkey);
  // A player who is not in the store has no image, and the header then leaves the portrait out.
  const image = useSelector((state: AppState) => CoreSelectors.players(state)[playerFkey]?.image);

  const tabs = playerTabsOf(byName, marketName);
  // The pressed market if the player has it, otherwise the first one that qualifies for a tab, or
  // undefined while there are no tabs.
  const defaultName = tabs.at(0)?.value;
  // The choice is stored with the default under which it was made, so that a new default can be
  // told from a new choice.
  const [choice, setChoice] = useState({ defaultName, name: defaultName });
  // If the tabs began with Points and the pressed market Rebounds arrives later, the default
  // changes and the selection moves to Rebounds, even after a manual choice. An undefined default
  // is skipped, so the choice survives while the markets are absent.
  if (defaultName && defaultName !== choice.defaultName) setChoice({ defaultName, name: defaultName });
  // When the chosen tab disappears, the first one stands in. The choice itself is kept and applies
  // again if the tab returns under the same default.
  const selected = tabs.find(({ value }) => value === choice.name) ?? tabs.at(0);

  return (
    <RegularLoadingContainer
      isRequestBackground={byName.size > 0}
      onRequest={() => PublicCoreApi.safeBackgroundLoadAltPlayerProps()}
      loadingContainerStyle={styles.status}
      errorLayoutStyle={{ container: styles.status }}
    >
      <PlayerHeader name={playerName} image={image} tabLabel={selected?.label} scrollOffset={scrollOffset} />
      <TabFilter
        data={tabs}
        selectedValue={selected}
        onPress={({ value }) => setChoice({ defaultName, name: value })}
      />
      {byName.size === 0 && <ListEmpty type="altProps" containerStyle={styles.status} />}
      {selected && <Lines event={event} byName={byName} name={selected.value} />}
    </RegularLoadingContainer>
  );
}

interface LinesProps extends Pick<Props, 'event'> {
  readonly byName: MarketsByName;
  readonly name: string;
}

/** Only the odds rows, rendered in place because the sheet does the scrolling. */
function Lines({ event, byName, name }: LinesProps) {
  // Computed once on mount from the player's markets under all names, so switching tabs does not
  // reset it.
  const [collapsed] = useState(() => MoreMarketUtils.initiallyCollapsed([...byName.values()]));
  const rows = MoreMarketUtils.mapMarketsToSectionListData(byName.get(name), event, collapsed);
  // Rows without `data` give false, which React does not render, but they still count in the index
  // that `isLast` compares.
  return rows.map(
    (row, index) => 'data' in row && <MarketProposals key={row.key} row={row} isLast={index === rows.length - 1} />,
  );
}

// The sheet's content reaches below the screen, so the middle of the visible part is higher up.
const styles = StyleSheet.create({ status: { paddingBottom: 100 } });
