import { AppUIModesManager } from '@/common/AppUIModesManager';
import { type CurrencyMode, UIConstants } from '@/common/codes/AppEnumerations';
import { CommonLocationManager } from '@/common/CommonLocationManager';
import { RestrictedModalService, type VerifyAction } from '@/common/overlays/RestrictedModalService';
import { type ActionType, send } from '@/store/action';

import { AppUIShowModalDialogAction } from './appUI';

export class CoreUpdateCurrencyMode {
  static readonly type: ActionType<CurrencyMode> = '@type/UPDATE_CURRENCY_MODE';

  /** Reloads the data after the user verifies another location. Injected at startup: the store cannot import it. */
  static verifyData: VerifyAction = async () => {};

  /** In an excluded region cash is refused, with an offer to check by GPS unless that has been done. */
  static readonly dispatchUpdateCurrencyMode = (mode: CurrencyMode) => {
    if (!UIConstants.isModeCash(mode) || !AppUIModesManager.isExcludedMode) {
      send(this.type, mode);
    } else if (CommonLocationManager.geocodeCheckResult.isPassed) {
      AppUIShowModalDialogAction.dispatchShowRestrictionInfoDialog();
    } else {
      RestrictedModalService.show(CommonLocationManager.ipCheckResult.regionCode, this.verifyData, true);
    }
  };
}
