import { useEffect, useMemo, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import type { Data__SB_Channel } from '@/model/config/AdapterSBChannel';
import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import { DROP_DOWN_SLIDE_MILLIS, HeaderDropDown } from '@/screens/sports/shared/HeaderDropDown';
import { AppUtils } from '@/store/AppUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { createSelector } from '@/store/selectors/createSelector';
import { MultiColorSeparator } from '@/ui/layout/MultiColorSeparator';

import { BOTTOM_SPACING, contentHeightOf, gameEntriesOf } from './gameEntries';
import { GamesDropDownList } from './GamesDropDownList';

interface Props {
  readonly selectedChannel: Data__SB_Channel;
  readonly selectedEventId: string;
  readonly isOpen: boolean;
  readonly dropdownSharedValue: SharedValue<number>;
  readonly setSelectedEvent: (event: Data__SB_SportEvent) => void;
  readonly onDropDownHide: () => void;
}

const makeSelectContentHeight = (channelId: number) =>
  createSelector([CoreSelectors.Events.rawEvents], (events) =>
    contentHeightOf(gameEntriesOf(events.filter((event) => event.channelId === channelId))),
  );

/** Stays true after `isOpen` until the panel has slid away. */
function useIsOnScreen(isOpen: boolean) {
  const [isOnScreen, setIsOnScreen] = useState(isOpen);
  if (isOpen && !isOnScreen) setIsOnScreen(true);
  useEffect(() => {
    if (isOpen) return;
    const timer = setTimeout(() => setIsOnScreen(false), DROP_DOWN_SLIDE_MILLIS);
    return () => clearTimeout(timer);
  }, [isOpen]);
  return isOnScreen;
}

/** The games of a league. While closed it is an empty box of the right height, so scores do not re-render it. */
export function GamesDropDown({ selectedChannel: channel, isOpen, ...props }: Props) {
  const selectContentHeight = useMemo(() => makeSelectContentHeight(channel.id), [channel.id]);
  const contentHeight = useSelector(selectContentHeight);
  const isOnScreen = useIsOnScreen(isOpen);
  const insets = useSafeAreaInsets();

  const maxHeight = AppUtils.deviceHeight - AppTheme.HEADER_HEIGHT;
  const screenEdge = AppUtils.isPlatformAndroid ? (StatusBar.currentHeight ?? 0) + BOTTOM_SPACING : insets.bottom;

  return (
    <HeaderDropDown
      sharedValue={props.dropdownSharedValue}
      translateY={AppTheme.HEADER_HEIGHT}
      onHide={props.onDropDownHide}
    >
      <View testID="GamesDropDown" aria-hidden={!isOpen} style={{ height: Math.min(contentHeight, maxHeight) }}>
        {isOnScreen && (
          <GamesDropDownList
            channel={channel}
            selectedEventId={props.selectedEventId}
            isOpen={isOpen}
            bottomSpacing={contentHeight > maxHeight ? screenEdge : BOTTOM_SPACING}
            onEventPress={props.setSelectedEvent}
          />
        )}
        <MultiColorSeparator style={styles.separator} />
      </View>
    </HeaderDropDown>
  );
}

const styles = StyleSheet.create({ separator: { position: 'absolute' } });
