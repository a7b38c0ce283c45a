import { useSelector } from 'react-redux';

import { CashAmountFormatters } from '@/common/AmountFormatters';
import { GiftCardsStatus } from '@/common/codes/AppEnumerations';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';

import { CardsPage } from './CardsPage';
import { EarnItemFront, type EarnItemFrontProps } from './EarnItemFront';

const RATE = { amount: '100', amountDesc: `for ${CashAmountFormatters.toDollarAmount(100)} USD` };

/** Null hides the card. */
const GIFT_CARDS: Record<GiftCardsStatus, Pick<EarnItemFrontProps, 'onPress' | 'footerLabel'> | null> = {
  [GiftCardsStatus.CONST_1_HIDDEN]: null,
  [GiftCardsStatus.CONST_2_AVAILABLE]: { onPress: () => RootNavigation.navigate('OffersHomeScreen') },
  [GiftCardsStatus.CONST_3_UNVERIFIED]: { onPress: () => RootNavigation.navigate('VerifyIdHomeScreen') },
  [GiftCardsStatus.CONST_4_UNAVAILABLE]: { footerLabel: 'Temporary Unavailable' },
  [GiftCardsStatus.CONST_5_UNAUTHENTICATED]: { onPress: () => RootNavigation.navigate('SignUpScreen') },
};

export function SpendDescription() {
  const giftCards = GIFT_CARDS[useSelector(CoreSelectors.Slide.giftCardsStatus)];
  return (
    <CardsPage title="Spend">
      {giftCards && (
        <EarnItemFront
          imageSource={require('@/assets/pictures/rewardsGiftCards.webp')}
          title="Purchase Gift Cards"
          desc="Use your XP balance to purchase gift cards from your favorite brands!"
          {...RATE}
          {...giftCards}
        />
      )}
      <EarnItemFront
        imageSource={require('@/assets/pictures/rewardsCoins.webp')}
        title="Purchase Coins"
        desc="Use your XP balance to purchase Quarn Coins and climb the leaderboards!"
        {...RATE}
        onPress={() => RootNavigation.navigate('COINS')}
      />
    </CardsPage>
  );
}
