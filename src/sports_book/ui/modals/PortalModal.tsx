import { type ReactNode, type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { Keyboard, Pressable, StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { AppTheme } from '@/common/AppTheme';
import { useNewestState } from '@/ui/hooks/useNewestState';
import { useNewLayer } from '@/ui/hooks/useNewLayer';

import { Portal } from './Portal';

const FADE = { duration: 250 };

export interface ModalHandle {
  show(): void;
  hide(): void;
}

interface Props {
  readonly ref?: Ref<ModalHandle>;
  readonly children?: ReactNode;
  /** Neither a press on the backdrop nor a change of screen closes the modal. */
  readonly disableDismiss?: boolean;
  /** See `useNewLayer`. */
  readonly mustBeRead?: boolean;
  /** Takes Android's back button, which otherwise acts on the screen below. */
  readonly onBack?: () => void;
  /** Called when the fade-in has finished. */
  readonly onShow?: () => void;
  /** Called when the modal has faded out and closed. */
  readonly onClose?: () => void;
}

/** Centres its content on a dimmed screen. The content is mounted only while the modal is open. */
export function PortalModal({ ref, children, disableDismiss, mustBeRead, onBack, onShow, onClose }: Props) {
  const [phase, setPhase, getPhase] = useNewestState<'hidden' | 'open' | 'closing'>('hidden');
  /** The content's `key`, so that a screen reader meets each question as a new one. */
  const [openings, setOpenings] = useState(0);
  const progress = useSharedValue(0);
  const fading = useAnimatedStyle(() => ({ opacity: progress.get() }));
  const isClosing = () => getPhase() === 'closing';
  const { touches } = useNewLayer(phase === 'open', { content: openings, mustBeRead, isClosing });

  const show = () => {
    Keyboard.dismiss();
    setPhase('open');
    setOpenings((count) => count + 1);
  };
  const hide = () => setPhase((now) => (now === 'hidden' ? now : 'closing'));
  useImperativeHandle(ref, () => ({ show, hide }));

  const onFaded = useEffectEvent(() => {
    if (phase === 'open') return onShow?.();
    setPhase((now) => (now === 'closing' ? 'hidden' : now));
    onClose?.();
  });

  useEffect(() => {
    if (phase === 'hidden') return;
    // The fade's callback comes from the UI thread, so a newer show or hide may have been requested by then.
    let isNewest = true;
    const finish = () => isNewest && onFaded();
    progress.set(
      withTiming(phase === 'open' ? 1 : 0, FADE, (finished) => {
        if (finished) scheduleOnRN(finish);
      }),
    );
    return () => void (isNewest = false);
  }, [phase, progress]);

  if (phase === 'hidden') return null;
  return (
    <Portal key={openings} order={11} onBack={onBack} onScreenChange={disableDismiss ? undefined : hide}>
      <Animated.View role="dialog" aria-modal {...touches} style={[StyleSheet.absoluteFill, styles.box, fading]}>
        <Pressable
          testID="PortalModal.backdrop"
          accessibilityRole="button"
          accessibilityLabel="Close"
          aria-hidden={disableDismiss}
          disabled={disableDismiss}
          style={[StyleSheet.absoluteFill, styles.backdrop]}
          onPress={hide}
        />
        {children}
      </Animated.View>
    </Portal>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 15 },
  backdrop: { backgroundColor: AppTheme.colors.blackOpacity(0.5) },
});
