// CommonJS, because both the commands and Jest load it.
const { existsSync } = require('node:fs');
const { delimiter, join } = require('node:path');

const NAMES = ['chromium', 'chromium-browser', 'google-chrome'];
const ON_A_MAC = [
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
];

exports.NO_CHROMIUM = 'No Chromium was found. Install it, or name its program in the environment variable CHROMIUM.';

/** @returns {string | undefined} */
exports.findChromium = () => {
  const folders = (process.env.PATH ?? '').split(delimiter);
  // Ordered by name first: a `chromium` in the last folder of PATH wins over a `google-chrome` in
  // the first.
  const usual = [...NAMES.flatMap((name) => folders.map((folder) => join(folder, name))), ...ON_A_MAC];
  // CHROMIUM replaces the search instead of leading it, so a wrong path there gives undefined, not
  // another browser.
  return (process.env.CHROMIUM ? [process.env.CHROMIUM] : usual).find((file) => existsSync(file));
};
