import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { Constants } from '@/common/config/Constants';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import type { SocialUser } from '@/model/social/users';
import { HeaderControl } from '@/screens/social/shared/profile/header/HeaderControl';
import { AppUtils } from '@/store/AppUtils';
import { Text } from '@/ui/text/Text';

interface Props {
  readonly profile: SocialUser;
  readonly opensLists: boolean;
}

export function FollowCounts({ profile: { user_fkey, count_followers, count_following }, opensLists }: Props) {
  const opener = (route: 'FollowersListScreen' | 'FollowingListScreen') =>
    opensLists ? () => RootNavigation.navigate(route, { userFKey: user_fkey }) : undefined;

  return (
    <HeaderControl disabled={!opensLists} style={[styles.row, styles.touchArea]}>
      <Count
        count={count_followers}
        label={AppUtils.pluraliseS(count_followers, 'Follower')}
        onPress={opener('FollowersListScreen')}
      />
      <View style={styles.separator} />
      <Count count={count_following} label="Following" onPress={opener('FollowingListScreen')} />
    </HeaderControl>
  );
}

interface CountProps {
  readonly count: number;
  readonly label: string;
  readonly onPress?: () => void;
}

const Count = ({ count, label, onPress }: CountProps) => (
  <TouchableOpacity
    accessibilityRole={onPress ? 'button' : 'text'}
    accessibilityLabel={`${count} ${label}`}
    disabled={!onPress}
    hitSlop={Constants.hitSlops.small}
    style={styles.row}
    onPress={onPress}
  >
    <Text size={12} weight="bold">
      {count}
    </Text>
    <Text size={12} color="secondaryParagraph">
      {label}
    </Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  // A hit slop ends at the parent's bounds, so these reach as far as it does.
  touchArea: { alignSelf: 'flex-start', marginVertical: -10, paddingVertical: 10, paddingHorizontal: 15 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  separator: { width: 2, height: 14, backgroundColor: AppTheme.colors.whiteOpacity(0.5) },
});
