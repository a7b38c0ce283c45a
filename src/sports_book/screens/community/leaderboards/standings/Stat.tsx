/*
 * Shows one figure of a user, coins won or hit rate, as a small icon with text. The type of the
 * figure selects the format, the icon and the spoken label together.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { CoinsAmountFormatters } from '@/common/AmountFormatters';
import { SocialSelectors } from '@/store/selectors/SocialSelectors';
import { ImageIcons } from '@/ui/icons/ImageIcons';
import { Text } from '@/ui/text/Text';

/**
 * One number serves as both the font size and the side of the icon, which keeps the two level.
 */
const sizes = { small: 10, regular: 12 } as const;

interface Props {
  readonly statType: 'winnings' | 'hitRate';
  /** Coins, or percent. Without an amount nothing is rendered. */
  readonly amount: number | null;
  readonly size: keyof typeof sizes;
}

export function Stat({ statType, amount, size }: Props) {
  const { hitRateIcon } = useSelector(SocialSelectors.leaderboardIcons);
  // The selector above has to run before this return, as React expects the same hooks in each
  // render. Only null is left out, so a hit rate of 0 still reads "0%".
  if (amount === null) return null;
  const isWinnings = statType === 'winnings';
  const text = isWinnings ? CoinsAmountFormatters.toShortenGoldCoinsAmount(amount) : `${amount}%`;
  const square = { width: sizes[size], height: sizes[size] };

  return (
    <View style={styles.line}>
      {isWinnings || !hitRateIcon ? (
        <ImageIcons.tokenCoinIcon style={square} />
      ) : (
        <Image source={{ uri: hitRateIcon }} contentFit="contain" style={square} />
      )}
      <Text
        aria-label={`${text} ${isWinnings ? 'coins won' : 'hit rate'}`}
        size={sizes[size]}
        weight="bold"
        color="secondaryParagraph"
      >
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ line: { flexDirection: 'row', alignItems: 'center', gap: 5 } });
