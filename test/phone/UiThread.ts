import { Engine, withNoOps, type Untyped } from './Engine';
import type { Views } from './Views';

/** A serialized value: creates a copy of itself in the given engine. */
type Packed = (engine: Engine) => Untyped;

const FRAME_MILLIS = 16;

/**
 * Fakes the native side of worklets and Reanimated. As on a phone, a worklet runs in a separate engine, from its
 * source text and a copy of its closure.
 */
export class UiThread {
  readonly engine: Engine;
  readonly nativeModules: object;
  private readonly packed = new WeakMap<object, Packed>();
  private readonly handlers = new Map<number, { worklet: Untyped; event: string; tag: number }>();
  private lastId = 0;

  constructor(
    private readonly app: Engine,
    views: Views,
    report: (error: unknown) => void,
  ) {
    this.engine = new Engine(report);
    views.onScroll = (tag, event) => this.emit(tag, 'onScroll', event);
    const worklets = this.workletsModule();
    Object.assign(this.engine.global, {
      __RUNTIME_KIND: 2,
      __RUNTIME_NAME: 'UI',
      __DEV__: false,
      _WORKLET: true,
      __workletsModuleProxy: worklets,
      performance,
      _toString: String,
      _getAnimationTimestamp: () => performance.now(),
      __nativeRequestAnimationFrame: (callback: Untyped) =>
        setTimeout(() => this.task(callback, performance.now()), FRAME_MILLIS),
      _updateProps: (updates: Untyped[]) => updates.forEach((it) => views.animate(it.shadowNodeWrapper, it.updates)),
      _maybeFlushUIUpdatesQueue() {},
      _dispatchCommand: views.manager.dispatchCommand,
      _measure: (view: Untyped) => {
        const { x: pageX, y: pageY } = views.frameOf(view);
        return { ...view.family.frame, pageX, pageY };
      },
      _setGestureState() {},
    });
    for (const kind of ['String', 'Number', 'Boolean', 'Undefined', 'Null', 'Array', 'HostObject', 'Synchronizable'])
      this.engine.global[`_createSerializable${kind}`] = worklets[`createSerializable${kind}`];

    this.nativeModules = {
      WorkletsModule: withNoOps({
        installTurboModule: () => Object.assign(app.global, { _WORKLET: false, __workletsModuleProxy: worklets }),
      }),
      ReanimatedModule: { installTurboModule: () => (app.global.__reanimatedModuleProxy = this.reanimatedModule()) },
    };
  }

  /** Calls the worklets that are registered for this view and event. */
  emit(tag: number, eventName: string, event: object) {
    for (const handler of [...this.handlers.values()])
      if (handler.tag === tag && handler.event === eventName)
        this.task(handler.worklet, this.engine.copy({ ...event, eventName }));
  }

  private task(worklet: Untyped, ...args: unknown[]) {
    this.engine.task(() => {
      worklet(...args);
      this.engine.global.__callMicrotasks?.();
    });
  }

  private pack(make: Packed, ref: object = { __serializableRef: true }): Untyped {
    this.packed.set(ref, make);
    return ref;
  }

  /** Like `pack`, but caches the copy, so the value keeps its identity within each engine. */
  private packOnce(make: Packed) {
    const copies = new Map<Engine, unknown>();
    return this.pack((engine) => (copies.has(engine) ? copies : copies.set(engine, make(engine))).get(engine));
  }

  private unpack(ref: Untyped, engine = this.engine): Untyped {
    return ref === undefined ? undefined : this.packed.get(ref)!(engine);
  }

  private workletsModule() {
    const { app, engine: ui } = this;
    const plain = (value?: unknown) => this.pack(() => value);
    const list = (refs: Untyped[], engine: Engine) =>
      engine.global.Array.from(refs, (ref: Untyped) => this.unpack(ref, engine));
    const record = (fields: object, engine: Engine) =>
      engine.global.Object.fromEntries(Object.entries(fields).map(([key, ref]) => [key, this.unpack(ref, engine)]));
    const worklet = (fields: object) => this.packOnce((it) => it.global.__valueUnpacker(record(fields, it)));
    const object = (fields: Untyped, isRetained?: boolean) =>
      this[isRetained ? 'packOnce' : 'pack']((engine) => record(fields, engine));
    const runOnUi = (ref: Untyped) => this.unpack(this.unpack(ref)(), app);
    const callApp = (callee: Untyped, args: () => unknown[]) =>
      setImmediate(() => app.task(() => this.unpack(callee, app)(...args())));
    const cells = new WeakMap<object, { value: Untyped }>();
    const read = (ref: object) => this.unpack(cells.get(ref)!.value, ref instanceof ui.global.Object ? ui : app);

    return withNoOps({
      loadUnpackers: (...parts: string[]) => parts.forEach((code, i) => i % 3 === 0 && ui.run(`(${code}\n)()`)),
      createSerializableString: plain,
      createSerializableNumber: plain,
      createSerializableBoolean: plain,
      createSerializableUndefined: plain,
      createSerializableHostObject: plain,
      createSerializableNull: () => plain(null),
      createSerializableRegExp: (source: string, flags: string) => plain(new RegExp(source, flags)),
      createSerializableArray: (refs: Untyped[]) => this.pack((engine) => list(refs, engine)),
      createSerializableSet: (refs: Untyped[]) => this.pack((engine) => new engine.global.Set(list(refs, engine))),
      createSerializableMap: (keys: Untyped[], values: Untyped[]) =>
        this.pack((it) => new it.global.Map(keys.map((key, index) => list([key, values[index]], it)))),
      createSerializableObject: object,
      createSerializableLEGACY: (fields: Untyped) => (fields.__workletHash ? worklet(fields) : object(fields)),
      createSerializableWorklet: worklet,
      createSerializableInitializer: worklet,
      createSerializableNonWorkletFunction: (original: Untyped) => {
        const make: Packed = (engine) =>
          engine === app ? original : this.pack(make, engine.global.__remoteFunctionUnpacker(original.name));
        return this.pack(make);
      },
      createShareable: (_host: number, initial: Untyped, _isEager: boolean, decorate: Untyped) =>
        this.packOnce(() => ui.global.__shareableHostUnpacker(this.unpack(initial), this.unpack(decorate))),
      createSynchronizable: (value: Untyped) => {
        const cell = { value };
        const refIn = (engine: Engine) => {
          const ref = this.pack((it) => it.global.__synchronizableUnpacker(refIn(it)), new engine.global.Object());
          cells.set(ref, cell);
          return ref;
        };
        return refIn(app);
      },
      createSerializableSynchronizable: (ref: Untyped) => ref,
      synchronizableGetDirty: read,
      synchronizableGetBlocking: read,
      synchronizableSetBlocking: (ref: object, value: Untyped) => (cells.get(ref)!.value = value),
      scheduleOnUI: (jobs: Untyped) => setImmediate(() => this.unpack(jobs).forEach((job: Untyped) => this.task(job))),
      scheduleOnRuntimeWithId: (_id: number, job: Untyped) => setImmediate(() => this.task(this.unpack(job))),
      runOnUISync: runOnUi,
      runOnRuntimeSyncWithId: (_id: number, job: Untyped) => runOnUi(job),
      scheduleOnRN: (callee: Untyped, args: Untyped) => {
        if (!callee.__remoteFunction) throw new Error('Only a function of the app can be scheduled on its thread');
        callApp(callee, () => this.unpack(args, app) ?? []);
      },
      handlePromise: (settle: Untyped, value: Untyped) => callApp(settle, () => [this.unpack(value, app)]),
    });
  }

  private reanimatedModule() {
    return withNoOps({
      getSettledUpdates: () => [],
      registerEventHandler: (worklet: Untyped, event: string, tag: number) => {
        const handle = this.unpack(worklet);
        this.handlers.set(++this.lastId, { worklet: (it: object) => handle(performance.now(), it), event, tag });
        return this.lastId;
      },
      unregisterEventHandler: (id: number) => this.handlers.delete(id),
    });
  }
}
