import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, type RefreshControlProps, StyleSheet, View } from 'react-native';

const PULL_TO_REFRESH = 100;
/** A shorter movement is still a tap. */
const SLOP = 10;
const DISC = 40;
const DISC_TRAVEL = 16;

/** Reports the length of a downward drag, by finger or mouse, that begins while `scroller` is at its top. */
function watchPulls(scroller: HTMLElement, onPull: (distance: number) => void, onRelease: () => void) {
  const watching = new AbortController();
  const options = { signal: watching.signal, capture: true };
  const passive = { ...options, passive: true };
  let startY: number | null = null;
  let distance = 0;

  const start = (event: TouchEvent | MouseEvent) => {
    startY = scroller.scrollTop <= 0 ? yOf(event) : null;
    distance = 0;
  };
  const move = (event: TouchEvent | MouseEvent) => {
    if (scroller.scrollTop > 0) cancel();
    if (startY === null) return;
    distance = Math.max(0, yOf(event) - startY - SLOP);
    onPull(distance);
  };
  const cancel = () => {
    if (startY !== null) onPull(0);
    startY = null;
  };
  const end = () => {
    if (startY !== null && distance >= PULL_TO_REFRESH) onRelease();
    cancel();
  };
  // A mouse drag ends with a click, which must not press the row under it.
  const swallowClick = (event: MouseEvent) => {
    if (distance > 0) event.stopPropagation();
    distance = 0;
  };

  // Not pointer events, which the browser cancels as soon as it takes a drag for a scroll.
  scroller.addEventListener('touchstart', start, passive);
  scroller.addEventListener('touchmove', move, passive);
  scroller.addEventListener('touchend', end, passive);
  scroller.addEventListener('touchcancel', cancel, passive);
  scroller.addEventListener('mousedown', start, passive);
  window.addEventListener('mousemove', move, passive);
  window.addEventListener('mouseup', end, passive);
  scroller.addEventListener('click', swallowClick, options);
  // Otherwise a phone's browser answers the same pull by reloading the page.
  scroller.style.overscrollBehaviorY = 'contain';
  return () => watching.abort();
}

const yOf = (event: TouchEvent | MouseEvent) => ('touches' in event ? event.touches[0]?.clientY : event.clientY) ?? 0;

/** React Native's control does nothing in a browser. This one looks like Android's. */
export function PullToRefresh({ refreshing, progressViewOffset = 0, colors, ...props }: RefreshControlProps) {
  const frame = useRef<View>(null);
  const [pulled, setPulled] = useState(0);
  const onRelease = useEffectEvent(() => {
    if (!refreshing) void props.onRefresh?.();
  });

  useEffect(() => {
    const scroller = frame.current instanceof HTMLElement && frame.current.firstElementChild;
    if (scroller instanceof HTMLElement) return watchPulls(scroller, setPulled, () => onRelease());
  }, []);

  const progress = refreshing ? 1 : Math.min(1, pulled / PULL_TO_REFRESH);
  const top = progressViewOffset + progress * (DISC + DISC_TRAVEL) - DISC;
  return (
    <View ref={frame} style={props.style}>
      {props.children}
      {progress > 0 && (
        <View aria-hidden={!refreshing} style={[styles.disc, { top, opacity: progress }]}>
          <ActivityIndicator
            aria-label="Refreshing"
            animating={refreshing}
            hidesWhenStopped={false}
            color={colors?.[0]}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  disc: {
    position: 'absolute',
    alignSelf: 'center',
    width: DISC,
    height: DISC,
    justifyContent: 'center',
    borderRadius: DISC / 2,
    backgroundColor: 'white',
    boxShadow: '0 1px 6px rgba(0,0,0,0.4)',
    pointerEvents: 'none',
  },
});
