/*
 * Builds the gift card home page: a header, a background and one scrolling page whose lists get
 * their loading flag from OffersHomeLoadingContainer. A single shared value holds the vertical
 * offset and drives two effects, the title fading in place and a backdrop appearing behind the
 * pinned search bar. The same Page element is rendered during and after loading, so its scroll
 * position survives the switch.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  interpolate,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppTheme } from '@/common/AppTheme';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { CategoriesList } from '@/screens/gift_cards/catalogue/lists/CategoriesList';
import { OffersListSeparator } from '@/screens/gift_cards/catalogue/lists/OffersListSeparator';
import { openAllBrands } from '@/screens/gift_cards/catalogue/openAllBrands';
import { MixPanelGeneral } from '@/server/analytics/MixPanelGeneral';
import { SearchBar } from '@/ui/controls/SearchBar';
import { RegularHeader } from '@/ui/screen/RegularHeader';
import { Screen } from '@/ui/screen/Screen';

import { CashBackground } from './CashBackground';
import { HowItWorksCarousel } from './HowItWorksCarousel';
import { LoadingBackground } from './LoadingBackground';
import { OffersHomeLoadingContainer } from './OffersHomeLoadingContainer';
import { PopularStores } from './PopularStores';
import { Title } from './Title';

/**
 * Position among the ScrollView's direct children, counted from 0: the title is 0, the View around
 * the search bar is 1. A new child above the search bar would make this pin the wrong one.
 */
const SEARCH_BAR_INDEX = 1;

export function OffersHomeScreen() {
  // useCallback keeps the identity stable, because useFocusEffect runs again when its callback
  // changes while the screen is focused. void drops the return value, since an effect may return
  // only a cleanup function or nothing.
  useFocusEffect(useCallback(() => void MixPanelGeneral.trackOffersScreenFocus(), []));
  return (
    <>
      <RegularHeader title="Gift Cards" />
      <Screen withTopShadow withBottomShadow>
        <CashBackground />
        <OffersHomeLoadingContainer>{(isLoading) => <Page isLoading={isLoading} />}</OffersHomeLoadingContainer>
      </Screen>
    </>
  );
}

function Page({ isLoading }: { readonly isLoading: boolean }) {
  const insets = useSafeAreaInsets();
  const scrollY = useSharedValue(0);
  const handleScroll = useAnimatedScrollHandler((event) => scrollY.set(event.contentOffset.y));
  // Moving the title down by the offset cancels the scroll, so it stays in place while it fades:
  // half visible at 50, gone from 100 on.
  const pinnedTitle = useAnimatedStyle(() => ({
    opacity: interpolate(scrollY.get(), [0, 100], [1, 0], 'clamp'),
    transform: [{ translateY: scrollY.get() }],
  }));
  // Starts where the title's fade ends: the backdrop is half visible at 150 and has full opacity
  // from 200 on, so content passes behind it.
  const backdropFading = useAnimatedStyle(() => ({ opacity: interpolate(scrollY.get(), [100, 200], [0, 1], 'clamp') }));

  return (
    <Animated.ScrollView
      testID="OffersHomeScreen.page"
      stickyHeaderIndices={[SEARCH_BAR_INDEX]}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingBottom: 20 + insets.bottom }}
      scrollEventThrottle={10}
      onScroll={handleScroll}
    >
      <Animated.View pointerEvents="none" style={pinnedTitle}>
        <Title />
      </Animated.View>
      <View>
        <Animated.View style={[styles.searchBackdrop, backdropFading]} />
        <SearchBar onPress={() => RootNavigation.navigate('OffersSearchStoreScreen')} />
      </View>
      <View>
        {isLoading && <LoadingBackground />}
        <OffersListSeparator title="Popular" onPress={openAllBrands} />
        <PopularStores isLoading={isLoading} />
        <OffersListSeparator title="How to Pay With a Gift Card?" />
        <HowItWorksCarousel />
        <OffersListSeparator title="Categories" onPress={openAllBrands} />
        <CategoriesList isLoading={isLoading} />
      </View>
    </Animated.ScrollView>
  );
}

const styles = StyleSheet.create({
  searchBackdrop: { position: 'absolute', width: '100%', height: '120%', backgroundColor: AppTheme.colors.purple },
});
