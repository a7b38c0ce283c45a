/*
 * Shows brands as rows that open through the shared press handler. The caller owns the data, and
 * this code picks between placeholders, a virtualised list and the list's empty state. An empty
 * array counts as loaded, so the empty message appears unless isLoading is set.
 */
import { FlashList, type ListRenderItem } from '@shopify/flash-list';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Constants } from '@/common/config/Constants';
import type { Data__Slide_GiftCardBrand as Brand } from '@/model/wallet/AdapterSlideGiftCardBrand';
import { ProfileVerificationUtils } from '@/screens/account_access/shared/ProfileVerificationUtils';
import { flashListDefaults } from '@/ui/layout/AnimatedFlashList';
import { ListEmpty } from '@/ui/status/ListEmpty';

import { StoreItem, StoreItemPlaceholder } from './StoreItem';

interface Props {
  readonly data: readonly Brand[];
  /** Shows placeholders instead of `data`. */
  readonly isLoading?: boolean;
}

/**
 * The list tells rows apart by this key, so two brands in `data` must not share a b_uuid.
 */
const keyOf = (store: Brand) => store.b_uuid;
/**
 * Kept outside the component, so this function stays the same across renders, as does the handler
 * it passes on, which StoreItem's memo depends on.
 */
const renderStore: ListRenderItem<Brand> = ({ item }) => (
  <StoreItem store={item} onPress={ProfileVerificationUtils.handleSlideStorePress} />
);

export function StoresList({ data, isLoading }: Props) {
  // Added to the bottom padding: with an inset of 34, the last row can scroll 64 clear of the
  // list's lower edge.
  const insets = useSafeAreaInsets();
  return (
    <View style={styles.frame}>
      {isLoading ? (
        Constants.slideBrandsLoadingSampleData.map(({ b_uuid }) => <StoreItemPlaceholder key={b_uuid} />)
      ) : (
        <FlashList
          {...flashListDefaults}
          testID="StoresList"
          data={data}
          renderItem={renderStore}
          keyExtractor={keyOf}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ paddingBottom: 30 + insets.bottom }}
          ListEmptyComponent={<ListEmpty type="offersStores" containerStyle={styles.empty} />}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  empty: { paddingVertical: 40 },
});
