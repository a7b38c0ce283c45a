import { useState } from 'react';
import { useSelector } from 'react-redux';

import type { ScreenProps } from '@/common/navigation/routes';
import { StoresList } from '@/screens/gift_cards/catalogue/lists/StoresList';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { RegularHeader } from '@/ui/screen/RegularHeader';
import { Screen } from '@/ui/screen/Screen';

import { OffersTabs } from './OffersTabs';

const ALL_BRANDS = 'ALL_BRANDS';

export function OffersCategoriesScreen({ route }: ScreenProps<'OffersCategoriesScreen'>) {
  const brands = useSelector(CoreSelectors.Slide.cardBrands);
  const categories = useSelector(CoreSelectors.Slide.categories);
  const brandsByCategory = useSelector(CoreSelectors.Slide.groupedBrandsByCategory);
  const [selected, setSelected] = useState(categories[route.params?.categoryIndex ?? -1] ?? ALL_BRANDS);

  return (
    <>
      <RegularHeader title="Categories" />
      <Screen withTopShadow>
        <OffersTabs categories={[ALL_BRANDS, ...categories]} selected={selected} onSelect={setSelected} />
        {/* The key makes each category start at its first brand. */}
        <StoresList key={selected} data={brandsByCategory[selected] ?? brands} />
      </Screen>
    </>
  );
}
