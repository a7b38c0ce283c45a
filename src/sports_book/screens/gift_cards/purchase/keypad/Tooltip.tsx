import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { PersistentStorage } from '@/common/storage/PersistentStorage';
import { Text } from '@/ui/text/Text';

/** Shown once per device. It covers its parent, so the first tap only hides it. */
export function Tooltip() {
  const [isVisible, setVisible] = useState(PersistentStorage.getOffersPurchaseTooltipState);
  useEffect(() => {
    if (isVisible) PersistentStorage.setOffersPurchaseTooltipState(false);
  }, [isVisible]);

  if (!isVisible) return null;
  return (
    <Pressable
      testID="OffersPurchaseTooltip"
      role="button"
      accessibilityViewIsModal
      style={[StyleSheet.absoluteFill, styles.layer]}
      onPress={() => setVisible(false)}
    >
      <View style={styles.bubble}>
        <View style={styles.pointer} />
        <Text color="secondaryParagraph">
          A digital gift card will be generated for the exact amount of your purchase. Use this gift card to pay the
          merchant.
        </Text>
      </View>
    </Pressable>
  );
}

const { white } = AppTheme.colors;

const styles = StyleSheet.create({
  layer: { alignItems: 'center', paddingTop: 100 },
  bubble: { width: 300, padding: 20, borderRadius: 8, backgroundColor: white },
  pointer: {
    position: 'absolute',
    top: -6,
    left: '55%',
    width: 14,
    height: 14,
    backgroundColor: white,
    transform: [{ rotate: '45deg' }],
  },
});
