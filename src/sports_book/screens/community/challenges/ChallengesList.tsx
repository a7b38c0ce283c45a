import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import type { Data__SB_Public_Challenges_Report_Item as Challenge } from '@/model/picks/Adapter__SB_Public_Challenges_Report';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { ListEmpty } from '@/ui/status/ListEmpty';

import { ChallengeItem } from './ChallengeItem';
import { ChallengesUtils } from './ChallengesUtils';

export function ChallengesList({ data }: { readonly data: readonly Challenge[] }) {
  const { perSingle } = useSelector(CoreSelectors.Challenges.XPPerChallengeConfig);
  return (
    <View style={styles.list}>
      {data.length === 0 && <ListEmpty type="challenges" containerStyle={styles.empty} />}
      {ChallengesUtils.sortChallengesData(data).map((challenge) => (
        <ChallengeItem key={challenge.id} challenge={challenge} XPPerSingleChallenge={perSingle} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1 },
  empty: { minHeight: 250 },
});
