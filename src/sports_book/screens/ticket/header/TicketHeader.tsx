import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import { TicketType } from '@/screens/ticket/TicketType';
import { useTicketTypeAsState } from '@/screens/ticket/useTicketTypeAsState';
import { Text } from '@/ui/text/Text';

import { FullHeightHeader } from './FullHeightHeader';
import { HeaderWrapper } from './HeaderWrapper';
import { useAutomaticPickType } from './useAutomaticPickType';

const QuickPickHeader = ({ onPress }: { readonly onPress: () => void }) => (
  <HeaderWrapper onPress={onPress}>
    <Text role="heading" size={16} weight="bold" color="purple" style={styles.title}>
      Quick Pick
    </Text>
  </HeaderWrapper>
);

interface Props {
  readonly ticketTypeSharedValue: SharedValue<TicketType>;
  readonly onPress: () => void;
  readonly testID?: string;
}

/** Always mounted, so that the pick type follows the legs even while no bar is shown. */
export const TicketHeader = memo(function TicketHeader({ ticketTypeSharedValue, onPress, testID }: Props) {
  const ticketType = useTicketTypeAsState(ticketTypeSharedValue);
  const choosePickType = useAutomaticPickType();
  return (
    <View testID={testID}>
      {ticketType === TicketType.QUICK_PICK && <QuickPickHeader onPress={onPress} />}
      {ticketType === TicketType.FULL_HEIGHT && (
        <FullHeightHeader onPress={onPress} onPickTypeChange={choosePickType} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({ title: { marginLeft: 15 } });
