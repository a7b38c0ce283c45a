/*
 * Draws the fixed button at the right end of the channel bar, with a gradient beside it that fades
 * whatever scrolls beneath. A press gathers the leagues from the store and opens the menu screen
 * with them as a route parameter. The store is read only at that moment, so the button has no
 * subscription and does not redraw when events change.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { AppStore } from '@/store/AppStore';
import { ChannelUtils } from '@/store/rules/ChannelUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';

import { ALL_SPORTS_ICON_WIDTH, BAR_PADDING, channelBarStyles, RESTING_OPACITY, SHADE_WIDTH } from './channelBarStyles';

const { colors } = AppTheme;

/**
 * Both selectors read the same state snapshot, so the events and the channels belong together.
 */
function openMenu() {
  const state = AppStore.staticGetState();
  const preMatchLeagues = ChannelUtils.initPremMatchChannels(
    CoreSelectors.Events.rawEvents(state),
    CoreSelectors.Channels.allSportsChannels(state),
  );
  RootNavigation.navigate('SportsMenuScreen', { preMatchLeagues });
}

/** Overlays the right end of the bar; the channels fade as they scroll under it. */
export const AllSportsButton = () => (
  <View style={styles.cover}>
    <LinearGradient
      testID="channelBarFade"
      pointerEvents="none"
      colors={[colors.purpleOpacity(0), colors.purple]}
      locations={[0, 0.88]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.shade}
    />
    <TouchableOpacity accessibilityRole="button" aria-label="All Sports" style={styles.button} onPress={openMenu}>
      <View style={[channelBarStyles.face, styles.resting]}>
        <Icon iconName="list" size={25} />
        <Text size={11}>All Sports</Text>
      </View>
    </TouchableOpacity>
  </View>
);

/**
 * The button's width and margin make the cover 80 wide. The shade hangs outside its left edge, 126
 * from the right in all, and lets touches through to the channels below.
 */
const styles = StyleSheet.create({
  cover: { position: 'absolute', top: 0, bottom: 0, right: 0, backgroundColor: colors.purple },
  shade: { position: 'absolute', top: 0, bottom: 0, left: -SHADE_WIDTH, width: SHADE_WIDTH },
  button: { flex: 1, width: ALL_SPORTS_ICON_WIDTH, marginRight: BAR_PADDING, paddingTop: BAR_PADDING },
  resting: { opacity: RESTING_OPACITY },
});
