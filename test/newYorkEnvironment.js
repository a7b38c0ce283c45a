const { TestEnvironment } = require('jest-environment-node');

/** For tests of local days: west of Greenwich, with clocks that change. A test file cannot set the zone itself. */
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
