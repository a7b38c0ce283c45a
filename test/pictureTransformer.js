const { basename } = require('node:path');

/** In a logic test a picture is the name of its file. */
module.exports = { process: (_, path) => ({ code: `module.exports = ${JSON.stringify(basename(path))};` }) };
