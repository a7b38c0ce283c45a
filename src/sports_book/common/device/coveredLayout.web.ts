/** The navigators hide a covered screen with `display: none`. */
const RULE = `[style*="display: none"]:has([data-keeps-layout]) {
  display: flex !important;
  visibility: hidden !important;
}`;

// Unit tests use this file too, and have no document.
if (typeof document !== 'undefined') {
  document.head.append(Object.assign(document.createElement('style'), { textContent: RULE }));
}

export const keepLayoutProps: object = { dataSet: { keepsLayout: '' } };
