import { MultiColorSeparator } from '@/ui/layout/MultiColorSeparator';
import { Screen } from '@/ui/screen/Screen';

import { SportsBookSearchHeader } from './search/SportsBookSearchHeader';
import { useEventSearch } from './search/useEventSearch';
import { EventsList } from './shared/EventsList';

const listProps = { contentContainerStyle: { paddingTop: 20 } };

/** Finds the games of a team, whatever their channel. */
export function SearchEventScreen() {
  const { text, events, search } = useEventSearch();
  return (
    <>
      <SportsBookSearchHeader canClear={text !== ''} onChangeText={search} />
      <Screen testID="SearchEventScreen" keyboardSafe keyboardOffset="big" withBottomShadow>
        <MultiColorSeparator />
        <EventsList
          // Each search opens at its top.
          key={text}
          testID="SearchEventScreen.EventsList"
          events={events}
          listProps={listProps}
        />
      </Screen>
    </>
  );
}
