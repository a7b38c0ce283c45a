import { useEffect } from 'react';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSelector } from 'react-redux';

import { useCasinoPromotionButton } from '@/screens/shop/shared/useCasinoPromotionButton';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { Button } from '@/ui/controls/Button';
import { Spacing } from '@/ui/layout/Spacing';
import { Screen } from '@/ui/screen/Screen';

import { CasinoBackground } from './casino/CasinoBackground';
import { CasinoCarousel } from './casino/CasinoCarousel';
import { CasinoLogo } from './casino/CasinoLogo';
import { ANIMATION_LENGTH } from './casino/intro';

/** Promotes the sister casino. Its intro plays at the first visit. */
export function CasinoLandingScreen() {
  const isAuthenticated = useSelector(AppSelectors.isAuthenticated);
  const button = useCasinoPromotionButton();
  const progress = useSharedValue(0);
  useEffect(() => progress.set(withTiming(1, { duration: ANIMATION_LENGTH, easing: Easing.linear })), [progress]);

  return (
    <Screen testID="CasinoLandingScreen" applyTopInset>
      <CasinoBackground />
      <CasinoLogo progress={progress} />
      <CasinoCarousel progress={progress} />
      {isAuthenticated && (
        <Spacing horizontal={15} bottom={30}>
          <Button {...button} />
        </Spacing>
      )}
    </Screen>
  );
}
