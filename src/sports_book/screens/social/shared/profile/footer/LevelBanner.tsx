import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import type { SocialUser } from '@/model/social/users';
import { PlayerLevelImage } from '@/screens/social/shared/players/PlayerLevelImage';
import { MarkdownUtils } from '@/ui/text/MarkdownUtils';
import { Text } from '@/ui/text/Text';

/** Tells the user how to reach the next level. */
export const LevelBanner = ({ banner }: { readonly banner: NonNullable<SocialUser['banner']> }) => (
  <View pointerEvents="none" style={styles.banner}>
    <PlayerLevelImage uri={banner.icon} size="s" />
    <Text size={16} style={styles.text}>
      {MarkdownUtils.toBoldText(banner.text)}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  banner: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    marginHorizontal: 10,
    marginBottom: 15,
    padding: 5,
    borderRadius: 6,
    backgroundColor: AppTheme.colors.whiteOpacity(0.05),
  },
  text: { flex: 1 },
});
