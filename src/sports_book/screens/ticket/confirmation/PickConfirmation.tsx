import { useEffect, useEffectEvent } from 'react';
import { type LayoutChangeEvent, StyleSheet } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { type CurrencyMode, PickType, UIConstants } from '@/common/codes/AppEnumerations';
import type { Data__SB_Pick } from '@/model/picks/AdapterSBPick';
import { useTicketDisplayModeStyle } from '@/screens/ticket/useTicketDisplayModeStyle';
import { CoreCopyCartAction } from '@/store/actions/cart';
import { CoreUpdateCurrencyMode } from '@/store/actions/currency';
import type { Data__SB_ShoppingCart } from '@/store/records/ShoppingCart';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { useAnnouncement } from '@/ui/hooks/useAnnouncement';
import { useNewLayer } from '@/ui/hooks/useNewLayer';

import { PickConfirmationHeader } from './PickConfirmationHeader';
import { PickConfirmationSubmitButton } from './PickConfirmationSubmitButton';
import { amountsOf, PickFooter } from './PickFooter';
import { SelectionsList } from './SelectionsList';

const SLIDE = { duration: 500, easing: Easing.out(Easing.exp) };

interface Props {
  /** The picks of the last submit. They are kept while the sheet slides down. */
  readonly submittedPicks: readonly Data__SB_Pick[];
  /** Null once the sheet has been hidden. */
  readonly submittedCart: Data__SB_ShoppingCart | null;
  /** 1 while the sheet is open. */
  readonly isVisible: SharedValue<number>;
  readonly onHideConfirmation: () => void;
  readonly onShowTicket: () => void;
}

/** Slides up after a submit, lists what the server has accepted and offers the same ticket in the other currency. */
export function PickConfirmation({
  submittedPicks,
  submittedCart,
  isVisible,
  onHideConfirmation,
  onShowTicket,
}: Props) {
  const { isShown, displayModeStyle } = useTicketDisplayModeStyle();
  const height = useSharedValue(0);
  const slideStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: withTiming(isVisible.get() === 1 ? -height.get() : 0, SLIDE) }],
  }));

  const placeStyle = useAnimatedStyle(() => ({ height: height.get() }));

  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.height > 0) height.set(layout.height);
  };

  // A new ticket hides the sheet. So does a log-out, because the next user must not see these picks.
  const hasLegs = useSelector(SportsBookSelectors.getCartItemsCount) > 0;
  const isAuthenticated = useSelector(AppSelectors.isAuthenticated);
  const hide = useEffectEvent(() => {
    if (isVisible.get() === 1) onHideConfirmation();
  });
  useEffect(() => {
    if (hasLegs || !isAuthenticated) hide();
  }, [hasLegs, isAuthenticated]);

  const copyFrom = (currency: CurrencyMode) => {
    if (!submittedCart) return;
    CoreCopyCartAction.dispatchCopyCart(submittedCart);
    CoreUpdateCurrencyMode.dispatchUpdateCurrencyMode(UIConstants.getModeOnToggle(currency));
    onShowTicket();
  };

  const title = submittedPicks.length === 1 ? 'Pick Submitted' : 'Picks Submitted';
  useAnnouncement(submittedCart ? title : '');

  const isOpen = !!submittedCart;
  const { hasSettled, touches } = useNewLayer(isOpen, { mustBeRead: true });
  // The first confirmation has yet to be measured, but the tab bar must not take presses meanwhile.
  const minHeight = AppTheme.BOTTOM_TAB_BAR_HEIGHT + useSafeAreaInsets().bottom;
  const [first] = submittedPicks;
  return (
    <Animated.View
      {...touches}
      // The ticket leaves more quickly than the confirmation comes, and comes back more slowly. So meanwhile this takes
      // the presses in the sheet's place: they would open a tab.
      pointerEvents={hasSettled ? 'box-none' : 'box-only'}
      style={[styles.place, { minHeight }, placeStyle, displayModeStyle]}
    >
      <Animated.View
        testID="pickConfirmation"
        aria-hidden={!isOpen || !isShown}
        onLayout={measure}
        style={[styles.sheet, isOpen && styles.raised, slideStyle]}
      >
        {first && (
          <>
            <PickConfirmationHeader currency={first.currency} title={title} onPress={onHideConfirmation} />
            <SelectionsList key={first.id} picks={submittedPicks} />
            {first.type !== PickType.CONST_81_STRAIGHT && <PickFooter {...amountsOf(first)} />}
            <PickConfirmationSubmitButton currency={first.currency} onPress={() => copyFrom(first.currency)} />
          </>
        )}
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  sheet: {
    position: 'absolute',
    top: '100%',
    left: 0,
    right: 0,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    overflow: 'hidden',
    backgroundColor: AppTheme.colors.white,
  },
  // While the sheet is hidden below the screen, its shadow would fall on the tab bar.
  raised: { boxShadow: `0 -6px 28px ${AppTheme.colors.blackOpacity(0.5)}` },
});
