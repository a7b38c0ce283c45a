const { TestEnvironment } = require('jest-environment-node');

/**
 * Sets a time zone west of Greenwich with daylight saving, for tests of local dates. A test file cannot set it itself.
 */
module.exports = class NewYorkEnvironment extends TestEnvironment {
  formerZone = process.env.TZ;

  async setup() {
    process.env.TZ = 'America/New_York';
    await super.setup();
  }

  async teardown() {
    await super.teardown();
    if (this.formerZone === undefined) delete process.env.TZ;
    else process.env.TZ = this.formerZone;
  }
};
