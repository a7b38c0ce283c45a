import type { Page } from 'playwright-core';

/** A string, because the page lacks the helpers that the compiler injects. */
const findFaults = (root: string) => `(() => {
  const faults = new Set();
  const words = [];
  const isScrolledAway = (view, y) => {
    if (!view) return false;
    const { top, bottom } = view.getBoundingClientRect();
    return (getComputedStyle(view).overflowY === 'auto' && (y < top || y > bottom)) || isScrolledAway(view.parentElement, y);
  };
  const walker = document.createTreeWalker(document.querySelector('${root}'), NodeFilter.SHOW_TEXT);
  while (walker.nextNode()) {
    const node = walker.currentNode;
    const text = node.parentElement.closest('[dir="auto"]');
    if (!text?.checkVisibility({ opacityProperty: true }) || text.closest('[aria-hidden="true"]')) continue;
    const box = text.getBoundingClientRect();
    for (const { 0: word, index } of node.data.matchAll(/[^\\s-]+/g)) {
      const range = new Range();
      range.setStart(node, index);
      range.setEnd(node, index + word.length);
      const [{ left, right, top, bottom } = box, ...more] = range.getClientRects();
      const middle = (top + bottom) / 2;
      if (more.some((rest) => rest.top > middle)) faults.add('broken: ' + word);
      else if (right > box.right + 1 || middle > box.bottom) faults.add('cut off: ' + text.textContent);
      else if (!isScrolledAway(text, middle)) words.push({ word, text, left, right, middle });
    }
  }
  for (const [index, one] of words.entries()) {
    for (const other of words.slice(index + 1)) {
      const isOnSameLine = one.text !== other.text && Math.abs(one.middle - other.middle) < 8;
      if (isOnSameLine && one.left < other.right - 1 && other.left < one.right - 1)
        faults.add('overlap: ' + one.word + ' and ' + other.word);
    }
  }
  return [...faults];
})()`;

/** The words under `testID` that break across lines or overlap, and the texts that are cut off. */
export const textFaults = (page: Page, testID: string) =>
  page.evaluate<string[]>(findFaults(`[data-testid="${testID}"]`));
