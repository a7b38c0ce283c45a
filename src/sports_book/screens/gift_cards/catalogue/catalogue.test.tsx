import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { ScrollView } from 'react-native';

import { AppContexts } from '@/app/AppContexts';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import type { RouteName } from '@/common/navigation/routes';
import { AdapterSlideGiftCardBrand } from '@/model/wallet/AdapterSlideGiftCardBrand';
import { MixPanelGeneral } from '@/server/analytics/MixPanelGeneral';
import { AppUtils } from '@/store/AppUtils';
import { connectApp } from '@test/connectApp';
import { wireGiftCardBrand, type WireGiftCardBrand } from '@test/fixtures/wallet';
import { wait } from '@test/screenSteps';
import { shownTexts } from '@test/shownTexts';

import { OffersCategoriesScreen } from './categories/OffersCategoriesScreen';
import { categoryLabelOf } from './categoryLabelOf';
import { OffersHomeScreen } from './home/OffersHomeScreen';
import { categoryPictureOf } from './lists/categoryPictureOf';
import { StoreItem } from './lists/StoreItem';
import { OffersSearchStoreScreen } from './OffersSearchStoreScreen';
import type { Fault } from '../../../../../local_server/Faults';
import { publicOperations } from '../../../../../local_server/protocols/operations';

const Stack = createNativeStackNavigator<Pick<ReactNavigation.RootParamList, RouteName>>();

const brand = (b_name: string, v_category: string, is_popular = false) =>
  wireGiftCardBrand({ b_uuid: b_name, b_name, b_icon_url: `https://example.com/${b_name}`, v_category, is_popular });

const BRANDS = [
  brand('Pizza Place', 'dining', true),
  brand('Tent Town', 'SPORTS_AND_OUTDOORS'),
  brand('Bean Bar', 'dining', true),
  brand('Pet Pantry', 'pets'),
];

const placeholders = () => screen.queryAllByTestId('Placeholder', { includeHiddenElements: true });
const listedBrands = () =>
  within(screen.getByTestId('StoresList'))
    .queryAllByRole('button')
    .map(({ props }) => props.accessibilityLabel);

async function press(name: string | RegExp, role = 'button') {
  fireEvent.press(screen.getByRole(role, { name }));
  await wait(400);
}

async function openShop({ brands = BRANDS, fault }: { brands?: WireGiftCardBrand[]; fault?: Fault } = {}) {
  const { server } = await connectApp({ events: 0 });
  const loads = jest.spyOn(publicOperations, 70).mockImplementation((_, { data }) => {
    data.slide_card_brands = { brands };
  });
  if (fault) server.faults.add({ ...fault, on: 'slide_card_brands' });
  render(
    <AppContexts>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="OffersHomeScreen" component={OffersHomeScreen} />
        <Stack.Screen name="OffersCategoriesScreen">
          {({ route }) => <OffersCategoriesScreen route={{ params: route.params }} />}
        </Stack.Screen>
        <Stack.Screen name="OffersSearchStoreScreen" component={OffersSearchStoreScreen} />
        <Stack.Screen name="OffersAvailableGiftCardsScreen">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </AppContexts>,
  );
  await wait(100);
  return { server, loads };
}

const expectAmountScreenOf = (b_name: string) =>
  expect(RootNavigation.getCurrentRoute()).toMatchObject({
    name: 'OffersAvailableGiftCardsScreen',
    params: { store: { b_name } },
  });

afterEach(() => jest.restoreAllMocks());

describe('the home screen', () => {
  test('lists popular brands and categories, loads them once, and reports every focus', async () => {
    const focus = jest.spyOn(MixPanelGeneral, 'trackOffersScreenFocus');
    const { loads } = await openShop();
    const texts = shownTexts();
    expect(texts.slice(texts.indexOf('Popular') + 2, texts.indexOf('How to Pay With a Gift Card?'))).toEqual([
      'Bean Bar',
      'Pizza Place',
    ]);
    expect(texts.slice(texts.indexOf('Categories') + 2)).toEqual(['Dining', 'Pets', 'Sports And Outdoors']);

    await press('Pizza Place');
    expectAmountScreenOf('Pizza Place');
    act(() => RootNavigation.goBack());
    await wait(100);
    expect([loads.mock.calls.length, focus.mock.calls.length]).toEqual([1, 2]);
  });

  test.each<Fault>([{ kind: 'lostRequest' }, { kind: 'error', code: 30001 }])(
    'offers "Refresh" after the fault $kind, and shows placeholders until the catalogue arrives',
    async (fault) => {
      const { server } = await openShop({ fault });
      expect(screen.getByText('Network Error')).toBeOnTheScreen();

      server.faults.add({ kind: 'delay', millis: 1000 });
      await press('Refresh');
      expect([placeholders().length, screen.queryByText('Network Error')]).toEqual([20, null]);
      await wait(1000);
      expect(placeholders()).toEqual([]);
      expect(screen.getByText('Bean Bar')).toBeOnTheScreen();
    },
  );
});

describe('the category screen', () => {
  const selectedTab = () => screen.getByRole('tab', { selected: true });

  test.each([
    ['Pets', 'Pets', ['Pet Pantry']],
    ['Dining', 'Dining', ['Bean Bar', 'Pizza Place']],
    ['Popular, View All', 'All Brands', ['Bean Bar', 'Pet Pantry', 'Pizza Place', 'Tent Town']],
  ])('"%s" opens it on the tab "%s"', async (button, tab, brands) => {
    await openShop();
    await press(button);
    expect(selectedTab()).toHaveAccessibleName(tab);
    expect(listedBrands()).toEqual(brands);
  });

  test('the row scrolls to the selected tab and underlines it, even if another tab has no label', async () => {
    await openShop({ brands: [brand('Acme', ''), ...BRANDS] });
    await press('Pets');
    const scrollTo = jest.mocked(ScrollView.prototype.scrollTo);
    let x = 10;
    for (const [index, width] of [400, 20, 400, 100, 200].entries()) {
      fireEvent(screen.getAllByRole('tab')[index]!, 'layout', { nativeEvent: { layout: { x, width } } });
      x += width;
    }
    await wait(400);
    const indicator = screen.getByTestId('OffersTabIndicator');
    expect(indicator).toHaveAnimatedStyle({ width: 80, transform: [{ translateX: 840 }] });
    expect(scrollTo).toHaveBeenLastCalledWith({ x: 880 - AppUtils.deviceWidth / 2 });

    await press('Sports And Outdoors', 'tab');
    expect(indicator).toHaveAnimatedStyle({ width: 180, transform: [{ translateX: 940 }] });
    expect(scrollTo).toHaveBeenLastCalledWith({ x: 930 - 0.9 * (AppUtils.deviceWidth - 200) });
    expect(listedBrands()).toEqual(['Tent Town']);
  });
});

describe('the search', () => {
  const type = (text: string) => fireEvent.changeText(screen.getByRole('searchbox'), text);

  beforeEach(async () => {
    await openShop();
    await press(/^Search stores/);
  });

  test('waits for a pause in typing, and a result opens its brand', async () => {
    type('p');
    await wait(499);
    type('pi');
    await wait(499);
    expect([shownTexts(), placeholders().length]).toEqual([['Close', 'Loading Results', 'View All'], 10]);
    await wait(1);
    await press('Pizza Place');
    expectAmountScreenOf('Pizza Place');
  });

  test('matches any part of a name in any case, and shows the categories while nothing is filtered out', async () => {
    const categories = ['Search by Category', 'View All', 'Dining', 'Pets', 'Sports And Outdoors'];
    for (const [text, shown] of [
      ['AN', ['2 Results', 'View All', 'Bean Bar', 'Pet Pantry']],
      ['an ', ['1 Results', 'View All', 'Bean Bar']],
      ['x', ['0 Results', 'View All', 'No Stores found']],
      ['e', categories],
      ['', categories],
    ] as const) {
      type(text);
      await wait(500);
      expect(shownTexts()).toEqual(['Close', ...shown]);
    }
  });
});

test("a recycled row does not keep the last brand's failed picture", () => {
  const row = (name: string) => (
    <StoreItem store={AdapterSlideGiftCardBrand.decode(brand(name, ''), 'brand')} onPress={jest.fn()} />
  );
  render(row('broken'));
  fireEvent(screen.UNSAFE_getByType(Image), 'error');
  screen.rerender(row('next'));
  expect(screen.UNSAFE_getByType(Image).props.source).toEqual({ uri: 'https://example.com/next' });
});

test.each([
  ['SPORTS_and_outdoors', 'Sports And Outdoors', true],
  ['home', 'Home', true],
  ['kids_and_baby', 'Kids And Baby', false],
  ['constructor', 'Constructor', false],
  ['', '', false],
])('the category "%s" reads "%s" (has a picture: %s)', (category, label, hasPicture) => {
  expect([categoryLabelOf(category), categoryPictureOf(category) !== undefined]).toEqual([label, hasPicture]);
});
