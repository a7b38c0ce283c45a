import { setTimeout as pause } from 'node:timers/promises';

import type { Bundle } from './Bundle';
import { Engine, withNoOps, type Untyped } from './Engine';
import { expoModules, nitroModules, type Platform, reactNativeModules } from './nativeModules';
import { networkModules } from './networkModules';
import { UiThread } from './UiThread';
import { View, Views } from './Views';
import type { LocalServer } from '../../local_server/LocalServer';
import { settingsForApp } from '../../scripts/commands/buildSettings';
import { buildValues } from '../buildValues';

export interface Installation {
  readonly platform: Platform;
  readonly bundle: Bundle;
  /** The contents of the key-value store. */
  readonly stored?: Record<string, string | boolean>;
  /** The contents of the protected store. */
  readonly secrets?: Record<string, string>;
  /** Build settings that replace those of .env.example. */
  readonly values?: Record<string, string>;
}

const TIMEOUT_MILLIS = 20_000;
const IDLE_MILLIS = 150;
const WARNING_LEVEL = 2;

/** Only a development app resolves a relative URL itself, so these point to the local server in full. */
function settingsFor({ origin }: LocalServer, values: Installation['values']) {
  const settings = Object.entries({ ...buildValues, APP_LOCAL_SERVER_ORIGIN: origin, ...values });
  return settingsForApp(Object.fromEntries(settings.map(([key, value]) => [key, value?.replace(/^\//, `${origin}/`)])));
}

/** Wraps Metro's `__d`, which defines a module. The returned list grows as modules are evaluated. */
function trackEvaluatedModules({ global }: Engine) {
  const evaluated: { id: number; bytes: number; module: Untyped }[] = [];
  let metroDefine: Untyped;
  function define(factory: Untyped, id: number, dependencies: unknown) {
    const tracked = (...args: Untyped[]) => {
      evaluated.push({ id, bytes: String(factory).length, module: args[4] });
      factory(...args);
    };
    metroDefine(tracked, id, dependencies);
  }
  Object.defineProperty(global, '__d', { get: () => define, set: (value) => (metroDefine = value) });
  return evaluated;
}

/** Starts a platform's release bundle. Only native code is faked. */
export async function bootPhone(server: LocalServer, installation: Installation) {
  const { platform, bundle, stored = {}, secrets = {}, values } = installation;
  const failures: string[] = [];
  const report = (error: Untyped) => void failures.push(error?.stack ?? String(error));
  process.on('unhandledRejection', report).on('uncaughtException', report);

  const app = new Engine(report);
  const views = new Views(app, (await import('yoga-layout')).default, report);
  const ui = new UiThread(app, views, report);
  const protectedStore = new Map(Object.entries(secrets));
  const breadcrumbs: object[] = [];
  const gestures = new Map<number, number>();
  const callable: Record<string, () => Untyped> = {};
  const emit = (event: string, data: unknown = {}) =>
    app.task(() => callable.RCTDeviceEventEmitter!().emit(event, app.copy(data)));
  const modules: Untyped = {
    ...reactNativeModules(platform, breadcrumbs),
    ...networkModules(server, emit),
    ...ui.nativeModules,
    RNGestureHandlerModule: withNoOps({
      attachGestureHandler: (handlerTag: number, viewTag: number) => gestures.set(handlerTag, viewTag),
      dropGestureHandler: (handlerTag: number) => gestures.delete(handlerTag),
    }),
    DeviceEventManager: { invokeDefaultBackPressHandler: () => report('The back button has left the app') },
    NativeDOMCxx: views.domModule,
    ExceptionsManager: withNoOps({
      reportException: ({ message, extraData }: Untyped) => report(`${message}\n${extraData?.rawStack}`),
    }),
  };
  const timer =
    (start: Untyped) =>
    (work: Untyped, millis?: number, ...args: unknown[]) =>
      Number(start(() => app.task(() => work(...args)), millis));

  Object.assign(app.global, {
    RN$Bridgeless: true,
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$registerCallableModule: (name: string, load: () => Untyped) => (callable[name] = load),
    HermesInternal: withNoOps({ hasPromise: () => true, getInstrumentedStats: () => ({}) }),
    nativeModuleProxy: modules,
    nativeFabricUIManager: views.manager,
    nativePerformanceNow: () => performance.now(),
    nativeLoggingHook: (text: string, level: number) => level === WARNING_LEVEL && report(text),
    __nativeComponentRegistry__hasComponent: () => true,
    setTimeout: timer(setTimeout),
    setInterval: timer(setInterval),
    requestAnimationFrame: (callback: Untyped) => timer(setTimeout)(() => callback(performance.now()), 16),
    clearTimeout,
    clearInterval,
    cancelAnimationFrame: clearTimeout,
    NitroModulesProxy: nitroModules(new Map(Object.entries(stored))),
    expo: {
      ...Object.fromEntries(['EventEmitter', 'NativeModule', 'SharedObject', 'SharedRef'].map((it) => [it, class {}])),
      getViewConfig: () => ({
        validAttributes: { source: true, colors: true },
        directEventTypes: { topLoad: { registrationName: 'onLoad' } },
      }),
      modules: expoModules(settingsFor(server, values), protectedStore),
    },
  });

  const evaluated = trackEvaluatedModules(app);
  app.task(() => {
    app.run(bundle.code, bundle.file);
    app.global.RN$AppRegistry.runApplication('main', app.copy({ rootTag: 1, initialProps: {}, fabric: true }));
  });

  /** Waits for the topmost view with this test id, label or text. */
  async function find(name: string | RegExp, isReady = (_: View) => true) {
    const isIt = (text?: string) => text && (typeof name === 'string' ? text === name : name.test(text));
    for (const end = Date.now() + TIMEOUT_MILLIS; Date.now() < end && failures.length === 0; await pause(20)) {
      const view = views.all().findLast((it) => it.names.some(isIt) && isReady(it));
      if (view) return view;
    }
    const texts = views.all().flatMap((view) => (view.family.name === 'RCTText' ? view.text : []));
    throw new Error(failures.join('\n\n') || `"${name}" is missing or covered. The screen reads: ${texts.join(' | ')}`);
  }

  function centerOf(view: View) {
    const { x, y, width, height } = views.frameOf(view);
    return [x + width / 2, y + height / 2] as const;
  }

  function isTappable(view: View) {
    const hit = views.hitTest(...centerOf(view));
    return !!hit && views.ancestorTags(hit).includes(view.family.tag);
  }

  /** Waits until the view is on the screen, uncovered and no longer moving. */
  async function findTappable(name: string | RegExp, before?: string): Promise<View> {
    const view = await find(name, isTappable);
    const place = centerOf(view).join();
    return place === before ? view : pause(150).then(() => findTappable(name, place));
  }

  async function tap(target: string | RegExp | View, holdMillis = 20) {
    const view = target instanceof View ? target : await findTappable(target);
    const center = centerOf(view);
    await press(views.hitTest(...center)!, center, holdMillis);
  }

  /** Taps where the view is as soon as it exists, as somebody does who taps twice. */
  async function tapAtOnce(name: string) {
    const center = centerOf(await find(name));
    await press(views.hitTest(...center)!, center);
  }

  /** A link inside a text has no frame of its own to hit-test. */
  async function tapLink(text: string | RegExp, label: string) {
    const paragraph = await findTappable(text);
    const link = paragraph.children.find((child) => child.text === label);
    if (!link) throw new Error(`"${text}" has no link "${label}"`);
    await press(link, centerOf(paragraph));
  }

  async function press(hit: View, [pageX, pageY]: readonly [number, number], holdMillis = 20) {
    const touch = { identifier: 0, target: hit.family.tag, pageX, pageY, timestamp: performance.now() };
    views.emit(hit, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] });
    await pause(holdMillis);
    views.emit(hit, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch] });
  }

  return {
    platform,
    /** What the app has thrown on either thread, or logged as a warning or an error. */
    failures,
    /** The modules that have been evaluated so far. */
    evaluatedModules: () => evaluated.map(({ id, bytes }) => ({ path: bundle.paths[id], bytes })),
    protectedStore,
    /** What the crash reporter has recorded for the next report. */
    breadcrumbs,
    pressBack: () => emit('hardwareBackPress'),
    find,
    isTappable,
    tap,
    tapAtOnce,
    whileBusy: views.whileBusy,
    hasReader: views.hasReader,
    tapLink,
    /** The tabs that a screen reader finds, including those that are scrolled out of view. */
    tabs: () => views.all().filter((view) => view.isTab && !views.ancestorsOf(view).some(({ isHidden }) => isHidden)),
    shows: (name: string) => views.all().some((view) => view.names.includes(name)),
    /** Whether the view can be tapped. If not, scrolls the strip and the list around it towards it. */
    reveal(view: View) {
      if (isTappable(view)) return true;
      const [x, y] = centerOf(view);
      for (const scroller of views.ancestorsOf(view)) {
        if (!/ScrollView$/.test(scroller.family.name) || scroller.props.pagingEnabled) continue;
        const [centerX, centerY] = centerOf(scroller);
        const offset = scroller.family.contentOffset ?? { x: 0, y: 0 };
        views.scrollTo(scroller, offset.x + x - centerX, offset.y + y - centerY);
      }
      return false;
    },
    /** Waits until the app stops rendering, or for two seconds at most. Throws if the app has failed. */
    async settle() {
      const end = Date.now() + 2000;
      do await pause(IDLE_MILLIS);
      while (Date.now() - views.committedAt < IDLE_MILLIS && Date.now() < end);
      if (failures.length > 0) throw new Error(failures.join('\n\n'));
    },
    async type(name: string, text: string) {
      await find(name);
      const field = views
        .all()
        .findLast((it) => /TextInput/.test(it.family.name) && it.reactProps.accessibilityLabel === name);
      views.emit(field!, 'topFocus');
      views.emit(field!, 'topChange', { text, eventCount: (field!.reactProps.mostRecentEventCount ?? 0) + 1 });
    },
    /** Sends a drag to every gesture on the view and its ancestors. On a phone, native code would choose one. */
    async drag(name: string, translationY: number, translationX = 0) {
      const ancestors = views.ancestorTags(await findTappable(name));
      for (const [handlerTag, tag] of [...gestures].filter(([, tag]) => ancestors.includes(tag))) {
        const event = { handlerTag, translationX, translationY, velocityX: 0, velocityY: 0 };
        ui.emit(tag, 'onGestureHandlerEvent', { handlerTag, state: 0, eventType: 1 });
        ui.emit(tag, 'onGestureHandlerStateChange', { ...event, oldState: 2, state: 4 });
        ui.emit(tag, 'onGestureHandlerEvent', { ...event, state: 4 });
        ui.emit(tag, 'onGestureHandlerStateChange', { ...event, oldState: 4, state: 5 });
      }
    },
    /** Scrolls the scroll view of this name to a vertical offset. */
    async scroll(name: string, y: number) {
      views.scrollTo(await find(name, ({ family }) => family.name === 'RCTScrollView'), 0, y);
    },
    close() {
      app.isStopped = ui.engine.isStopped = true;
      process.off('unhandledRejection', report).off('uncaughtException', report);
    },
    /** The export of this name, from whichever evaluated module has it. */
    exported: (name: string): Untyped =>
      evaluated.find(({ module }) => Object.hasOwn(module.exports ?? {}, name))?.module.exports[name],
  };
}

export type BootedPhone = Awaited<ReturnType<typeof bootPhone>>;
