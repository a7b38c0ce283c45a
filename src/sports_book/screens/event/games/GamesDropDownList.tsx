import { FlashList, type FlashListRef, type ListRenderItem } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { shallowEqual, useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import type { Data__SB_Channel } from '@/model/config/AdapterSBChannel';
import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import { AppUtils } from '@/store/AppUtils';
import type { AppState } from '@/store/rootReducer';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { useStableHandler } from '@/ui/hooks/useStableHandler';
import { ChannelIcon } from '@/ui/icons/ChannelIcon';
import { Text } from '@/ui/text/Text';

import { gameEntriesOf, type GameEntry, SUBHEADER_HEIGHT } from './gameEntries';
import { GameRow } from './GameRow';

interface Props {
  readonly channel: Data__SB_Channel;
  readonly selectedEventId: string;
  readonly isOpen: boolean;
  readonly bottomSpacing: number;
  readonly onEventPress: (event: Data__SB_SportEvent) => void;
}

const keyOf = (entry: GameEntry) => entry.key;
const typeOf = (entry: GameEntry) => entry.type;

export function GamesDropDownList({ channel, selectedEventId, isOpen, bottomSpacing, onEventPress }: Props) {
  const events = useSelector(
    (state: AppState) => CoreSelectors.Events.rawEvents(state).filter((event) => event.channelId === channel.id),
    shallowEqual,
  );
  const entries = gameEntriesOf(AppUtils.sortEvents(events));
  const list = useRef<FlashListRef<GameEntry>>(null);
  const [isLaidOut, setIsLaidOut] = useState(false);
  const onPress = useStableHandler(onEventPress);

  const jumpToSelected = useEffectEvent(() => {
    const view = list.current;
    const index = entries.findIndex(({ key }) => key === selectedEventId);
    // A list that cannot scroll would still pin the sub-header of the row that it was asked to scroll to.
    if (!view || index < 0 || view.getChildContainerDimensions().height <= view.getWindowSize().height) return;
    void view.scrollToIndex({ index, viewOffset: -SUBHEADER_HEIGHT, animated: false });
  });
  useEffect(() => {
    if (isOpen && isLaidOut) jumpToSelected();
  }, [isOpen, isLaidOut]);

  const renderItem: ListRenderItem<GameEntry> = ({ item, target }) =>
    item.type === 'subHeader' ? (
      <SubHeader channel={channel} isLive={item.isLive} isPinnedCopy={target === 'StickyHeader'} />
    ) : (
      <GameRow event={item.event} isSelected={item.key === selectedEventId} onPress={onPress} />
    );

  return (
    <FlashList
      ref={list}
      data={entries}
      renderItem={renderItem}
      keyExtractor={keyOf}
      getItemType={typeOf}
      stickyHeaderIndices={entries.flatMap(({ type }, index) => (type === 'subHeader' ? index : []))}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingBottom: bottomSpacing }}
      onLoad={() => setIsLaidOut(true)}
    />
  );
}

interface SubHeaderProps extends Pick<Props, 'channel'> {
  readonly isLive: boolean;
  readonly isPinnedCopy: boolean;
}

const SubHeader = ({ channel, isLive, isPinnedCopy }: SubHeaderProps) => (
  <View aria-hidden={isPinnedCopy} style={styles.subHeader}>
    <ChannelIcon skinId={channel.skin_id} color="cyan" isGlowVisible />
    <Text role="heading" size={11}>
      {channel.visualName}
      <Text size="inherit" color={isLive ? 'primary' : 'inherit'}>
        {isLive ? ' In-Play' : ' Prematch'}
      </Text>
    </Text>
  </View>
);

const styles = StyleSheet.create({
  subHeader: {
    height: SUBHEADER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 15,
    backgroundColor: AppTheme.colors.purple,
  },
});
