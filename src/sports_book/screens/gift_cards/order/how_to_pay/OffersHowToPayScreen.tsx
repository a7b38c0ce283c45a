import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { Constants } from '@/common/config/Constants';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import type { ScreenProps } from '@/common/navigation/routes';
import { BrandHeading } from '@/screens/gift_cards/order/BrandHeading';
import { DEFAULT_HEADER_BUTTON_OFFSET, HeaderButton } from '@/ui/screen/HeaderButton';
import { Screen } from '@/ui/screen/Screen';
import { Text } from '@/ui/text/Text';

import { HowToPayContent } from './HowToPayContent';

const TABS = ['How to pay?', 'Brand Terms'] as const;

export function OffersHowToPayScreen({ route }: ScreenProps<'OffersHowToPayScreen'>) {
  const { b_name, b_icon_url, b_legal_terms } = route.params.store;
  const [selected, select] = useState<(typeof TABS)[number]>('How to pay?');

  return (
    <Screen preset="scroll" withBottomShadow applyTopInset applyBottomInset>
      <HeaderButton iconName="cross" style={styles.close} onPress={RootNavigation.goBack} />
      <View style={styles.content}>
        <BrandHeading name={b_name} iconUrl={b_icon_url} />
        <View role="tablist" style={styles.tabs}>
          {TABS.map((tab) => (
            <TouchableOpacity
              key={tab}
              accessibilityRole="tab"
              aria-selected={tab === selected}
              hitSlop={Constants.hitSlops.medium}
              style={[styles.tab, tab === selected && styles.selectedTab]}
              onPress={() => select(tab)}
            >
              <Text weight="bold" size={16}>
                {tab}
              </Text>
            </TouchableOpacity>
          ))}
        </View>
        {selected === 'How to pay?' ? (
          <HowToPayContent />
        ) : (
          <Text color="secondaryParagraph" style={styles.terms}>
            {b_legal_terms}
          </Text>
        )}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  close: { marginLeft: 20, marginTop: DEFAULT_HEADER_BUTTON_OFFSET },
  content: { paddingHorizontal: 15, paddingBottom: 20 },
  tabs: {
    width: '72%',
    marginVertical: 20,
    alignSelf: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  tab: { paddingBottom: 5, borderBottomWidth: 2, borderColor: AppTheme.colors.transparent },
  selectedTab: { borderColor: AppTheme.colors.white },
  terms: { marginTop: 10, lineHeight: 18 },
});
