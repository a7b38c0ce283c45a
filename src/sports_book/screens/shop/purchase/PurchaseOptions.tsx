import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { ImageIcons } from '@/ui/icons/ImageIcons';
import { Text } from '@/ui/text/Text';

import { OPTION_PICTURE, OptionRow } from './OptionRow';
import type { PurchaseChoice } from './usePurchaseChoice';

const looks = {
  instant: { Picture: ImageIcons.instantPurchaseIcon, color: 'tertiary' },
  XP: { Picture: ImageIcons.xpIcon, color: 'pink' },
} as const;

export const PurchaseOptions = ({ choice }: { readonly choice: PurchaseChoice }) => (
  <View role="radiogroup" style={styles.list}>
    {choice.isCashFlow && (
      <Text accessibilityRole="header" size={16} weight="bold">
        Choose a payment method
      </Text>
    )}
    {choice.purchaseConfig.map((option) => {
      const { Picture, color } = looks[option.type];
      return (
        <OptionRow
          key={option.type}
          picture={<Picture {...OPTION_PICTURE} />}
          title={option.value}
          subtitle={option.label}
          isSelected={option.isSelected}
          selectedColor={color}
          disabled={option.disabled}
          onPress={() => choice.onPurchaseOptionSelect(option)}
        >
          {option.type === 'instant' && (
            <Image source={require('@/assets/pictures/shop/paymentMarks.webp')} style={styles.marks} />
          )}
        </OptionRow>
      );
    })}
  </View>
);

const styles = StyleSheet.create({ list: { gap: 12 }, marks: { width: 82, height: 17 } });
