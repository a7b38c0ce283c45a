import { sum } from 'es-toolkit/math';
import type { Page } from 'playwright-core';

import type { Outcome } from './Scene';

/** Longer than any animation that a change starts. */
export const SETTLING_MILLIS = 1500;

interface Renders {
  /** How many component runs each part had. */
  readonly parts: Readonly<Record<string, number>>;
  readonly elsewhere: number;
}

/**
 * React reports every commit to the DevTools hook, even in a release build. This script mocks the hook and counts the
 * components that rendered; `takeRenders()` returns the counts since its last call.
 */
export const renderCounter = (partOf: string) => `(() => {
  const COMPONENT_TAGS = new Set([0, 1, 11, 15]);
  const PERFORMED_WORK = 1;
  let count = null;

  function visit(fiber, outerPart) {
    const props = fiber.memoizedProps ?? {};
    const part = (${partOf}) ?? outerPart;
    if (COMPONENT_TAGS.has(fiber.tag) && fiber.flags & PERFORMED_WORK) {
      if (part) count.parts[part] = (count.parts[part] ?? 0) + 1;
      else count.elsewhere++;
    }
    // If a fiber reused its children, their flags are left over from earlier commits.
    if (fiber.child === fiber.alternate?.child) return;
    for (let child = fiber.child; child; child = child.sibling) visit(child, part);
  }

  window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot: (_, root) => count && visit(root.current),
  };
  window.takeRenders = () => {
    const taken = count;
    count = { parts: {}, elsewhere: 0 };
    return taken;
  };
})()`;

/** Counts the renders from the start of `change` until the screen has settled after it. */
export async function rendersDuring(page: Page, change: () => unknown) {
  await page.evaluate('takeRenders()');
  await change();
  await page.waitForTimeout(SETTLING_MILLIS);
  return page.evaluate<Renders>('takeRenders()');
}

function describe({ parts, elsewhere }: Renders) {
  const runs = Object.values(parts);
  return `${runs.length} redrawn (${sum(runs)} component runs), ${elsewhere} runs elsewhere`;
}

/** Met if these parts rendered and no others did. */
export const exactly = (parts: readonly string[], renders: Renders): Outcome => ({
  seen: describe(renders),
  isMet: Object.keys(renders.parts).sort().join() === [...parts].sort().join(),
});

export function noneOf(parts: readonly string[], renders: Renders): Outcome {
  const redrawn = parts.filter((part) => part in renders.parts);
  return { seen: `${redrawn.length} of ${parts.length} redrawn`, isMet: parts.length > 0 && redrawn.length === 0 };
}
