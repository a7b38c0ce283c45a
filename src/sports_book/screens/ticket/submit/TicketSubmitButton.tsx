import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native';
import { shallowEqual, useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { IdentityVerificationMode } from '@/common/codes/verificationModes';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { ProfileVerificationUtils } from '@/screens/account_access/shared/ProfileVerificationUtils';
import { CoreUpdateCartItemAction } from '@/store/actions/cart';
import { AppStore } from '@/store/AppStore';
import type { AppState } from '@/store/rootReducer';
import { getIsCashMode } from '@/store/selectors/inputs';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { useNewLayer } from '@/ui/hooks/useNewLayer';
import { Icon } from '@/ui/icons/Icon';
import { ImageIcons } from '@/ui/icons/ImageIcons';
import { Text } from '@/ui/text/Text';

import { QuarnCashRiskLimits, riskLimitsText } from './QuarnCashRiskLimits';
import { submitButtonOf, type SubmitPress } from './submitButtonOf';
import { ticketFacts } from './ticketFacts';

const { colors } = AppTheme;

/** 0 for a ticket in coins. */
const cashAtStake = (state: AppState) =>
  getIsCashMode(state) ? SportsBookSelectors.getCartRawTotalByPickType(state) : 0;

interface Props {
  readonly onSubmit: () => void;
  readonly onInsufficientBalance: () => void;
  readonly onRetryLoadSGPCoeff: () => void;
  readonly onMinimizeTicket: () => void;
  readonly isFatalErrorOnSGPCoeffRequest: boolean;
  readonly isTransientErrorOnSGPCoeffRequest: boolean;
}

export function TicketSubmitButton(props: Props) {
  const { isFatalErrorOnSGPCoeffRequest: isFatal, isTransientErrorOnSGPCoeffRequest: isTransient } = props;
  const quoteFailure = isTransient ? 'transient' : isFatal ? 'fatal' : null;
  const { label, color, press, showsRiskLimits, xp } = useSelector(
    (state: AppState) => submitButtonOf(ticketFacts(state, quoteFailure)),
    shallowEqual,
  );
  const shownCash = useSelector(cashAtStake);
  const name = useSelector((state: AppState) => (showsRiskLimits ? `${label}, ${riskLimitsText(state)}` : label));

  const actions: Record<SubmitPress, () => void> = {
    signUp: () => RootNavigation.navigate('SignUpScreen'),
    showPendingVerification: () =>
      RootNavigation.navigate('VerifyIdentityPendingScreen', {
        verificationMode: IdentityVerificationMode.CONST_3_PERSONAL_DETAILS,
      }),
    verifyPersonalDetails: () => ProfileVerificationUtils.handlePersonalDetailsVerificationInit('placePick'),
    acceptChanges: CoreUpdateCartItemAction.dispatchRecalculateCartOnAcceptChanges,
    retryQuote: props.onRetryLoadSGPCoeff,
    minimize: props.onMinimizeTicket,
    showShortfall: props.onInsufficientBalance,
    submit: () => {
      // A busy phone may hand over more presses together with this one, such as the switch to cash and "+ 1,000", or a
      // digit that was pressed again out of impatience. The player has yet to see how much cash that makes.
      if (shownCash === cashAtStake(AppStore.staticGetState())) props.onSubmit();
    },
  };
  // After "ACCEPT CHANGES" or "RETRY", a tap too many would stake at a payout that the user has not seen.
  const asksFirst = press === 'acceptChanges' || press === 'retryQuote';
  const { touches } = useNewLayer(true, { content: asksFirst, mustBeRead: true });

  return (
    <View {...touches}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={name}
        activeOpacity={0.8}
        disabled={!press}
        // Uses the rendered action, not the latest state: a press on "ACCEPT CHANGES" must never submit a pick.
        onPress={() => press && actions[press]()}
        style={[styles.button, { backgroundColor: colors[color] }]}
      >
        <View style={styles.line}>
          {label === 'Add Selections' && <Icon iconName="plus-circle" size={18} color="purple" />}
          {label === 'PROCESSING' && <ActivityIndicator size="small" color={colors.purple} />}
          <Text size={16} weight="bold" color={color === 'orange' ? 'white' : 'purple'}>
            {label}
          </Text>
        </View>
        {showsRiskLimits && <QuarnCashRiskLimits />}
        {xp > 0 && (
          <View style={styles.line}>
            <Text size={12} color="purple">
              Claim{' '}
              <Text size={12} weight="bold" color="purple">
                {xp}
              </Text>
            </Text>
            <ImageIcons.xpIcon width={14} height={14} />
          </View>
        )}
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 52,
    marginTop: 15,
    marginBottom: -2,
    marginHorizontal: 15,
    paddingBottom: 2,
    borderRadius: 10,
    // The bottom edge: a darker tone of the button's colour.
    boxShadow: `inset 0 -2px 0 ${colors.blackOpacity(0.22)}`,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 1,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
});
