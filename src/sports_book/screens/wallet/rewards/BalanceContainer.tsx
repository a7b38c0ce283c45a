import { Pressable, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { BaseUIAmountsFormatters } from '@/common/AmountFormatters';
import { AppTheme } from '@/common/AppTheme';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { useOneAtATime } from '@/ui/hooks/useOneAtATime';
import { ImageIcons } from '@/ui/icons/ImageIcons';
import { ProgressBar } from '@/ui/status/ProgressBar';
import { InlinePicture } from '@/ui/text/InlinePicture';
import { Text } from '@/ui/text/Text';

import { openXpHistory } from './openXpHistory';

const { withThousandsSeparators } = BaseUIAmountsFormatters;

/** The XP balance and the progress towards the next bonus. A press opens the XP history. */
export function BalanceContainer() {
  const isAuthenticated = useSelector(AppSelectors.isAuthenticated);
  const balance = useSelector(SportsBookSelectors.getXPBalance);
  const progress = useSelector(SportsBookSelectors.getXPEarningProgress);
  const openHistory = useOneAtATime(openXpHistory);

  return (
    <Pressable
      testID="BalanceContainer"
      role="button"
      accessibilityHint="Shows your recently earned XP"
      disabled={!isAuthenticated}
      style={styles.box}
      onPress={() => openHistory()}
    >
      <View style={styles.pill}>
        <Text aria-label={`${withThousandsSeparators(balance)} XP`} size={24} weight="bold" color="purple">
          {withThousandsSeparators(balance)}
        </Text>
        <ImageIcons.xpIcon width={20} height={20} />
      </View>
      <ProgressBar progressInPercent={progress} activeColor="pink" />
      <NextRewardLabel />
    </Pressable>
  );
}

function NextRewardLabel() {
  const earned = useSelector(SportsBookSelectors.getEarnedBonusXP);
  const required = useSelector(SportsBookSelectors.getXPRequiredForBonus);
  const bonus = useSelector(SportsBookSelectors.getNextBonusXPAmount);
  if (required <= 0) return null;

  const xpIcon = <InlinePicture Picture={ImageIcons.xpIcon} size={15} drop={2.5} />;
  return (
    <Text numberOfLines={1} adjustsFontSizeToFit style={styles.label}>
      Receive bonus
      <Text weight="bold" size="inherit">{` ${withThousandsSeparators(bonus)} `}</Text>
      {xpIcon}
      {` when you earn another ${withThousandsSeparators(required - (earned % required))} `}
      {xpIcon}
    </Text>
  );
}

const styles = StyleSheet.create({
  box: { height: 150, justifyContent: 'center', paddingHorizontal: 15, backgroundColor: AppTheme.colors.purple },
  pill: {
    height: 44,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    marginBottom: 2,
    paddingHorizontal: 20,
    borderRadius: 40,
    backgroundColor: AppTheme.colors.white,
  },
  label: { lineHeight: 20, textAlign: 'center' },
});
