import { Image } from 'expo-image';
import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSelector } from 'react-redux';

import { crashReporter } from '@/common/device/crashReporter';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { PersistentStorage } from '@/common/storage/PersistentStorage';
import type { Data__SB_PlayThroughBundle } from '@/model/wallet/AdapterSBPlayThroughBundle';
import { cashText, coinsText } from '@/screens/shop/bundles/bundleTexts';
import { CasinoPromotionModal } from '@/screens/shop/casino/CasinoPromotionModal';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { Button } from '@/ui/controls/Button';
import { useCountdownTimer } from '@/ui/hooks/useCountdownTimer';
import { useOneAtATime } from '@/ui/hooks/useOneAtATime';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { Text } from '@/ui/text/Text';

import { claimFreeBundle } from './claimFreeBundle';
import { FreeCoinsCountdown } from './FreeCoinsCountdown';
import { FreeCoinsModal } from './FreeCoinsModal';

function amountsOf(bundle: Data__SB_PlayThroughBundle | null) {
  if (!bundle) return 'Quarn Coins';
  const coins = coinsText(bundle.amount_social_coins);
  return bundle.amount_quarn_cash > 0 ? `${coins} + ${cashText(bundle.amount_quarn_cash)}` : coins;
}

/** The strip at the bottom of the Shop that offers the daily bundle, or counts down to the next one. */
export function FreeCoinsPlaque({ testID }: { readonly testID: string }) {
  const { bundle, nextClaimStamp } = useSelector(CoreSelectors.CoinBundles.freeBundle);
  const isAuthenticated = useSelector(AppSelectors.isAuthenticated);
  const claimSheet = useRef<ModalHandle>(null);
  const casinoSheet = useRef<ModalHandle>(null);
  const [timeFormat, startCountdown, , isTicking] = useCountdownTimer();
  // A stamp in the past only stops the running countdown. Before paint, so that "Claim Free" does not flash.
  useLayoutEffect(() => startCountdown(nextClaimStamp), [nextClaimStamp, startCountdown]);

  const showClaimSheet = () => {
    crashReporter.breadcrumb('Show "Claim Free Coins" modal', 'log');
    claimSheet.current?.show();
  };
  const hideClaimSheet = () => claimSheet.current?.hide();
  const signUp = () => {
    hideClaimSheet();
    RootNavigation.navigate('SignUpScreen');
  };
  const claim = useOneAtATime(async () => {
    const isGranted = await claimFreeBundle(hideClaimSheet);
    if (isGranted && !PersistentStorage.getCasinoPromotionModalState()) casinoSheet.current?.show();
  });

  return (
    <View testID={testID} style={styles.plaque}>
      <CasinoPromotionModal
        ref={casinoSheet}
        testID={`${testID}.CasinoPromotionModal`}
        onHide={() => casinoSheet.current?.hide()}
      />
      <FreeCoinsModal
        ref={claimSheet}
        testID={`${testID}.FreeCoinsModal`}
        freeBundle={bundle}
        isTicking={isTicking}
        timeFormat={timeFormat}
        onPress={isAuthenticated ? claim : signUp}
      />
      <Image source={require('@/assets/pictures/shop/dailyStrip.webp')} style={StyleSheet.absoluteFill} />
      <TouchableOpacity accessibilityRole="button" style={styles.strip} onPress={showClaimSheet}>
        <View style={styles.texts}>
          <Text size={16}>Your Daily Quarn</Text>
          <Text size={12} weight="bold" numberOfLines={1} adjustsFontSizeToFit>
            {amountsOf(bundle)}
          </Text>
        </View>
        <View style={styles.end}>{isTicking && <FreeCoinsCountdown timeFormat={timeFormat} />}</View>
      </TouchableOpacity>
      {/* Beside the strip rather than inside it, because screen readers cannot reach a button within a button. */}
      {!isTicking && (
        <Button
          label="Claim Free"
          size="small"
          color="gold"
          containerStyle={styles.button}
          onPress={isAuthenticated ? showClaimSheet : signUp}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  plaque: { height: 60 },
  strip: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 5, paddingHorizontal: 10 },
  // The tab bar's portrait reaches into the bottom of the strip.
  texts: { flex: 1, marginBottom: 9 },
  end: { width: 100, alignItems: 'flex-end' },
  button: { position: 'absolute', top: 11, right: 10 },
});
