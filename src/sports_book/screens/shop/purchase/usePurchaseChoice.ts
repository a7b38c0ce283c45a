import { useSelector } from 'react-redux';

import { BaseUIAmountsFormatters } from '@/common/AmountFormatters';
import { UIConstants } from '@/common/codes/AppEnumerations';
import type { Data__SB_PlayThroughBundle } from '@/model/wallet/AdapterSBPlayThroughBundle';
import { AppUtils } from '@/store/AppUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { useNewestState } from '@/ui/hooks/useNewestState';

export const BONUS_PAGE = 0;
export const BUNDLE_PAGE = 1;

export interface PurchaseOption {
  readonly type: 'instant' | 'XP';
  readonly value: string;
  readonly label?: string;
  readonly disabled: boolean;
  readonly isSelected: boolean;
}

export type PurchaseChoice = ReturnType<typeof usePurchaseChoice>;

const untouched = { pageIndex: BONUS_PAGE, bonusIndex: 0, isXPChosen: false };

/** The purchase sheet's state: its page, the chosen bonus and the chosen way to pay. */
export function usePurchaseChoice(bundle: Data__SB_PlayThroughBundle | null) {
  const isCashierEnabled = useSelector(CoreSelectors.Miscellaneous.isQCCashierEnabled);
  const isCashMode = UIConstants.isModeCash(useSelector(SportsBookSelectors.getCurrencyMode));
  const xpBalance = useSelector(SportsBookSelectors.getXPBalance);
  const [{ pageIndex, bonusIndex, isXPChosen }, setState, getState] = useNewestState(untouched);
  const update = (change: Partial<typeof untouched>) => setState((state) => ({ ...state, ...change }));

  const isCashFlow = !!bundle && isCashierEnabled && isCashMode && AppUtils.isQuarnCashBundle(bundle);
  const isBonusSelectAvailable = !!bundle && AppUtils.isBundleBonusSelectAvailable(bundle);

  const instant: PurchaseOption = {
    type: 'instant',
    value: 'Instant Purchase',
    disabled: false,
    isSelected: !isXPChosen,
  };
  const xp: PurchaseOption = {
    type: 'XP',
    value: 'Use My Experience Points',
    label: `Balance: ${BaseUIAmountsFormatters.withThousandsSeparators(xpBalance)}`,
    // One point pays for one cent.
    disabled: xpBalance < (bundle?.price_in_cents ?? 0),
    isSelected: isXPChosen,
  };
  const purchaseConfig = isCashFlow ? [instant, xp] : [xp];

  return {
    isCashFlow,
    isBonusSelectAvailable,
    currentPageIndex: isBonusSelectAvailable ? pageIndex : BUNDLE_PAGE,
    selectedBundleBonus: bundle?.level_2_data?.[bonusIndex],
    purchaseConfig,
    selectedPurchaseOption: purchaseConfig.find((option) => option.isSelected),
    /** What the purchase button buys, even if the last choice has not been rendered yet. */
    getNewest: () => {
      const now = getState();
      return {
        bundleBonus: bundle?.level_2_data?.[now.bonusIndex],
        selectedPurchaseOption: { type: now.isXPChosen ? 'XP' : 'instant', isSelected: true },
        // After "Back", the next press was meant for "Continue".
        ...(now.pageIndex !== pageIndex && { bundle: null }),
      } as const;
    },
    /** The coin flow's only option toggles; without it the bundle is bought in the phone's store. */
    onPurchaseOptionSelect: ({ type }: PurchaseOption) =>
      setState((now) => ({ ...now, isXPChosen: isCashFlow ? type === 'XP' : !now.isXPChosen })),
    onBundleBonusIndexChange: (index: number) => update({ bonusIndex: index }),
    onContinuePress: () => update({ pageIndex: BUNDLE_PAGE }),
    onBackPress: () => update({ pageIndex: BONUS_PAGE }),
    reset: () => setState(untouched),
  };
}

export interface PurchasePageProps {
  readonly bundle: Data__SB_PlayThroughBundle;
  readonly choice: PurchaseChoice;
}
