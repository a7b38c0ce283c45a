/*
 * Chooses between three cash pages from two values in the store. The cashier switch is tested
 * before the verification status, so a verified user also gets the disabled page while the switch
 * is off.
 */
import { useSelector } from 'react-redux';

import { ProfileVerificationUtils } from '@/screens/account_access/shared/ProfileVerificationUtils';
import type { ShopPageProps } from '@/screens/shop/bundles/ShopPageProps';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

import { DisabledState } from './DisabledState';
import { UnverifiedState } from './UnverifiedState';
import { VerifiedState } from './VerifiedState';

export function QuarnCashScreen({ onBundleSelect }: ShopPageProps) {
  // Both selectors run ahead of the early returns, because hooks must be called in the same order
  // on every render.
  const isCashierEnabled = useSelector(CoreSelectors.Miscellaneous.isQCCashierEnabled);
  const status = useSelector(SportsBookSelectors.getPersonalDetailsVerificationStatus);

  if (!isCashierEnabled) return <DisabledState />;
  if (!ProfileVerificationUtils.isPersonalDetailsVerified(status)) return <UnverifiedState />;
  return <VerifiedState onSelectAndConfirmBundlePurchase={onBundleSelect} />;
}
