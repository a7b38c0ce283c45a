import { type ReactNode, type RefObject, useLayoutEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';

import type { AppState } from '@/store/rootReducer';

interface Props {
  /** The ref to which the overlay attaches itself. The first call on it mounts the overlay; it must return nothing. */
  readonly serviceRef?: RefObject<object | null>;
  /** For an overlay that the store controls: mounts it when this first returns true. */
  readonly when?: (state: AppState) => boolean;
  /** A function, so that the overlay's modules are not evaluated before it is needed. */
  readonly children: () => ReactNode;
}

type Call = readonly [method: string | symbol, args: unknown[]];

/** Attaches an object that passes every method call to `onCall`. Returns a function that detaches it. */
function interceptCalls(ref: RefObject<object | null>, onCall: (call: Call) => void) {
  const get =
    (_: object, method: string | symbol) =>
    (...args: unknown[]) =>
      onCall([method, args]);
  ref.current = new Proxy({}, { get });
  return () => void (ref.current = null);
}

function replay({ current: handle }: RefObject<object | null>, calls: readonly Call[]) {
  if (handle) for (const [method, args] of calls) Reflect.apply(Reflect.get(handle, method), handle, args);
}

/** Keeps an overlay out of the app's start: mounts it when it is first needed, and then leaves it mounted. */
export function LazyOverlay({ serviceRef, when, children }: Props) {
  const [isMounted, setMounted] = useState(false);
  const earlyCalls = useRef<Call[]>([]);

  const isNeeded = useSelector((state: AppState) => isMounted || !!when?.(state));
  if (isNeeded && !isMounted) setMounted(true);

  // A child's layout effects run first, so by now a mounted overlay has attached itself.
  useLayoutEffect(() => {
    if (!serviceRef) return undefined;
    if (isMounted) return replay(serviceRef, earlyCalls.current.splice(0));
    return interceptCalls(serviceRef, (call) => {
      earlyCalls.current.push(call);
      setMounted(true);
    });
  }, [isMounted, serviceRef]);

  return isMounted ? children() : null;
}
