import { Image } from 'expo-image';
import { useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { CashAmountFormatters, CoinsAmountFormatters } from '@/common/AmountFormatters';
import { AppTheme } from '@/common/AppTheme';
import { Constants } from '@/common/config/Constants';
import { type PurchasedCoins, SuccessPurchaseModalService } from '@/common/overlays/SuccessPurchaseModalService';
import { AppStore } from '@/store/AppStore';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { Footer } from '@/ui/notification/Footer';
import { NotificationContainer } from '@/ui/notification/NotificationContainer';
import { NotificationGlowBackground } from '@/ui/notification/NotificationGlowBackground';
import { NotificationLayer } from '@/ui/notification/NotificationLayer';
import { NotificationProvider } from '@/ui/notification/NotificationProvider';
import { NotificationSubmitButton } from '@/ui/notification/NotificationSubmitButton';
import { NotificationTitle } from '@/ui/notification/NotificationTitle';
import { Text } from '@/ui/text/Text';

/** Above the other notices. */
const ORDER = 510;

const { ref } = SuccessPurchaseModalService;

interface Purchase {
  readonly userId: number;
  readonly bundle: PurchasedCoins;
  readonly cash: number;
}

/** A purchase that is still announced at a log-out waits until the same user signs in again. */
export function SuccessPurchaseModal() {
  const [purchase, setPurchase] = useState<Purchase | null>(null);
  const isAuthenticated = useSelector(AppSelectors.isAuthenticated);
  const userId = useSelector(CoreSelectors.userId);
  useImperativeHandle(ref, () => ({
    onShow: (bundle, bundleBonus) =>
      setPurchase({
        userId: AppSelectors.authenticatedUserId(AppStore.staticGetState()),
        bundle,
        cash: bundleBonus?.amount_quarn_cash ?? 0,
      }),
  }));

  const close = () => setPurchase(null);
  return (
    <NotificationLayer order={ORDER} onBack={close}>
      {isAuthenticated && purchase?.userId === userId && <PurchaseNotice {...purchase} onClose={close} />}
    </NotificationLayer>
  );
}

function PurchaseNotice({ bundle, cash, onClose }: Omit<Purchase, 'userId'> & { readonly onClose: () => void }) {
  const title = `You purchased ${CoinsAmountFormatters.toGoldCoins(bundle.amount_social_coins)}\nQuarn Coins`;
  return (
    <NotificationProvider>
      {(progress) => (
        <NotificationContainer testID="SuccessPurchaseModal" sharedValue={progress}>
          <NotificationTitle sharedValue={progress} title={title} withLogo />
          <NotificationGlowBackground sharedValue={progress} containerStyle={styles.glow}>
            <Image
              source={Constants.bundleSecondarySkinMap[bundle.level_1_skin]}
              contentFit="contain"
              style={styles.picture}
            />
            {cash > 0 && <QuarnCashBox amount={cash} />}
          </NotificationGlowBackground>
          <NotificationSubmitButton sharedValue={progress} title="Done" onPress={onClose}>
            <Footer quarnCashAmount={cash} />
          </NotificationSubmitButton>
        </NotificationContainer>
      )}
    </NotificationProvider>
  );
}

const QuarnCashBox = ({ amount }: { readonly amount: number }) => (
  <View style={styles.box}>
    <Image source={require('@/assets/pictures/cashBundle.webp')} contentFit="contain" style={styles.cash} />
    <Text size={AppTheme.isNarrow ? 18 : 22} weight="bold" color="tertiary">
      {`You also received\n${CashAmountFormatters.toQuarnCash(amount)} FREE Quarn Cash`}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  glow: { top: -50 },
  picture: { width: '100%', height: '30%' },
  box: {
    position: 'absolute',
    bottom: '25%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 10,
    paddingRight: 15,
    borderRadius: 10,
    backgroundColor: AppTheme.colors.whiteOpacity(0.1),
  },
  cash: { width: 40, height: 40, transform: [{ rotate: '90deg' }] },
});
