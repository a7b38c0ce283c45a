/*
 * Draws the search button that closes a channel row and opens the event search screen. It shares
 * the button and face styles with the channels, so it keeps their size and spacing, and as it
 * cannot be selected it stays at the resting opacity.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { RootNavigation } from '@/common/navigation/RootNavigation';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';

import { channelBarStyles, RESTING_OPACITY } from './channelBarStyles';

export const SearchChannelButtonItem = () => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-label="Search"
    style={channelBarStyles.button}
    onPress={() => RootNavigation.navigate('SearchEventScreen')}
  >
    <View style={[channelBarStyles.face, styles.resting]}>
      <Icon iconName="magnify" size={22} style={styles.mirrored} />
      <Text size={12}>Search</Text>
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  resting: { opacity: RESTING_OPACITY },
  // The margin matches the channels' glowing icons, so that the labels line up.
  mirrored: { margin: 1, transform: [{ scaleX: -1 }] },
});
