import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { RootNavigation } from '@/common/navigation/RootNavigation';
import { HeaderControl } from '@/screens/social/shared/profile/header/HeaderControl';
import { SocialFeedAPI } from '@/server/social/SocialFeedAPI';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { Button } from '@/ui/controls/Button';
import { useOneAtATime } from '@/ui/hooks/useOneAtATime';

/** The header changes only when the reply is stored, so a refusal leaves nothing to undo. */
export function FollowButton({ userKey }: { readonly userKey: string }) {
  const isSignedIn = useSelector(AppSelectors.isAuthenticated);
  const follow = useOneAtATime(() => SocialFeedAPI.safeBlockingFollowUser(userKey));
  return (
    <HeaderControl style={styles.row}>
      <Button
        preset="flex"
        label="Follow"
        onPress={isSignedIn ? follow : () => RootNavigation.navigate('SignUpScreen')}
      />
    </HeaderControl>
  );
}

const quiet = { preset: 'flex', type: 'secondary', size: 'small' } as const;

export const MyProfileButtons = () => (
  <HeaderControl style={styles.row}>
    <Button {...quiet} label="Edit Bio" onPress={() => RootNavigation.navigate('EditBioScreen')} />
    <Button {...quiet} label="Change Avatar" onPress={() => RootNavigation.navigate('ChangeAvatarScreen')} />
  </HeaderControl>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 15, marginHorizontal: 15, marginBottom: 15 } });
