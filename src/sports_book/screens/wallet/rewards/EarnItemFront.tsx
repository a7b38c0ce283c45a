import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { ImageIcons } from '@/ui/icons/ImageIcons';
import { Text } from '@/ui/text/Text';

import { RewardCard } from './RewardCard';

interface Amount {
  /** In XP. */
  readonly amount?: string;
  readonly amountPrefix?: string;
  readonly amountDesc?: string;
}

export interface EarnItemFrontProps extends Amount {
  readonly imageSource: number;
  readonly title: string;
  readonly desc: string;
  readonly type?: 'navigate' | 'flip';
  readonly footerLabel?: string;
  readonly onPress?: () => void;
}

/** One way to earn or to spend XP. */
export function EarnItemFront({ imageSource, title, desc, type, footerLabel, onPress, ...amount }: EarnItemFrontProps) {
  return (
    <RewardCard iconName={type === 'flip' ? 'info' : 'chevron-right'} onPress={onPress}>
      <View style={styles.row}>
        <View>
          <Image source={imageSource} contentFit="contain" style={styles.picture} />
          {amount.amount !== undefined && <AmountBadge {...amount} />}
        </View>
        <View style={styles.texts}>
          <Text weight="bold">{title}</Text>
          <Text size={12} style={styles.description}>
            {desc}
          </Text>
        </View>
      </View>
      {!!footerLabel && (
        <View style={styles.footer}>
          <Text size={12}>{footerLabel}</Text>
        </View>
      )}
    </RewardCard>
  );
}

const AmountBadge = ({ amount, amountPrefix, amountDesc }: Amount) => (
  <View style={styles.badge}>
    <View style={styles.amount}>
      {!!amountPrefix && (
        <Text size={10} color="secondaryParagraph">
          {amountPrefix}
        </Text>
      )}
      <Text aria-label={`${amount} XP`} weight="bold">
        {amount}
      </Text>
      <ImageIcons.xpIcon width={12} height={10} />
    </View>
    <Text size={12} color="secondaryParagraph">
      {amountDesc || 'Available'}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 10 },
  picture: { width: 128, height: 74, borderRadius: 10 },
  texts: { flex: 1, gap: 4 },
  description: { lineHeight: 16 },
  footer: {
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderTopWidth: 1,
    borderColor: AppTheme.colors.whiteOpacity(0.2),
  },
  badge: {
    position: 'absolute',
    right: 7,
    bottom: 9,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 1,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: AppTheme.colors.purpleLight,
  },
  amount: { flexDirection: 'row', alignItems: 'center', gap: 3 },
});
