/*
 * Shows a hint above the markets that can be dismissed for good. Whether it was closed is kept in
 * persistent storage, which is read when the component mounts, and copied into local state, which
 * decides whether anything is drawn.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { Constants } from '@/common/config/Constants';
import { PersistentStorage } from '@/common/storage/PersistentStorage';
import { SGPIcon } from '@/screens/social/shared/pick_card/SGPIcon';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';

/** Explains the same-game parlay icon, until anybody closes it on this device. */
export function SGPDisclaimer() {
  // The initializer function makes the storage read happen on mounting and not on each render. The
  // market list remounts its header when the tab changes, and this read keeps a closed hint closed
  // there.
  const [isClosed, setIsClosed] = useState(() => PersistentStorage.getMMScreenSGPDisclaimerStatus());
  if (isClosed) return null;

  // Both steps are needed: the stored flag covers later mounts, and the state hides the hint that
  // is on screen now.
  function close() {
    PersistentStorage.setMMScreenSGPDisclaimerStatus(true);
    setIsClosed(true);
  }

  return (
    <View testID="SGPDisclaimer" style={styles.box}>
      <Icon iconName="info" size={20} color="secondaryParagraph" />
      <Text size={12} style={styles.text}>
        {'Markets denoted with '}
        <View style={styles.iconSlot}>
          <SGPIcon type="regular" size="small" style={styles.icon} />
        </View>
        {' icon can be combined into a single game parlay.'}
      </Text>
      <TouchableOpacity
        accessibilityRole="button"
        aria-label="Close hint"
        hitSlop={Constants.hitSlops.medium}
        onPress={close}
      >
        <Icon iconName="plus" size={15} style={styles.cross} />
      </TouchableOpacity>
    </View>
  );
}

/**
 * The close button has no icon of its own: a plus turned by 45 degrees serves as the cross.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginHorizontal: 15,
    marginBottom: 12,
    padding: 10,
    borderRadius: 10,
    backgroundColor: AppTheme.colors.spaceCadet,
  },
  text: { flex: 1, lineHeight: 18 },
  // An inline view stands on the baseline. This one is as tall as the capitals, and the icon overflows it evenly.
  iconSlot: { width: 20, height: 8 },
  icon: { position: 'absolute', top: -6 },
  cross: { transform: [{ rotate: '45deg' }] },
});
