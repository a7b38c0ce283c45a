import { Image } from 'expo-image';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSelector } from 'react-redux';

import { UIConstants } from '@/common/codes/AppEnumerations';
import { Constants } from '@/common/config/Constants';
import { SocialUtils } from '@/model/social/SocialUtils';
import { RPMFullBodyAvatar } from '@/screens/social/shared/players/RPMFullBodyAvatar';
import { SocialSelectors } from '@/store/selectors/SocialSelectors';
import { copyWithSnackBar } from '@/ui/controls/copyWithSnackBar';
import { GradientIcon } from '@/ui/icons/GradientIcon';
import { Text } from '@/ui/text/Text';

/** The signed-in user's avatar, name and Player ID. */
export function UserCard({ testID }: { readonly testID?: string }) {
  const user = useSelector(SocialSelectors.combinedAuthenticatedUserProfile);
  const playerId = SocialUtils.toValidUserId(user.user_fkey);

  return (
    <View testID={testID} style={styles.card}>
      <Image source={require('@/assets/pictures/userCardBackground.webp')} style={StyleSheet.absoluteFill} />
      <View style={styles.avatar}>
        <RPMFullBodyAvatar avatar={user.rpm_avatar_full_body} />
      </View>
      <Text weight="bold" size={16} numberOfLines={1} style={styles.name}>
        {user.username}
      </Text>
      <View style={styles.idRow}>
        <Text size={12} color="secondaryParagraph">{`Player ID: ${playerId}`}</Text>
        <TouchableOpacity
          accessibilityRole="button"
          aria-label="Copy Player ID"
          hitSlop={Constants.hitSlops.medium}
          onPress={() => copyWithSnackBar(playerId, 'Copied Player ID')}
        >
          <GradientIcon iconName="copy" size={13} currencyMode={UIConstants.CONST__333__QUARN_COINS} />
        </TouchableOpacity>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    aspectRatio: 16 / 9,
    justifyContent: 'flex-end',
    marginHorizontal: 15,
    borderRadius: 16,
    overflow: 'hidden',
  },
  avatar: { position: 'absolute', top: '5%', right: '-19%', width: '87%', height: '192%' },
  name: { maxWidth: 160, marginLeft: 15 },
  // The padding is the row's own, because a touch area does not reach beyond its parent.
  idRow: { flexDirection: 'row', alignItems: 'center', gap: 6, padding: 15, paddingTop: 4 },
});
