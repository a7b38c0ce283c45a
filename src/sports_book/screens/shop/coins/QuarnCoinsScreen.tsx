import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { RootNavigation } from '@/common/navigation/RootNavigation';
import { Banner } from '@/screens/shop/bundles/Banner';
import type { ShopPageProps } from '@/screens/shop/bundles/ShopPageProps';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { useNonAuthedPlaqueHeight } from '@/ui/screen/useNonAuthedPlaqueHeight';

import { CoinBundle } from './CoinBundle';

/** The daily bundle's strip already takes this much of the height that the visitor's plaque covers. */
const PLAQUE_OFFSET = 50;

export function QuarnCoinsScreen({ onBundleSelect }: ShopPageProps) {
  const bundles = useSelector(CoreSelectors.CoinBundles.activeQuarnCoinBundles);
  const isAuthenticated = useSelector(AppSelectors.isAuthenticated);
  const paddingBottom = useNonAuthedPlaqueHeight(PLAQUE_OFFSET);

  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={{ paddingBottom }}>
      <Banner screen="coins" />
      <View style={styles.list}>
        {bundles.map((bundle) => (
          <CoinBundle
            key={bundle.bundle_code}
            bundle={bundle}
            onPress={() => (isAuthenticated ? onBundleSelect(bundle) : RootNavigation.navigate('SignUpScreen'))}
          />
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ list: { alignItems: 'center', gap: 15, paddingVertical: 15 } });
