import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import type { Data__SB_Public_Challenges_Report_Item as Challenge } from '@/model/picks/Adapter__SB_Public_Challenges_Report';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { ImageIcons } from '@/ui/icons/ImageIcons';
import { Text } from '@/ui/text/Text';

import { CircularProgress } from './CircularProgress';

const decoration = require('@/assets/pictures/challenge-decoration.webp');

interface Props {
  readonly challenges: readonly Challenge[];
  readonly isAuthenticated: boolean;
}

/** The day's progress, and the bonus for completing every challenge. */
export function ChallengesHeader({ challenges, isAuthenticated }: Props) {
  const { forAll } = useSelector(CoreSelectors.Challenges.XPPerChallengeConfig);
  const total = challenges.length;
  const completed = challenges.filter((challenge) => challenge.is_completed).length;

  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <CircularProgress label={`${completed}/${total}`} progress={total > 0 ? completed / total : 0} />
        <Text size={AppTheme.isNarrow ? 14 : 16} style={styles.task}>
          Make Picks with{' '}
          <Text size="inherit" color="gold">
            Quarn Coins
          </Text>
          {"\nto complete today's challenges."}
        </Text>
      </View>
      <View style={[styles.row, styles.reward]}>
        {total > 0 && (
          <>
            <ImageIcons.xpIcon width={30} height={30} />
            <Text style={styles.bonus}>
              {isAuthenticated
                ? `Complete all ${total} challenges and earn ${forAll} bonus XP.`
                : 'Complete daily challenges and win cash prizes!'}
            </Text>
          </>
        )}
      </View>
      <Image source={decoration} style={styles.decoration} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 15,
    marginBottom: 15,
    padding: 15,
    borderRadius: 6,
    backgroundColor: AppTheme.colors.gameCardBackground,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 13 },
  task: { flex: 1, lineHeight: 22 },
  reward: { height: 57, paddingHorizontal: 13, borderRadius: 6, backgroundColor: AppTheme.colors.whiteOpacity(0.05) },
  bonus: { flex: 1, lineHeight: 19 },
  decoration: { position: 'absolute', top: -4, right: 16, width: 25, height: 34 },
});
