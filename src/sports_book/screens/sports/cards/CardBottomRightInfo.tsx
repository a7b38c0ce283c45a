import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { AppUtils } from '@/store/AppUtils';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';

import { EventLink } from './EventLink';

interface Props {
  readonly marketsCount: number;
  readonly eventConflictFkey: string;
  readonly channelId: number;
  readonly testID: string;
}

/** How many markets the event has, as a link to them. */
export const CardBottomRightInfo = memo(function CardBottomRightInfo({ marketsCount, ...link }: Props) {
  if (marketsCount === 0) return null;
  const label = `${marketsCount} ${AppUtils.pluraliseS(marketsCount, 'market')}`;
  return (
    <EventLink {...link} accessibilityLabel={label} style={styles.row}>
      <Text size={12} color="secondaryParagraph">
        {marketsCount}
      </Text>
      <Icon iconName="chevron-right" size={10} color="secondaryParagraph" />
    </EventLink>
  );
});

const styles = StyleSheet.create({
  row: { height: 30, minWidth: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 5 },
});
