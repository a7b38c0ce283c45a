import { memo, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { AppTheme } from '@/common/AppTheme';
import { impact } from '@/common/device/haptics';
import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import { ignoringScore } from '@/screens/event/ignoringScore';
import { ModalBase } from '@/ui/modals/ModalBase';
import type { ModalHandle } from '@/ui/modals/PortalModal';

import { SPACE_ABOVE_HEADER } from './PlayerHeader';
import { PlayerLines } from './PlayerLines';
import type { PlayerRequest } from './playerMarkets';

const { colors } = AppTheme;

export interface AltPlayerPropsModalHandle {
  show(request: PlayerRequest): void;
}

interface Props {
  readonly ref: Ref<AltPlayerPropsModalHandle>;
  readonly event: Data__SB_SportEvent;
  /** Also called with false when the sheet is unmounted while open. */
  readonly onOpenChange: (isOpen: boolean) => void;
}

/** A player's alternative lines. It is not in the overlay layer, so that the ticket opens above it. */
export const AltPlayerPropsModal = memo(function AltPlayerPropsModal({ ref, event, onOpenChange }: Props) {
  const sheet = useRef<ModalHandle>(null);
  const [request, setRequest] = useState<PlayerRequest>();

  useEffect(() => {
    if (!request) return;
    onOpenChange(true);
    return () => onOpenChange(false);
  }, [request, onOpenChange]);

  useImperativeHandle(ref, () => ({
    show(pressed) {
      impact('medium');
      setRequest(pressed);
      sheet.current?.show();
    },
  }));

  return (
    <ModalBase
      ref={sheet}
      testID="AltPlayerPropsModal"
      disablePortal
      fullHeight
      hidePullItem
      containerStyle={styles.frame}
      onClose={() => setRequest(undefined)}
    >
      {(scrollProps, { scrollOffset, maxHeight }) => (
        <Animated.ScrollView
          {...scrollProps}
          testID="AltPlayerPropsModal"
          style={styles.roundedTop}
          contentContainerStyle={{ minHeight: maxHeight + SPACE_ABOVE_HEADER }}
        >
          <View style={styles.overscroll} />
          <Pressable accessible={false} focusable={false} onPress={() => sheet.current?.hide()} style={styles.gap} />
          <View style={[styles.body, styles.roundedTop]}>
            {request && (
              <PlayerLines key={request.playerFkey} event={event} request={request} scrollOffset={scrollOffset} />
            )}
          </View>
        </Animated.ScrollView>
      )}
    </ModalBase>
  );
}, ignoringScore);

const styles = StyleSheet.create({
  frame: { backgroundColor: colors.transparent },
  roundedTop: { borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  gap: { height: SPACE_ABOVE_HEADER },
  body: { flexGrow: 1, paddingBottom: 40, backgroundColor: colors.purple },
  // Fills the space that a bounce opens below the content. A shadow does not lengthen the scroll range as a view would.
  overscroll: { position: 'absolute', inset: 0, boxShadow: `0 400px 0 ${colors.purple}` },
});
