// Scripts that run in the page. They are strings because the page lacks the helpers that the compiler injects.

export interface Renders {
  /** The keys of the proposals whose cells re-rendered. */
  readonly cells: readonly string[];
  readonly inCells: number;
  readonly elsewhere: number;
}

/**
 * React reports every commit to the DevTools hook, even in a release build. This mocks the hook and counts the
 * components that rendered; `takeRenders()` returns the counts since its last call.
 */
export const RENDER_COUNTER = `(() => {
  const COMPONENT_TAGS = new Set([0, 1, 11, 15]);
  const PERFORMED_WORK = 1;
  let count = null;

  function visit(fiber, outerCell) {
    const cell = fiber.memoizedProps?.cellParamsHolder?.proposal.proposal_fkey ?? outerCell;
    if (COMPONENT_TAGS.has(fiber.tag) && fiber.flags & PERFORMED_WORK) {
      if (cell) count.cells.add(cell);
      count[cell ? 'inCells' : 'elsewhere']++;
    }
    // If a fiber reused its children, their flags are left over from earlier commits.
    if (fiber.child === fiber.alternate?.child) return;
    for (let child = fiber.child; child; child = child.sibling) visit(child, cell);
  }

  window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot: (_, root) => count && visit(root.current),
  };
  window.takeRenders = () => {
    const taken = count && { ...count, cells: [...count.cells] };
    count = { cells: new Set(), inCells: 0, elsewhere: 0 };
    return taken;
  };
})()`;

export const LIST = '[data-testid="SportsBookScreen.EventsList.List"]';
export const CARDS = `${LIST} [data-testid$="SharedCardContainer"], ${LIST} [data-testid$="CardSharedContainer"]`;

export interface Scroll {
  readonly frames: number;
  readonly dropped: number;
  readonly mostCards: number;
}

/** Scrolls the list from the top at a constant speed and counts the late frames at 60 fps. */
export const scrollFor = (millis: number, pointsPerSecond: number) => `new Promise((resolve) => {
  const list = document.querySelector('${LIST}');
  const FRAME = 1000 / 60;
  let start, drawn = 0, mostCards = 0;
  const counter = setInterval(() => (mostCards = Math.max(mostCards, document.querySelectorAll('${CARDS}').length)), 250);

  requestAnimationFrame(function step(now) {
    const elapsed = now - (start ??= now);
    list.scrollTop = (elapsed * ${pointsPerSecond}) / 1000;
    if (elapsed < ${millis}) return drawn++, requestAnimationFrame(step);
    clearInterval(counter);
    const frames = Math.round(elapsed / FRAME);
    resolve({ frames, dropped: Math.max(0, frames - drawn), mostCards });
  });
})`;
