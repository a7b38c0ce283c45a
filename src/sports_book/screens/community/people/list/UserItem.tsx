import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { SocialUtils } from '@/model/social/SocialUtils';
import type { ShortUser } from '@/model/social/users';
import { avatarPropsOf } from '@/screens/social/shared/players/avatarPropsOf';
import { ProfileAvatar } from '@/screens/social/shared/players/ProfileAvatar';
import { VerifiedBadge } from '@/screens/social/shared/players/VerifiedBadge';
import { useIsOwnProfile } from '@/screens/social/shared/profile/useSocialUser';
import { AppUtils } from '@/store/AppUtils';
import { Button } from '@/ui/controls/Button';
import { Text } from '@/ui/text/Text';

import { rowActionOf, type UserRowType } from './rowActions';

export const USER_ITEM_HEIGHT = 70;

interface Props {
  readonly user: ShortUser;
  readonly type: UserRowType;
  /** A press on the button. */
  readonly onPress: (user: ShortUser) => void;
  readonly isLast: boolean;
}

/** One player of a list. The button lies on top of the row, not inside it, so that screen readers reach both. */
export const UserItem = memo(function UserItem({ user, type, onPress, isLast }: Props) {
  const { user_fkey: userFKey, username, count_followers: followers } = user;
  const isOwn = useIsOwnProfile(userFKey);
  const { label, buttonType } = rowActionOf(type, user);

  return (
    <View testID={`UserItem.${username}`} style={[styles.row, !isLast && styles.line]}>
      <TouchableOpacity
        accessibilityRole="link"
        disabled={isOwn}
        onPress={() => RootNavigation.push('ActivityFeedProfileScreen', { userFKey })}
        style={styles.link}
      >
        <View pointerEvents="none" style={styles.player}>
          <ProfileAvatar size={28} {...avatarPropsOf(user)} />
          <View style={styles.texts}>
            <View style={styles.nameLine}>
              <Text size={16} weight="bold" numberOfLines={1} style={styles.name}>
                {username}
              </Text>
              {SocialUtils.isInfluencer(user.user_type) && <VerifiedBadge size={13} />}
            </View>
            <Text size={10}>
              <Text size="inherit" weight="bold">{`${followers} `}</Text>
              {AppUtils.pluraliseS(followers, 'Follower')}
            </Text>
          </View>
        </View>
      </TouchableOpacity>
      <Button
        size="small"
        type={buttonType}
        label={label}
        disabled={isOwn}
        onPress={() => onPress(user)}
        containerStyle={styles.button}
        labelStyle={AppTheme.isNarrow && styles.narrowLabel}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { height: USER_ITEM_HEIGHT, justifyContent: 'center', marginHorizontal: 15 },
  line: { borderBottomWidth: 1, borderBottomColor: AppTheme.colors.whiteOpacity(0.2) },
  link: { flex: 1, justifyContent: 'center', paddingHorizontal: 10 },
  player: { width: '66%', flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1, gap: 5 },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  name: { flexShrink: 1 },
  button: { position: 'absolute', right: 10, width: '30%' },
  narrowLabel: { fontSize: 13 },
});
