import { Image } from 'expo-image';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { PaymentVendor } from '@/common/codes/ServerEnumerations';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import type { ScreenProps } from '@/common/navigation/routes';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { useOneAtATime } from '@/ui/hooks/useOneAtATime';
import { Icon } from '@/ui/icons/Icon';
import { LabelSeparator } from '@/ui/layout/LabelSeparator';
import { RegularHeader } from '@/ui/screen/RegularHeader';
import { Screen } from '@/ui/screen/Screen';
import { Text } from '@/ui/text/Text';

import { PaymentMethodsUtils } from './PaymentMethodsUtils';
import { isOnOffer } from './purchaseBundle';

interface Method {
  readonly label: string;
  readonly picture: number;
  /** In cents. */
  readonly minPrice: number;
}

const methods: Partial<Record<number, Method>> = {
  [PaymentVendor.CODE_81_PAYSAFE]: {
    label: 'Credit or Debit Card',
    picture: require('@/assets/pictures/payment/cardStrip.webp'),
    minPrice: 0,
  },
  [PaymentVendor.CODE_71_MAZOOMA_WEB]: {
    label: 'Instant Bank Transfer',
    picture: require('@/assets/pictures/payment/bankStrip.webp'),
    minPrice: 101,
  },
};

/** The web payment methods that the user's profile allows for a cash bundle. */
export function PaymentMethodsScreen({ route: { params } }: ScreenProps<'PaymentMethodsScreen'>) {
  const vendors = useSelector(SportsBookSelectors.getAvailablePaymentMethods);

  const choose = useOneAtATime(async (vendor: PaymentVendor) => {
    if (isOnOffer(params.bundle)) await PaymentMethodsUtils.handlePaymentMethod(vendor, params);
    else RootNavigation.goBack();
  });

  return (
    <>
      <RegularHeader title="Payment Method" />
      <Screen testID="PaymentMethodsScreen" preset="scroll" withTopShadow style={styles.content}>
        <LabelSeparator label="Select a payment method:" />
        {vendors.map((vendor) => {
          const method = methods[vendor];
          if (!method || params.bundle.price_in_cents < method.minPrice) return null;
          return <MethodRow key={vendor} method={method} onPress={() => choose(vendor)} />;
        })}
      </Screen>
    </>
  );
}

const MethodRow = ({ method, onPress }: { readonly method: Method; readonly onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" accessibilityLabel={method.label} onPress={onPress} style={styles.row}>
    <View style={styles.description}>
      <Text size={16} weight="bold" color="purple">
        {method.label}
      </Text>
      <Image source={method.picture} contentFit="contain" contentPosition="left" style={styles.picture} />
    </View>
    <Icon iconName="chevron-right" size={18} color="secondaryParagraph" />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  content: { paddingTop: 10, paddingHorizontal: 20 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: 15,
    padding: 15,
    borderRadius: 10,
    backgroundColor: AppTheme.colors.white,
  },
  description: { flex: 1, gap: 10 },
  picture: { width: '100%', height: 35 },
});
