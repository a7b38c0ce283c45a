import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';

import { UIConstants } from '@/common/codes/AppEnumerations';
import { crashReporter } from '@/common/device/crashReporter';
import { ProfileVerificationUtils } from '@/screens/account_access/shared/ProfileVerificationUtils';
import { CoreUpdateCurrencyMode } from '@/store/actions/currency';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

/** Switches a verified user to cash mode on every visit to the shop. They can still switch to coins afterwards. */
export function useForcedCashMode() {
  const isFocused = useIsFocused();
  const status = useSelector(SportsBookSelectors.getPersonalDetailsVerificationStatus);
  const isCashCashierEnabled = useSelector(CoreSelectors.Miscellaneous.isQCCashierEnabled);
  const isForced = isFocused && isCashCashierEnabled && ProfileVerificationUtils.isPersonalDetailsVerified(status);

  useEffect(() => {
    if (!isForced) return;
    crashReporter.breadcrumb('Force switch to QC mode', 'info');
    CoreUpdateCurrencyMode.dispatchUpdateCurrencyMode(UIConstants.CONST__331__CASH);
  }, [isForced]);
}
