import { Image } from 'expo-image';
import { Pressable, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import type { AppState } from '@/store/rootReducer';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { SocialSelectors } from '@/store/selectors/SocialSelectors';
import { Text } from '@/ui/text/Text';

import type { HomeTabConfig } from './homeTabs';
import { TabIcon } from './TabIcon';

const newBadge = {
  active: require('@/assets/pictures/newBadgeActive.webp'),
  inactive: require('@/assets/pictures/newBadgeInactive.webp'),
};

const getOwnAvatar = (state: AppState) =>
  AppSelectors.isAuthenticated(state) && SocialSelectors.combinedAuthenticatedUserProfile(state).rpm_avatar_half_body;

interface Props {
  readonly tab: HomeTabConfig;
  readonly isFocused: boolean;
  readonly onPress: () => void;
}

export function TabItem({ tab: { name, label, picture, pictureUnfocused }, isFocused, onPress }: Props) {
  const isProfile = name === 'PROFILE';
  const avatar = useSelector((state: AppState) => isProfile && getOwnAvatar(state));
  const pictures = avatar ? { picture: avatar } : { picture, pictureUnfocused };

  return (
    <Pressable
      testID={`tab.${name}`}
      accessibilityRole="tab"
      aria-selected={isFocused}
      style={styles.item}
      onPress={onPress}
    >
      <TabIcon {...pictures} isFocused={isFocused} style={isProfile ? styles.portrait : styles.icon} />
      {name === 'CASINO' && <Image source={isFocused ? newBadge.active : newBadge.inactive} style={styles.badge} />}
      <Text size={12} color={isFocused ? 'white' : 'secondaryParagraph'} style={styles.label}>
        {label}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  item: { flex: 1, alignItems: 'center' },
  icon: { position: 'absolute', top: 10, width: 34, height: 24 },
  // Extends above the bar's top edge.
  portrait: { position: 'absolute', top: -20, width: 54, height: 54 },
  badge: { position: 'absolute', top: 0, width: 30, height: 12 },
  label: { position: 'absolute', top: 40 },
});
