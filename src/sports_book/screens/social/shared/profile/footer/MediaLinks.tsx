import { Image } from 'expo-image';
import { ScrollView, StyleSheet, TouchableOpacity } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import type { MediaLink } from '@/model/social/users';
import { HeaderControl } from '@/screens/social/shared/profile/header/HeaderControl';
import { AppUtils } from '@/store/AppUtils';
import { Text } from '@/ui/text/Text';

interface Props {
  readonly mediaLinks: readonly MediaLink[];
  readonly buttonsShown: boolean;
  readonly sharedConnectionsShown: boolean;
}

/** An influencer's channels. */
export const MediaLinks = ({ mediaLinks, buttonsShown, sharedConnectionsShown }: Props) => (
  <HeaderControl style={[buttonsShown && styles.underlined, (buttonsShown || sharedConnectionsShown) && styles.spaced]}>
    <ScrollView
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {mediaLinks.map(({ link_url, link_text, media_logo_url }) => (
        <TouchableOpacity
          key={link_url}
          accessibilityRole="link"
          style={styles.chip}
          onPress={() => void AppUtils.openRemoteUrl(link_url)}
        >
          <Image source={{ uri: media_logo_url }} contentFit="contain" style={styles.logo} />
          <Text weight="bold">{link_text}</Text>
        </TouchableOpacity>
      ))}
    </ScrollView>
  </HeaderControl>
);

const styles = StyleSheet.create({
  underlined: { borderBottomWidth: 1, borderColor: AppTheme.colors.whiteOpacity(0.1) },
  spaced: { marginBottom: 15 },
  row: { minWidth: '100%', gap: 10, paddingHorizontal: 15, paddingBottom: 15 },
  chip: {
    height: 34,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    paddingHorizontal: 10,
    borderRadius: 6,
    backgroundColor: AppTheme.colors.purpleLight,
  },
  logo: { width: 16, height: 16 },
});
