import type { ReactNode, Ref } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';

import { AppTheme } from '@/common/AppTheme';

import { ModalBase } from './ModalBase';
import type { ModalHandle } from './PortalModal';

const { colors } = AppTheme;

/** The height of the transparent strip above the content. */
export const PEEK_HEIGHT = 100;

interface Props {
  readonly ref: Ref<ModalHandle>;
  readonly testID: string;
  readonly disablePortal?: boolean;
  /** Without it, screen readers skip the strip. */
  readonly stripLabel?: string;
  /** Must hide the sheet. */
  readonly onStripPress: () => void;
  readonly onClose?: () => void;
  /** Gets the scroll offset, for a header that shrinks while the strip scrolls away. */
  readonly children: (scrollOffset: SharedValue<number>) => ReactNode;
}

/** A full-height sheet that opens with the screen showing above it. Scrolling takes its content to the top. */
export function PeekSheet({ stripLabel, onStripPress, children, ...sheet }: Props) {
  const strip = stripLabel
    ? ({ role: 'button', 'aria-label': stripLabel } as const)
    : { accessible: false, focusable: false };

  return (
    <ModalBase {...sheet} fullHeight hidePullItem containerStyle={styles.sheet}>
      {(scrollProps, { scrollOffset, maxHeight }) => (
        <Animated.ScrollView
          {...scrollProps}
          testID={sheet.testID}
          style={styles.roundedTop}
          contentContainerStyle={{ minHeight: maxHeight + PEEK_HEIGHT }}
        >
          <View style={styles.belowContent} />
          <Pressable {...strip} style={styles.strip} onPress={onStripPress} />
          <View style={[styles.content, styles.roundedTop]}>{children(scrollOffset)}</View>
        </Animated.ScrollView>
      )}
    </ModalBase>
  );
}

const styles = StyleSheet.create({
  sheet: { backgroundColor: colors.transparent },
  roundedTop: { borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  strip: { height: PEEK_HEIGHT },
  content: { flexGrow: 1, paddingBottom: 40, backgroundColor: colors.purple },
  // Fills the gap when the list is pulled past its end. Unlike a view, a shadow adds nothing to scroll to.
  belowContent: {
    position: 'absolute',
    top: '90%',
    bottom: 0,
    width: '100%',
    boxShadow: `0 400px 0 400px ${colors.purple}`,
  },
});
