/*
 * Shows one of two sets of legacy feed figures in a strip and swaps them on a tap. The view's name
 * is the strip's key, so a swap mounts a new strip that starts with its own reader.
 */
import { useState } from 'react';

import { createRequestCellsReader, readPollingCells } from './statsCells';
import { Strip } from './Strip';

const polling = { name: 'Polling', read: readPollingCells };
/**
 * A function, because each reader keeps the clock readings from its creation; returning to this
 * view takes new ones.
 */
const requests = () => ({ name: 'Requests', read: createRequestCellsReader() });

/** The request counters, and after a tap the statistics of the in-play poll. */
export function LegacyPublicFeedStats({ onCloseMenu }: { readonly onCloseMenu: () => void }) {
  const [view, setView] = useState(requests);
  return (
    <Strip
      key={view.name}
      testID={`LegacyPublicFeedStats.${view.name}`}
      read={view.read}
      isLabelStrong={() => true}
      height={200}
      onPress={() => setView(view === polling ? requests() : polling)}
      onSwitchOff={onCloseMenu}
    />
  );
}
