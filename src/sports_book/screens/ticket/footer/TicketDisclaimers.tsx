import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { shallowEqual, useSelector } from 'react-redux';

import { PickType } from '@/common/codes/AppEnumerations';
import type { AppState } from '@/store/rootReducer';
import { SportsBookSelectors as Cart } from '@/store/selectors/SportsBookSelectors';
import { useAnnouncement } from '@/ui/hooks/useAnnouncement';
import { Disclaimer } from '@/ui/status/Disclaimer';

const CANNOT_BE_COMBINED = 'Some selections cannot be combined.';

interface Props {
  /** The message of the last failed SGP+ quote. It is kept after the error state ends. */
  readonly message: string;
  readonly isError: boolean;
  /** The ticket stays mounted while it is closed, and must then be silent. */
  readonly isOnScreen: boolean;
}

function maxPayoutText(state: AppState) {
  const kind = Cart.getCartPickType(state) === PickType.CONST_81_STRAIGHT ? 'single' : 'parlay';
  return `Max ${kind} pick payout is ${Cart.getMaxPayoutByPickType(state)}.`;
}

/** From top to bottom. */
function disclaimersOf(state: AppState, { message, isError }: Props) {
  const pickType = Cart.getCartPickType(state);
  return [
    pickType === PickType.CONST_82_PARLAY && !Cart.getIsParlayAllowedToSubmit(state) && CANNOT_BE_COMBINED,
    Cart.getHaveOddsChangedState(state) && 'Odds or availability has changed.',
    Cart.getIsCartPaxPayoutExceeded(state) && maxPayoutText(state),
    Cart.getIsMaxNumberOfSelectionsExceededByPickType(state) && Cart.getMaxNumberOfSelectionsExceededDisclaimer(state),
    Cart.getIsSGPDisclaimerVisible(state) && CANNOT_BE_COMBINED,
    pickType === PickType.CONST_84_SAME_GAME_PARLAY_PLUS && isError && message,
  ];
}

export const TicketDisclaimers = memo(function TicketDisclaimers(props: Props) {
  const texts = useSelector((state: AppState) => disclaimersOf(state, props), shallowEqual);
  useAnnouncement(props.isOnScreen ? texts.filter(Boolean).join(' ') : '');
  if (!texts.some(Boolean)) return null;
  return (
    <View testID="TicketDisclaimers" style={styles.stack}>
      {texts.map((text, place) => (text ? <Disclaimer key={place} disclaimer={text} /> : null))}
    </View>
  );
});

const styles = StyleSheet.create({ stack: { gap: 5, paddingBottom: 5, paddingHorizontal: 15 } });
