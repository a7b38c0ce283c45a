/*
 * Confirms a gift card order with the brand's picture in a glow and a button that leads to the
 * wallet. The frame supplies the progress value through its render function, and the glow takes it
 * to animate.
 */
import { StyleSheet, View } from 'react-native';

import type { Data__QCM_Transaction } from '@/model/wallet/AdapterQCMTransaction';
import { openWallet } from '@/screens/gift_cards/openWallet';
import { StoreImage } from '@/screens/gift_cards/shared/StoreImage';
import { NotificationGlowBackground } from '@/ui/notification/NotificationGlowBackground';
import { Text } from '@/ui/text/Text';

import { NoticeFrame, type NoticeProps } from './NoticeFrame';

interface Props extends NoticeProps {
  readonly successTransaction: Data__QCM_Transaction;
}

/** A transaction without a card shows the default gift and no name. */
export function GiftCardPurchaseSuccessModal({ successTransaction, closeModal }: Props) {
  // Undefined when the transaction has no card. The picture then gets no uri and the name is left
  // out, while the confirmation and the button stay the same.
  const brand = successTransaction.user_gift_card?.brand;
  // The notice closes before the wallet opens, so it isn't left on top of it. The back action
  // doesn't come through here: LocalNotifications closes the notice directly, and the wallet stays
  // shut.
  const handlePress = () => {
    closeModal();
    openWallet();
  };

  return (
    <NoticeFrame buttonTitle="Wallet" onPress={handlePress}>
      {(progress) => (
        <>
          <View style={styles.upperHalf}>
            <NotificationGlowBackground sharedValue={progress}>
              <StoreImage type="huge" uri={brand?.b_icon_url} />
            </NotificationGlowBackground>
            {brand && (
              <Text size={24} weight="bold" style={[styles.centred, styles.name]}>
                {brand.b_name}
              </Text>
            )}
          </View>
          <Text role="heading" size={18} weight="bold" style={styles.centred}>
            Successful Order
          </Text>
          <Text size={16} color="secondaryParagraph" style={[styles.centred, styles.hint]}>
            {'Please, visit the wallet\nto get your gift card details.'}
          </Text>
        </>
      )}
    </NoticeFrame>
  );
}

const styles = StyleSheet.create({
  upperHalf: { top: -50, height: '50%' },
  name: { position: 'absolute', top: '70%', left: 15, right: 15 },
  centred: { textAlign: 'center' },
  hint: { marginTop: 10 },
});
