import { clamp } from 'es-toolkit';
import type { Node as YogaNode, Yoga } from 'yoga-layout/load';

import { applyStyle } from './applyStyle';
import { type Engine, withNoOps, type Untyped } from './Engine';

export const WINDOW = { width: 390, height: 844 };

const ICON_GLYPHS = /\p{Private_Use}/gu;

interface Frame {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

/** The state that all clones of a view share: React clones a view on every update. */
interface Family {
  readonly tag: number;
  readonly name: string;
  readonly fiber: Untyped;
  readonly animated: Untyped;
  current?: View;
  parent?: Family;
  /** Relative to the parent. */
  frame?: Frame;
  /** How far a scroll view has scrolled. */
  contentOffset?: { readonly x: number; readonly y: number };
}

export class View {
  /** Makes worklets treat this as a native object, which both engines share instead of copying. */
  readonly REANIMATED_MAGIC_KEY = true;

  constructor(
    readonly family: Family,
    readonly reactProps: Untyped,
    readonly children: View[] = [],
  ) {}

  get props(): Untyped {
    return { ...this.reactProps, ...this.family.animated };
  }

  get names(): (string | undefined)[] {
    return [
      this.reactProps.testID,
      this.label,
      this.family.name === 'RCTText' ? this.text : '',
      // A web view's URL.
      this.reactProps.newSource?.uri,
    ];
  }

  get isTab(): boolean {
    return [this.reactProps.role, this.reactProps.accessibilityRole].includes('tab');
  }

  /** Hidden from screen readers, with its children. */
  get isHidden(): boolean {
    const { accessibilityElementsHidden, importantForAccessibility } = this.reactProps;
    return accessibilityElementsHidden === true || importantForAccessibility === 'no-hide-descendants';
  }

  get label(): string {
    return this.reactProps.accessibilityLabel ?? (this.isTab ? this.text.replace(ICON_GLYPHS, '') : '');
  }

  get text(): string {
    return this.family.name === 'RCTRawText' ? this.reactProps.text : this.children.map((child) => child.text).join('');
  }
}

const isText = ({ name }: Family) => name.endsWith('Text');
const EMPTY_FRAME: Frame = { x: 0, y: 0, width: 0, height: 0 };

/** Fakes the native side of React Native's renderer: stores the view tree and lays it out with Yoga. */
export class Views {
  private root = new View({ tag: 1, name: 'Root', fiber: null, animated: {} }, WINDOW);
  private dispatch?: (fiber: Untyped, type: string, event: object) => void;
  private isStale = false;
  private eventPriority = 0;
  /** The events that wait while the app is busy. */
  private waiting?: (() => void)[];
  /** When React last committed an update. */
  committedAt = 0;
  /** Where the app has moved the screen reader to. */
  private readerFocus?: Family;
  /** Passes a scroll event on to the UI thread. */
  onScroll?: (tag: number, event: object) => void;
  private readonly config;

  constructor(
    private readonly app: Engine,
    private readonly yoga: Yoga,
    private readonly report: (error: unknown) => void,
  ) {
    this.config = yoga.Config.create();
    this.config.setErrata(yoga.ERRATA_ALL);
    this.config.setPointScaleFactor(3);
  }

  private readonly measurements = {
    measure: (view: View, done: Untyped) => {
      const { x, y, width, height } = this.frameOf(view);
      done(view.family.frame?.x, view.family.frame?.y, width, height, x, y);
    },
    measureInWindow: (view: View, done: Untyped) => done(...Object.values(this.frameOf(view))),
    measureLayout: (view: View, other: View, _fail: Untyped, done: Untyped) => {
      const [{ x, y, width, height }, origin] = [view, other].map((it) =>
        this.frameOf(it, { ignoresScroll: true }),
      ) as [Frame, Frame];
      done(x - origin.x, y - origin.y, width, height);
    },
    getBoundingClientRect: (view: View) => Object.values(this.frameOf(view)),
    setNativeProps: (view: View, props: object) => this.animate(view, props),
  };

  readonly domModule = withNoOps({
    ...this.measurements,
    linkRootNode: () => this.root,
    isConnected: () => true,
    getChildNodes: (view: View) => view.family.current?.children.map(({ family }) => family.fiber) ?? [],
    getParentNode: (view: View) => view.family.parent?.fiber,
    getTextContent: (view: View) => view.text,
    getTagName: ({ family }: View) => (family.name === 'RCTText' ? 'RN:Paragraph' : family.name),
  });

  readonly manager = withNoOps({
    // After a discrete event, React renders as soon as the task ends.
    unstable_DiscreteEventPriority: 1,
    unstable_getCurrentEventPriority: () => this.eventPriority,
    ...this.measurements,
    createNode: (tag: number, name: string, _root: number, props: object, fiber: Untyped) =>
      new View({ tag, name, fiber, animated: {} }, props ?? {}),
    cloneNodeWithNewChildren: ({ family, reactProps }: View) => new View(family, reactProps),
    cloneNodeWithNewProps: (it: View, props: object) =>
      new View(it.family, { ...it.reactProps, ...props }, it.children),
    cloneNodeWithNewChildrenAndProps: (it: View, props: object) => new View(it.family, { ...it.reactProps, ...props }),
    appendChild: (parent: View, child: View) => {
      if (child.family.name === 'RCTRawText' && !isText(parent.family))
        this.report(`The text "${child.text}" is outside a <Text>`);
      parent.children.push(child);
    },
    createChildSet: () => [],
    appendChildToSet: (set: View[], child: View) => set.push(child),
    completeRoot: (_tag: number, children: View[]) => {
      this.root = new View(this.root.family, WINDOW, children);
      this.committedAt = Date.now();
      this.layOut();
    },
    dispatchCommand: (view: View, command: string, [x, y]: number[]) => {
      if (command === 'scrollTo') setImmediate(() => this.scrollTo(view, x!, y!));
    },
    sendAccessibilityEvent: ({ family }: View) => (this.readerFocus = family),
    registerEventHandler: (dispatch: Untyped) => (this.dispatch = dispatch),
    findShadowNodeByTag_DEPRECATED: (tag: number) => this.all().find(({ family }) => family.tag === tag),
  });

  animate({ family }: View, props: object) {
    Object.assign(family.animated, props);
    if (this.isStale || Object.keys(props).every((name) => /^(transform|opacity)$|color$/i.test(name))) return;
    this.isStale = true;
    setImmediate(() => this.layOut());
  }

  emit({ family }: View, type: string, event: object = {}) {
    const send = () => {
      this.eventPriority = type === 'topScroll' ? 0 : 1;
      this.app.task(() => this.dispatch?.(family.fiber, type, this.app.copy({ target: family.tag, ...event })));
      this.eventPriority = 0;
    };
    if (this.waiting) this.waiting.push(send);
    else send();
  }

  /** Keeps the app busy during `acts`. It then gets all events that have waited in one task, as on a phone. */
  readonly whileBusy = async (acts: () => Promise<unknown>) => {
    const waiting: (() => void)[] = (this.waiting = []);
    await acts();
    this.waiting = undefined;
    for (const send of waiting) send();
  };

  /** Jumps to the offset, or as near as the content allows, with a single scroll event. */
  scrollTo(view: View, x: number, y: number) {
    const { family } = view;
    const layoutMeasurement = family.frame ?? EMPTY_FRAME;
    const contentSize = family.current?.children.at(-1)?.family.frame ?? EMPTY_FRAME;
    const contentOffset = {
      x: clamp(x, 0, Math.max(0, contentSize.width - layoutMeasurement.width)),
      y: clamp(y, 0, Math.max(0, contentSize.height - layoutMeasurement.height)),
    };
    family.contentOffset = contentOffset;
    const event = { contentOffset, contentSize, layoutMeasurement };
    this.onScroll?.(family.tag, event);
    this.emit(view, 'topScroll', event);
  }

  /** The visible views, from back to front. Of a stack, only the top screen is visible. */
  all(view = this.root): View[] {
    return [view, ...this.shownChildren(view).flatMap((child) => this.all(child))];
  }

  frameOf({ family }: View, { ignoresScroll = false } = {}): Frame {
    let { x, y, width, height } = family.frame ?? EMPTY_FRAME;
    for (let it: Family | undefined = family; it; it = it.parent) {
      for (const move of [it.current?.props.transform ?? []].flat()) {
        if (typeof move.translateX === 'number') x += move.translateX;
        if (typeof move.translateY === 'number') y += move.translateY;
      }
      const scrolled = ignoresScroll ? undefined : it.parent?.contentOffset;
      x += (it.parent?.frame?.x ?? 0) - (scrolled?.x ?? 0);
      y += (it.parent?.frame?.y ?? 0) - (scrolled?.y ?? 0);
    }
    return { x, y, width, height };
  }

  readonly hasReader = ({ family }: View) => family === this.readerFocus;

  /** The view and its ancestors. */
  ancestorsOf(view: View): View[] {
    const parent = view.family.parent?.current;
    return [view, ...(parent ? this.ancestorsOf(parent) : [])];
  }

  ancestorTags(view: View): number[] {
    return this.ancestorsOf(view).map(({ family }) => family.tag);
  }

  /** The view that receives a touch at this point. */
  hitTest(pageX: number, pageY: number, view = this.root): View | undefined {
    const { pointerEvents, overflow } = view.props;
    const { x, y, width, height } = this.frameOf(view);
    const isInside = pageX >= x && pageX < x + width && pageY >= y && pageY < y + height;
    if (pointerEvents === 'none' || (!isInside && (view === this.root || /hidden|scroll/.test(overflow))))
      return undefined;
    if (pointerEvents !== 'box-only') {
      for (const child of isText(view.family) ? [] : this.shownChildren(view).reverse()) {
        const hit = this.hitTest(pageX, pageY, child);
        if (hit) return hit;
      }
    }
    return isInside && pointerEvents !== 'box-none' ? view : undefined;
  }

  private shownChildren({ family, children }: View) {
    return (family.name === 'RNSScreenStack' ? children.slice(-1) : children)
      .filter(({ props }) => props.display !== 'none' && props.activityState !== 0)
      .sort((one, other) => (one.props.zIndex ?? 0) - (other.props.zIndex ?? 0));
  }

  private layOut() {
    this.isStale = false;
    const nodes = new Map<View, YogaNode>();
    const build = (view: View) => {
      const node = this.yoga.Node.create(this.config);
      nodes.set(view, node);
      view.family.current = view;
      applyStyle(this.yoga, node, view.props);
      if (isText(view.family) || /TextInput/.test(view.family.name)) {
        node.setMeasureFunc((maxWidth) => textSize(view, maxWidth));
        return node;
      }
      view.children.forEach((child, index) => {
        child.family.parent = view.family;
        node.insertChild(build(child), index);
      });
      return node;
    };
    const top = build(this.root);
    top.calculateLayout(undefined, undefined);

    for (const [view, node] of nodes) {
      const { left: x, top: y, width, height } = node.getComputedLayout();
      const [before, layout] = [view.family.frame, { x, y, width, height }];
      view.family.frame = layout;
      if (!before && view.reactProps.source) setImmediate(() => this.emit(view, 'topLoad', { source: {} }));
      if (view.reactProps.onLayout && JSON.stringify(before) !== JSON.stringify(layout))
        setImmediate(() => this.emit(view, 'topLayout', { layout }));
    }
    top.freeRecursive();
  }
}

/** An estimate: no font is loaded. */
function textSize({ text, reactProps }: View, maxWidth: number) {
  const { fontSize, lineHeight, numberOfLines } = reactProps;
  const length = text.length * (fontSize ?? 14) * 0.5;
  const lines = Math.min(Math.ceil(length / maxWidth) || 1, numberOfLines || Infinity, text.length || 1);
  return { width: Math.min(length, maxWidth || length), height: lines * (lineHeight ?? (fontSize ?? 14) * 1.2) };
}
