import { act, renderHook } from '@testing-library/react-native';

import { PickType } from '@/common/codes/AppEnumerations';
import { AppSetUserAccountAction } from '@/store/actions/account';
import { CoreUpdateCartItemAction, CoreUpdateTicketPickTypeAction } from '@/store/actions/cart';
import { feed, market, openStore, press, sportsBook } from '@test/fixtures/store';
import { Providers } from '@test/renderWithStore';

import { useAutomaticPickType } from './useAutomaticPickType';

const { CONST_81_STRAIGHT: STRAIGHT, CONST_82_PARLAY: PARLAY, CONST_84_SAME_GAME_PARLAY_PLUS: SGP } = PickType;

test('the type follows the legs until the user chooses one, and again once the cart was empty', () => {
  openStore();
  for (const key of ['Am', 'An', 'Bm']) feed([market(key, 1, {})]);
  const { result } = renderHook(useAutomaticPickType, {
    wrapper: Providers,
  });

  const steps: [string, () => void, PickType][] = [
    ['one leg', () => press('Am1'), STRAIGHT],
    ['two of one game, signed out', () => press('An1'), PARLAY],
    ['signed in', AppSetUserAccountAction.dispatchSetProfileOnSuccessAuth, SGP],
    ['a leg of another game', () => press('Bm1'), SGP],
    ['two games', () => press('An1'), PARLAY],
    ['down to one leg', () => press('Bm1'), PARLAY],
    ['chosen by hand', () => result.current(STRAIGHT), STRAIGHT],
    ['two of one game', () => press('An1'), STRAIGHT],
    ['copied from a parlay', () => CoreUpdateTicketPickTypeAction.dispatchUpdateTicketPickType(PARLAY), SGP],
    ['emptied', CoreUpdateCartItemAction.dispatchResetCart, STRAIGHT],
    ['filled again', () => press('Am1', 'An1'), SGP],
  ];
  for (const [step, change, pickType] of steps) {
    act(() => void change());
    expect([step, sportsBook().shopping_cart.pickType]).toEqual([step, pickType]);
  }
});
