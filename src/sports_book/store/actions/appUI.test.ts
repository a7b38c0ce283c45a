import { AppUIModesManager } from '@/common/AppUIModesManager';
import { UIConstants } from '@/common/codes/AppEnumerations';
import { CommonLocationManager } from '@/common/CommonLocationManager';
import { QuarnException } from '@/common/errors/QuarnException';
import { RestrictedModalService } from '@/common/overlays/RestrictedModalService';
import { MemoryStorage } from '@/common/storage/MemoryStorage';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { connectStore, select } from '@test/fixtures/store';

import { AppUIHideModalDialogAction, AppUIShowModalDialogAction } from './appUI';
import { CoreUpdateCurrencyMode } from './currency';

const ui = () => select(AppSelectors.coreAppUI);

beforeEach(connectStore);

test.each([
  [1899, false],
  [1900, true],
  [1999, true],
  [2000, false],
  [9995, true],
  [9997, true],
])('the dialog of error %i exits the app, and no other one replaces it: %s', (code, modalDialogAutoExitOnOk) => {
  AppUIShowModalDialogAction.dispatchShowErrorDialogForException(new QuarnException(code, 'No'), 'request');
  expect(ui()).toMatchObject({ isModalDialogVisible: true, modalDialogAutoExitOnOk });

  AppUIShowModalDialogAction.dispatchShowInfoDialog('', 'Later');
  expect(ui().modalDialogMessage === 'Later').toBe(!modalDialogAutoExitOnOk);
});

test('a later dialog replaces an earlier one, and hiding it clears the blocking flag of the failed operation', () => {
  MemoryStorage.takeBlockingHold().keepUntilDialogHidden();
  AppUIShowModalDialogAction.dispatchShowInfoDialog('First', 'one', () => {});
  AppUIShowModalDialogAction.dispatchShowErrorDialog('Second', 'two');
  expect(ui()).toMatchObject({ modalDialogTitle: 'Second', modalDialogMessage: 'two', onOkCallback: undefined });

  AppUIHideModalDialogAction.dispatchHideModalDialog();
  expect([ui().isModalDialogVisible, MemoryStorage.is_blocking_operation_in_progress]).toEqual([false, false]);
});

test.each([
  [15003, false, 331, '', 0],
  [15002, true, 333, 'Not here', 0],
  [15002, false, 333, '', 1],
])('a switch to cash in access mode %i, checked by GPS: %s', (mode, isPassed, currency, message, offersOfCheck) => {
  const show = jest.fn();
  RestrictedModalService.restrictedModalRef.current = { show };
  AppUIModesManager.setLocalAppUIMode(mode, 'Not here');
  CommonLocationManager.geocodeCheckResult = { ...CommonLocationManager.geocodeCheckResult, isPassed };

  CoreUpdateCurrencyMode.dispatchUpdateCurrencyMode(UIConstants.CONST__331__CASH);
  expect([select(SportsBookSelectors.getCurrencyMode), ui().modalDialogMessage]).toEqual([currency, message]);
  expect(show).toHaveBeenCalledTimes(offersOfCheck);
});
