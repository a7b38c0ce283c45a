import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';

import { foldForSearch } from '@/common/foldForSearch';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { SearchBar } from '@/ui/controls/SearchBar';
import { useDebounced } from '@/ui/hooks/useDebounced';
import { Screen } from '@/ui/screen/Screen';

import { CategoriesList } from './lists/CategoriesList';
import { OffersListSeparator } from './lists/OffersListSeparator';
import { StoresList } from './lists/StoresList';
import { openAllBrands } from './openAllBrands';

const TYPING_PAUSE_MILLIS = 500;

function useBrandSearch() {
  const brands = useSelector(CoreSelectors.Slide.cardBrands);
  const [query, setQuery] = useState('');
  const [isSearching, setSearching] = useState(false);
  const searchAfterPause = useDebounced((text: string) => {
    setQuery(foldForSearch(text));
    setSearching(false);
  }, TYPING_PAUSE_MILLIS);

  function handleChangeText(text: string) {
    setSearching(true);
    searchAfterPause(text);
  }

  const data = brands.filter((brand) => foldForSearch(brand.b_name).includes(query));
  return { data, isSearching, isFiltered: data.length < brands.length, handleChangeText };
}

export function OffersSearchStoreScreen() {
  const { data, isSearching, isFiltered, handleChangeText } = useBrandSearch();
  const insets = useSafeAreaInsets();
  const title = isFiltered ? `${data.length} Results` : 'Search by Category';

  // The keyboard would otherwise cover the screen that a row opens.
  useFocusEffect(useCallback(() => () => Keyboard.dismiss(), []));

  return (
    <Screen testID="OffersSearchStoreScreen" applyTopInset keyboardSafe>
      <View style={styles.search}>
        <SearchBar autoFocus onChangeText={handleChangeText} onClosePress={() => RootNavigation.goBack()} />
      </View>
      <OffersListSeparator title={isSearching ? 'Loading Results' : title} onPress={openAllBrands} />
      {isSearching || isFiltered ? (
        <StoresList data={data} isLoading={isSearching} />
      ) : (
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ paddingBottom: insets.bottom }}>
          <CategoriesList />
        </ScrollView>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({ search: { marginTop: 10 } });
