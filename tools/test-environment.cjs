// Like the running app, a test leaves timers behind: the lock's takes five minutes. They end with the test's file.
const { promisify } = require('node:util');
const { TestEnvironment } = require('jest-expo/src/preset/nativeEnvironment');

module.exports = class extends TestEnvironment {
  #timers = new Set();
  #isOver = false;

  constructor(...given) {
    super(...given);
    for (const name of ['setTimeout', 'setInterval']) {
      const start = this.global[name];
      const startAndNote = (...values) => {
        const timer = start(...values);
        if (this.#isOver) clearTimeout(timer);
        else this.#timers.add(timer);
        return timer;
      };
      this.global[name] = Object.assign(startAndNote, { [promisify.custom]: start[promisify.custom] });
    }
  }

  async teardown() {
    this.#isOver = true;
    for (const timer of this.#timers) clearTimeout(timer);
    await super.teardown();
  }
};
