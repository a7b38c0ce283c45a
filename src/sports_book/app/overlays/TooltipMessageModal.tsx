import { useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { TooltipMessageModalService } from '@/common/overlays/TooltipMessageModalService';
import { BubbleLayer } from '@/ui/form/BubbleLayer';
import { Text } from '@/ui/text/Text';

const { tooltipMessageRef } = TooltipMessageModalService;

/** The error message of an invalid light field, to the left of its "!". It stays until the screen is pressed. */
export function TooltipMessageModal() {
  const [shown, setShown] = useState<{ x: number; y: number; message: string } | null>(null);
  useImperativeHandle(tooltipMessageRef, () => ({
    onShow: (anchor, message) => anchor.current?.measureInWindow((x, y) => setShown({ x, y, message })),
  }));

  if (!shown) return null;
  return (
    <BubbleLayer onClose={() => setShown(null)}>
      <View style={[styles.bubble, { left: shown.x - 175, top: shown.y + 12 }]}>
        <View style={styles.arrow} />
        <Text role="alert">{shown.message}</Text>
      </View>
    </BubbleLayer>
  );
}

const backgroundColor = AppTheme.colors.primary;

const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    width: 160,
    justifyContent: 'center',
    padding: 10,
    paddingRight: 15,
    borderRadius: 6,
    backgroundColor,
    transform: [{ translateY: '-50%' }],
  },
  arrow: { position: 'absolute', right: -6, width: 20, height: 20, backgroundColor, transform: [{ rotate: '45deg' }] },
});
