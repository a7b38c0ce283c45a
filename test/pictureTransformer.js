const { basename } = require('node:path');

/** In logic tests, an imported image resolves to its file name. */
module.exports = { process: (_, path) => ({ code: `module.exports = ${JSON.stringify(basename(path))};` }) };
