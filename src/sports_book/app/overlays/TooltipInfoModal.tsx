import { useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppTheme } from '@/common/AppTheme';
import { type TooltipInfo, TooltipInfoModalService } from '@/common/overlays/TooltipInfoModalService';
import { AppUtils } from '@/store/AppUtils';
import { BubbleLayer } from '@/ui/form/BubbleLayer';
import { LinkifiedText } from '@/ui/text/LinkifiedText';
import { Text } from '@/ui/text/Text';

const { tooltipInfoRef } = TooltipInfoModalService;

/** The bubble's distances from the anchor's top edge. */
const GAP_BELOW = 30;
const GAP_ABOVE = 15;

interface Shown extends TooltipInfo {
  /** The anchor's top left corner in the window. */
  readonly x: number;
  readonly y: number;
}

/** The explanation of an info button. It stays until the screen is pressed. */
export function TooltipInfoModal() {
  const [shown, setShown] = useState<Shown | null>(null);
  useImperativeHandle(tooltipInfoRef, () => ({
    onShow: (anchor, info) => anchor.current?.measureInWindow((x, y) => setShown({ ...info, x, y })),
  }));
  return shown && <Bubble {...shown} onClose={() => setShown(null)} />;
}

function Bubble({ x, y, text, link, onTextLinkPress, onClose }: Shown & { readonly onClose: () => void }) {
  const [height, setHeight] = useState(0);
  const tabBarTop = AppUtils.deviceHeight - AppTheme.BOTTOM_TAB_BAR_HEIGHT - useSafeAreaInsets().bottom;
  const isBelow = y + GAP_BELOW + height <= tabBarTop;

  const closeAnd = (follow?: () => void) => () => {
    onClose();
    follow?.();
  };

  return (
    <BubbleLayer onClose={onClose}>
      <View
        testID="TooltipInfoModal"
        style={[styles.bubble, { top: isBelow ? y + GAP_BELOW : y - height - GAP_ABOVE }, !height && styles.unmeasured]}
        onLayout={({ nativeEvent: { layout } }) => setHeight((measured) => measured || layout.height)}
      >
        <View style={[styles.arrow, { left: x - 23 }, isBelow ? { top: -15 } : { bottom: -15 }]}>
          <View style={[styles.tip, isBelow ? { top: 10 } : { bottom: 10 }]} />
        </View>
        <Text role="alert" size={12} style={styles.text}>
          <LinkifiedText text={text} size="inherit" handlers={[closeAnd(onTextLinkPress)]} />
          {link && '\n\n'}
          {link && (
            <Text role="link" size="inherit" color="tertiary" onPress={closeAnd(link.onPress)}>
              {link.label}
            </Text>
          )}
        </Text>
      </View>
    </BubbleLayer>
  );
}

const backgroundColor = AppTheme.colors.gameCardBackground;

const styles = StyleSheet.create({
  bubble: { position: 'absolute', left: 15, right: 15, padding: 10, borderRadius: 10, backgroundColor },
  unmeasured: { opacity: 0 },
  arrow: { position: 'absolute', width: 32, height: 20, overflow: 'hidden' },
  tip: {
    position: 'absolute',
    left: 1,
    width: 30,
    height: 30,
    borderRadius: 4,
    backgroundColor,
    transform: [{ rotate: '45deg' }],
  },
  text: { lineHeight: 16 },
});
