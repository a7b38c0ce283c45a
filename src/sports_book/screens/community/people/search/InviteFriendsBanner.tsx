import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { Button } from '@/ui/controls/Button';
import { ImageIcons } from '@/ui/icons/ImageIcons';
import { Text } from '@/ui/text/Text';

const inviteFriends = require('@/assets/pictures/inviteFriends.webp');

/** The invitation and the title above the suggested follows. */
export function InviteFriendsBanner() {
  const size = AppTheme.isNarrow ? 14 : 16;
  return (
    <View style={styles.banner}>
      <View style={styles.card}>
        <Image source={inviteFriends} style={styles.picture} />
        <View accessible style={styles.texts}>
          <Text size={size} weight="bold" numberOfLines={1} adjustsFontSizeToFit>
            Invite Friends and
          </Text>
          <View style={styles.reward}>
            <Text size={size} weight="bold">
              earn XP
            </Text>
            <ImageIcons.xpIcon width={15} height={15} />
          </View>
        </View>
        <Button
          size="small"
          iconName="invite-friend"
          label="Invite"
          onPress={() => RootNavigation.navigate('InviteFriendsScreen')}
        />
      </View>
      <Text accessibilityRole="header" size={22} weight="bold">
        Suggested Follows
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { gap: 20, marginHorizontal: 15, marginTop: 15 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 10,
    borderRadius: 6,
    backgroundColor: AppTheme.colors.gameCardBackground,
  },
  picture: { width: 52, height: 52 },
  texts: { flex: 1, gap: 2 },
  reward: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
