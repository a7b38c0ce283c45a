import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useSelector } from 'react-redux';

import { PersistentStorage } from '@/common/storage/PersistentStorage';
import { AppUtils } from '@/store/AppUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';

/** The button that opens the casino. Its first press, on any screen, is remembered on the device. */
export function useCasinoPromotionButton() {
  const { button_text, button_url } = useSelector(CoreSelectors.Miscellaneous.casinoPromotion);
  const [pressed, setPressed] = useState(PersistentStorage.getCasinoPromotionModalState);
  useFocusEffect(useCallback(() => setPressed(PersistentStorage.getCasinoPromotionModalState()), []));

  const handleSignUpWithKettrin = () => {
    void AppUtils.openRemoteUrl(button_url);
    PersistentStorage.setCasinoPromotionModalState(true);
    setPressed(true);
  };

  return { label: pressed ? 'Sign Up / Login' : button_text, onPress: handleSignUpWithKettrin };
}
