import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChannelSkins } from '@/common/codes/AppEnumerations';
import { ChannelIcon } from '@/ui/icons/ChannelIcon';
import { Text } from '@/ui/text/Text';

import { useChannel } from './useChannel';

interface Props {
  readonly channelId?: number;
  /** Overrides the channel's own name. */
  readonly channelName?: string;
  readonly isChannelIconShown?: boolean;
  readonly testID?: string;
}

/** The icon and the short name of a channel. It takes the free width of its row. */
export const EventChannel = memo(function EventChannel({ isChannelIconShown = true, testID, ...props }: Props) {
  const channel = useChannel(props.channelId);
  const skinId = channel?.skin_id || ChannelSkins.SB_CHANNEL_ICON_7300_HOME;
  return (
    <View testID={testID && `${testID}.container`} style={styles.row}>
      {isChannelIconShown && <ChannelIcon skinId={skinId} color="secondaryParagraph" />}
      <Text
        testID={testID && `${testID}.channelName`}
        size={12}
        color="secondaryParagraph"
        numberOfLines={1}
        style={styles.name}
      >
        {props.channelName || channel?.name_type_2}
      </Text>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: 5, paddingLeft: 15 },
  name: { flexShrink: 1 },
});
