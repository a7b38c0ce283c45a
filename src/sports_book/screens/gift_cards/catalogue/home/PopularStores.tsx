/*
 * Lays out the popular brands as a horizontal row of cards. While the catalogue loads, sample
 * entries take their place, and only the ids of these are used, as keys for the pulsing
 * placeholders. Afterwards the brands come from the Redux store, and a press hands the whole brand
 * to the same handler that StoresList uses.
 */
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { Constants } from '@/common/config/Constants';
import { ProfileVerificationUtils } from '@/screens/account_access/shared/ProfileVerificationUtils';
import { Placeholder } from '@/screens/gift_cards/catalogue/lists/Placeholder';
import type { StoreItemProps } from '@/screens/gift_cards/catalogue/lists/StoreItem';
import { StoreImage } from '@/screens/gift_cards/shared/StoreImage';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { Text } from '@/ui/text/Text';

export function PopularStores({ isLoading }: { readonly isLoading: boolean }) {
  // Hooks can't be conditional, so the selector runs during loading too, but its result is ignored
  // until the flag clears.
  const brands = useSelector(CoreSelectors.Slide.popularBrands);
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {isLoading
        ? Constants.slideBrandsLoadingSampleData.map(({ b_uuid }) => (
            <Placeholder
              key={b_uuid}
              style={[styles.card, styles.placeholder]}
              pictureSize={50}
              textSize={{ width: 80, height: 20 }}
            />
          ))
        : brands.map((store) => (
            <PopularStoreItem
              key={store.b_uuid}
              store={store}
              onPress={ProfileVerificationUtils.handleSlideStorePress}
            />
          ))}
    </ScrollView>
  );
}

/**
 * Takes the same props as StoreItem, so one press handler fits both. The caption fills what is
 * left of the fixed-height card and centres the name, which may wrap to two lines, so short and
 * long names keep the cards equal in size.
 */
const PopularStoreItem = ({ store, onPress }: StoreItemProps) => (
  <Pressable role="button" aria-label={store.b_name} style={styles.card} onPress={() => onPress(store)}>
    <StoreImage type="semiMedium" uri={store.b_icon_url} />
    <View style={styles.caption}>
      <Text size={18} weight="bold" color="purple" numberOfLines={2} style={styles.name}>
        {store.b_name}
      </Text>
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  row: { gap: 10, paddingHorizontal: 10 },
  card: {
    width: 120,
    height: 140,
    alignItems: 'center',
    paddingTop: 20,
    paddingHorizontal: 4,
    borderRadius: 8,
    backgroundColor: AppTheme.colors.white,
  },
  placeholder: { gap: 25 },
  caption: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
  name: { lineHeight: 21, textAlign: 'center' },
});
