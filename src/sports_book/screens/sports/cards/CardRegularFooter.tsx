import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { EventChannel } from '@/screens/sports/shared/EventChannel';

import { CardBottomRightInfo } from './CardBottomRightInfo';
import { CardNote } from './CardNote';
import { CARD_FOOTER_HEIGHT } from './SharedCardContainer';

interface Props {
  readonly eventConflictFkey: string;
  readonly eventNote: string;
  readonly marketsCount: number;
  readonly channelId: number;
  readonly testID: string;
}

export const CardRegularFooter = memo(function CardRegularFooter({ eventNote, testID, ...link }: Props) {
  return (
    <>
      <CardNote note={eventNote} />
      <View style={styles.row}>
        <EventChannel testID={`${testID}.EventChannel`} channelId={link.channelId} />
        <CardBottomRightInfo {...link} testID={`${testID}.CardBottomRightInfo`} />
      </View>
    </>
  );
});

const styles = StyleSheet.create({ row: { height: CARD_FOOTER_HEIGHT, flexDirection: 'row', paddingRight: 10 } });
