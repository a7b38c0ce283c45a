/*
 * Stacks the categories in one rounded block, or placeholder rows while loading. A press opens
 * OffersCategoriesScreen with the category's position in the selector's list, not its name, so the
 * number has meaning only against that same order.
 */
import { range } from 'es-toolkit/math';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { RootNavigation } from '@/common/navigation/RootNavigation';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';

import { CategoryItem, CategoryItemPlaceholder } from './CategoryItem';

const PLACEHOLDERS = 10;

/**
 * Leaving out isLoading counts as loaded. The final row, index 9 of the 10 placeholders, is told
 * that it is last and so draws no line beneath it.
 */
export function CategoriesList({ isLoading }: { readonly isLoading?: boolean }) {
  const categories = useSelector(CoreSelectors.Slide.categories);
  return (
    <View style={styles.block}>
      {isLoading
        ? range(PLACEHOLDERS).map((index) => (
            <CategoryItemPlaceholder key={index} isLast={index === PLACEHOLDERS - 1} />
          ))
        : categories.map((name, categoryIndex) => (
            <CategoryItem
              key={name}
              name={name}
              isLast={categoryIndex === categories.length - 1}
              onPress={() => RootNavigation.navigate('OffersCategoriesScreen', { categoryIndex })}
            />
          ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginHorizontal: 10, marginBottom: 20, borderRadius: 8, overflow: 'hidden' },
});
