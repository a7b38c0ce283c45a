import { Dimensions } from 'react-native';
import { legacy_createStore } from 'redux';

import { DevConstants } from '@/common/config/DevConstants';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { PersistentStorage } from '@/common/storage/PersistentStorage';

import { CoreUpdateCurrencyMode } from './actions/currency';
import { AppStore } from './AppStore';
import { AppUtils } from './AppUtils';
import { rootReducer } from './rootReducer';
import { getCurrencyMode } from './selectors/inputs';

afterEach(() => jest.restoreAllMocks());

test('a shortened window applies in development only', () => {
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 390, height: 800, scale: 3, fontScale: 1 });
  PersistentStorage.setDevDeviceHeightEnabled(true);
  expect(AppUtils.deviceHeight).toBe(800);
  PersistentStorage.setDevDeviceHeight(80);
  expect(AppUtils.deviceHeight).toBe(640);
  jest.spyOn(DevConstants, 'isDevMode', 'get').mockReturnValue(false);
  expect(AppUtils.deviceHeight).toBe(800);
});

describe('opening the leaderboards from cash mode', () => {
  function ask(leaderboard_disabled: boolean) {
    const initial = rootReducer(undefined, { type: 'start' });
    const pdata = { ...initial.sportsBook.pdata, leaderboard_disabled, leaderboard_disabled_dialog_text: 'Back soon' };
    AppStore.connect(legacy_createStore(rootReducer, { ...initial, sportsBook: { ...initial.sportsBook, pdata } }));
    CoreUpdateCurrencyMode.dispatchUpdateCurrencyMode(331);
    const navigate = jest.spyOn(RootNavigation, 'navigate');
    AppUtils.handleLeaderboardNav();
    return { navigate, state: AppStore.staticGetState() };
  }

  test('switches to coins and opens them', () => {
    const { navigate, state } = ask(false);
    expect(getCurrencyMode(state)).toBe(333);
    expect(navigate).toHaveBeenCalledWith('HOME', { screen: 'Leaderboards' });
  });

  test('only shows the reason while they are disabled', () => {
    const { navigate, state } = ask(true);
    expect(getCurrencyMode(state)).toBe(331);
    expect(Object.values(state.coreAppUI)).toContain('Back soon');
    expect(navigate).not.toHaveBeenCalled();
  });
});
