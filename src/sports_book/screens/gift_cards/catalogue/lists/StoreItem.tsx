/*
 * Renders one brand as a wide row, together with a matching placeholder. The press handler
 * receives the whole brand, not an id. The row is memoised, which helps only if the caller passes
 * the same brand object and the same onPress each time.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import type { Data__Slide_GiftCardBrand } from '@/model/wallet/AdapterSlideGiftCardBrand';
import { StoreImage } from '@/screens/gift_cards/shared/StoreImage';
import { AppUtils } from '@/store/AppUtils';
import { Text } from '@/ui/text/Text';

import { Placeholder } from './Placeholder';

export interface StoreItemProps {
  readonly store: Data__Slide_GiftCardBrand;
  readonly onPress: (store: Data__Slide_GiftCardBrand) => void;
}

/**
 * The name is capped at the screen width divided by 1.4, about 286 of 400, and may shrink further.
 * Keying the image by its uri remounts it when the row is reused for another brand, so no state of
 * the previous image carries over.
 */
export const StoreItem = memo(function StoreItem({ store, onPress }: StoreItemProps) {
  const maxWidth = AppUtils.deviceWidth / 1.4;
  return (
    <Pressable role="button" aria-label={store.b_name} style={styles.row} onPress={() => onPress(store)}>
      <StoreImage key={store.b_icon_url} type="medium" uri={store.b_icon_url} />
      <Text size={18} weight="bold" color="purple" numberOfLines={1} style={[styles.name, { maxWidth }]}>
        {store.b_name}
      </Text>
      <ChevronRight />
    </Pressable>
  );
});

export const StoreItemPlaceholder = () => (
  <Placeholder style={styles.row} pictureSize={40} textSize={{ width: 50, height: 20 }} />
);

/**
 * Two rounded bars turned 45 degrees in opposite directions form the arrow. The lower one's
 * negative margin pulls it up until their ends meet, and the automatic left margin moves the arrow
 * to the row's end.
 */
const ChevronRight = () => (
  <View style={styles.chevron}>
    <View style={[styles.bar, styles.upperBar]} />
    <View style={[styles.bar, styles.lowerBar]} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    height: 70,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 10,
    marginHorizontal: 10,
    paddingHorizontal: 15,
    borderRadius: 6,
    backgroundColor: AppTheme.colors.white,
  },
  name: { flexShrink: 1 },
  chevron: { width: 10, alignItems: 'center', marginLeft: 'auto' },
  bar: { width: 2.5, height: 12, borderRadius: 1.25, backgroundColor: AppTheme.colors.purple },
  upperBar: { transform: [{ rotate: '-45deg' }] },
  lowerBar: { marginTop: -5.25, transform: [{ rotate: '45deg' }] },
});
