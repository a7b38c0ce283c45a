import { StyleSheet, View } from 'react-native';

import { StoreImage } from '@/screens/gift_cards/shared/StoreImage';
import { AppUtils } from '@/store/AppUtils';
import { HeaderContainer } from '@/ui/screen/HeaderContainer';
import { HeaderTitle } from '@/ui/screen/HeaderTitle';

/** Narrow phones have the room for this too, and with less even a short name is cut. */
const MIN_WIDTH = 190;

interface Props {
  readonly name: string;
  readonly imageUri: string;
  readonly disabled: boolean;
}

export const OffersPurchaseHeader = ({ name, imageUri, disabled }: Props) => (
  <HeaderContainer backButtonType="cross" contentPosition="center" isBackButtonDisabled={disabled}>
    <View style={[styles.brand, { width: Math.max(MIN_WIDTH, AppUtils.deviceWidth - 200) }]}>
      <StoreImage type="small" uri={imageUri} />
      <HeaderTitle title={name} />
    </View>
  </HeaderContainer>
);

const styles = StyleSheet.create({ brand: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' } });
