import type { TextProps } from 'react-native';

/** React Native for Web drops `adjustsFontSizeToFit`, so a data attribute marks these texts. */
export const shrinkToFitProps = { dataSet: { shrinkToFit: true } } as TextProps;

const SHRINKABLE = '[data-shrink-to-fit]';
const SHRUNK = 'data-shrunk';
const OVERFLOW_TOLERANCE = 0.02;

/**
 * CSS shrinks a text in a row and lets a long word overflow. Yoga does the opposite: a text shrinks only with
 * `flexShrink`, is no wider than its parent unless it is given a width, and breaks inside a word that does not fit.
 * Every outermost `Text` has `dir="auto"`, and `:where` lets its own style win.
 */
const RULES = `
  :where([dir='auto']:not(input, textarea)) { flex-shrink: 0; min-width: 0; word-break: break-word }
  :where([dir='auto']:not(input, textarea, [style*='width:'])) { max-width: 100% }
  [${SHRUNK}] { font-size: var(--shrunk-size) !important }
  [${SHRUNK}]::after { content: ''; display: block; width: var(--full-width) }`;

/** The widths of a one-line text, or null if it fits its box. */
function overflowOf(text: HTMLElement) {
  const glyphs = document.createRange();
  glyphs.selectNodeContents(text);
  const { paddingLeft, paddingRight } = getComputedStyle(text);
  const available = text.getBoundingClientRect().width - parseFloat(paddingLeft) - parseFloat(paddingRight);
  const needed = glyphs.getBoundingClientRect().width;
  return available > 0 && needed > available + OVERFLOW_TOLERANCE ? { available, needed } : null;
}

function shrinkToFit(text: HTMLElement) {
  text.removeAttribute(SHRUNK);
  const overflow = overflowOf(text);
  if (!overflow) return;
  const scale = (overflow.available - 0.5) / overflow.needed;
  text.style.setProperty('--shrunk-size', `${scale * parseFloat(getComputedStyle(text).fontSize)}px`);
  // The text still asks for its full width, or its row would share out the space anew and cut it off again.
  text.style.setProperty('--full-width', `${overflow.needed}px`);
  text.setAttribute(SHRUNK, '');
}

function watchShrinkableTexts() {
  // This runs right after layout, where measuring is cheap but resizing an observed element is an error.
  const sizes = new ResizeObserver((entries) => {
    for (const { target } of entries) {
      if (!target.isConnected) sizes.unobserve(target);
      else if (target instanceof HTMLElement && (target.hasAttribute(SHRUNK) || overflowOf(target)))
        requestAnimationFrame(() => shrinkToFit(target));
    }
  });
  // Observing an element anew reports it once, even if its size is the same.
  const measureAgain = (text: Element | null | undefined) => {
    if (!text) return;
    sizes.unobserve(text);
    sizes.observe(text);
  };
  new MutationObserver((changes) => {
    for (const { target, addedNodes } of changes) {
      measureAgain((target instanceof Element ? target : target.parentElement)?.closest(SHRINKABLE));
      for (const node of addedNodes) {
        if (node instanceof Element)
          [node.closest(SHRINKABLE), ...node.querySelectorAll(SHRINKABLE)].forEach(measureAgain);
      }
    }
  }).observe(document.body, { subtree: true, childList: true, characterData: true });
}

/** Lays text out as the phones do, so that the browser shows the same broken words and overlaps. */
export function installTextLayout() {
  document.head.append(Object.assign(document.createElement('style'), { textContent: RULES }));
  watchShrinkableTexts();
}
