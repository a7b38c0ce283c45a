import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { TicketType } from '@/screens/ticket/TicketType';
import { useTicketTypeAsState } from '@/screens/ticket/useTicketTypeAsState';
import { PickUtils } from '@/store/rules/PickUtils';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

import { ParlayPickInputsContainer } from './ParlayPickInputsContainer';
import { ParlayPickSummary } from './ParlayPickSummary';
import { StraightPickTotalContainer } from './StraightPickTotalContainer';

interface Props {
  readonly ticketTypeSharedValue: SharedValue<TicketType>;
}

export const TicketFooter = memo(function TicketFooter({ ticketTypeSharedValue }: Props) {
  const ticketType = useTicketTypeAsState(ticketTypeSharedValue);
  const pickType = useSelector(SportsBookSelectors.getCartPickType);
  if (ticketType !== TicketType.FULL_HEIGHT) return null;
  return (
    <View>
      <View style={styles.edge} />
      {PickUtils.isCombined(pickType) ? (
        <>
          <ParlayPickSummary />
          <ParlayPickInputsContainer />
        </>
      ) : (
        <StraightPickTotalContainer />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  edge: {
    height: 1,
    backgroundColor: AppTheme.colors.lineColor,
    boxShadow: `0 -3px 8px ${AppTheme.colors.purpleOpacity(0.1)}`,
  },
});
