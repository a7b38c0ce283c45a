/*
 * Chooses between a remote image and a built-in icon, each with its own look for a glowing bar.
 * Both are drawn in the same 24 by 24 box, so the labels line up whatever the source.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/ui/icons/Icon';
import { IconGlow } from '@/ui/icons/IconGlow';
import type { IconName } from '@/ui/icons/IconName';

export type TabIconConfig =
  | { readonly type: 'local'; readonly iconName: IconName; readonly size: number }
  | {
      readonly type: 'remote';
      /** For an ordinary bar. */
      readonly iconURL?: string | null;
      /** For a glowing bar. */
      readonly iconActive?: string | null;
      /**
       * Shown while the pill is unselected; `iconActive` takes its place on selection.
       */
      readonly iconInactive?: string | null;
    };

interface Props {
  readonly iconConfig: TabIconConfig;
  readonly isGlowingTabBar: boolean;
  readonly isSelected: boolean;
}

/** The icon of a filter pill. */
export function TabIcon({ iconConfig, isGlowingTabBar, isSelected }: Props) {
  if (iconConfig.type === 'remote') {
    const { iconURL, iconActive, iconInactive } = iconConfig;
    const glowing = isSelected ? iconActive : iconInactive;
    // An ordinary bar uses `iconURL` whether or not the pill is selected. A glowing bar does not
    // fall back to it when its own URL is missing.
    const uri = isGlowingTabBar ? glowing : iconURL;
    // Without a URL the box is dropped along with its margin, so no gap remains before the label.
    return uri ? <Image source={{ uri }} contentFit="contain" style={styles.box} /> : null;
  }

  const { iconName, size } = iconConfig;
  const color = isSelected ? 'white' : 'secondaryParagraph';
  return (
    <View style={styles.box}>
      {isGlowingTabBar ? (
        <IconGlow iconName={iconName} size={size} fontColor={color} glowColor="cyan" isGlowVisible={isSelected} />
      ) : (
        <Icon iconName={iconName} size={size} color={color} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: 24, height: 24, marginRight: 5, alignItems: 'center', justifyContent: 'center' },
});
