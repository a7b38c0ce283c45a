import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { GiftCardRedemptionConfigType as Kind } from '@/common/codes/AppEnumerations';
import type { Data__Slide_UserGiftCard } from '@/model/wallet/AdapterSlideUserGiftCard';
import { CopyButton } from '@/ui/controls/CopyButton';
import { Icon } from '@/ui/icons/Icon';
import { QrCode } from '@/ui/images/QrCode';
import { LabelSeparator } from '@/ui/layout/LabelSeparator';
import { Text } from '@/ui/text/Text';

const HELP = {
  inStore: {
    icon: 'barcode',
    title: 'In Store? ',
    text: 'Ask the cashier to scan the barcode or key in the gift card number.',
  },
  online: {
    icon: 'computer',
    title: 'Online? ',
    text: 'Enter the card number and/or PIN into the gift card field at checkout.',
  },
} as const;

type Place = keyof typeof HELP;

const PLACES: Readonly<Record<Kind, readonly Place[]>> = {
  [Kind.CONST_7101_IN_RESTAURANT_ONLY]: ['inStore'],
  [Kind.CONST_7102_IN_STORE_ONLY]: ['inStore'],
  [Kind.CONST_7103_IN_STORE_OR_ONLINE_ONLY]: ['inStore', 'online'],
  [Kind.CONST_7104_ONLINE_ONLY]: ['online'],
  [Kind.CONST_7105_APP_ONLY]: ['inStore'],
};

const BarCodeBox = ({ value }: { readonly value: string }) => (
  <View accessible role="img" aria-label="QR code" style={styles.codeBox}>
    <QrCode text={value} size={140} />
  </View>
);

interface CopyRowProps {
  readonly title: string;
  readonly value: string;
  readonly trim?: boolean;
}

const OffersValueToCopyRow = ({ title, value, trim }: CopyRowProps) => (
  <View style={styles.copyBlock}>
    <Text size={16} color="secondaryParagraph">
      {title}
    </Text>
    <View style={styles.copyRow}>
      <Text weight="bold" size={20} style={styles.filling}>
        {value}
      </Text>
      <CopyButton value={value} trim={trim} />
    </View>
  </View>
);

const HelpBox = ({ icon, title, text }: (typeof HELP)[Place]) => (
  <View style={styles.helpBox}>
    <Icon iconName={icon} size={35} />
    <Text style={[styles.filling, styles.helpText]}>
      <Text weight="bold">{title}</Text>
      {text}
    </Text>
  </View>
);

/** What the user needs to spend the card. */
export function GiftCardDetails({ card }: { readonly card: Data__Slide_UserGiftCard }) {
  const places = PLACES[card.brand.rc_kind];
  return (
    <>
      <LabelSeparator label="Gift Card Details" />
      {places.includes('inStore') && !!card.card_barcode_value && <BarCodeBox value={card.card_barcode_value} />}
      <View style={styles.values}>
        <OffersValueToCopyRow title="Card Number" value={card.card_number} trim />
        {!!card.card_csc && <OffersValueToCopyRow title="PIN" value={card.card_csc} />}
      </View>
      {places.map((place) => (
        <HelpBox key={place} {...HELP[place]} />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  filling: { flex: 1 },
  codeBox: {
    width: 200,
    height: 200,
    marginBottom: 10,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: AppTheme.colors.white,
  },
  values: { marginBottom: 10 },
  copyBlock: { marginTop: 10 },
  copyRow: { minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: 10 },
  helpBox: {
    minHeight: 75,
    marginTop: 10,
    paddingHorizontal: 20,
    paddingVertical: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    borderRadius: 6,
    backgroundColor: AppTheme.colors.whiteOpacity(0.05),
  },
  helpText: { lineHeight: 23 },
});
