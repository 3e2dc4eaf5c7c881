const PhoneEnvironment = require('@react-native/jest-preset/jest/react-native-env');
const { DateTime } = require('luxon');

const { startTestGateway } = require('tsx/cjs/api').require('../../gateway/testGateway.ts', __filename);

/** The gateway runs outside the sandbox, so that what is taken from the app's engine isn't taken from it. */
module.exports = class WalkEnvironment extends PhoneEnvironment {
  async setup() {
    await super.setup();
    const clock = startClock('2026-03-02T12:00:00');
    this.global.Date = new Proxy(this.global.eval('Date'), {
      construct: (target, values) => new target(...(values.length > 0 ? values : [clock.nowMillis()])),
      get: (target, name) => (name === 'now' ? clock.nowMillis : target[name]),
    });
    this.gateway = await startTestGateway({ clock });
    this.global.surroundings = { clock, gateway: this.gateway };
  }

  async teardown() {
    await super.teardown();
    await this.gateway?.close();
  }
};

/** One moment for app and gateway. It goes on by itself, and can be moved on; timers keep their pace. */
function startClock(start) {
  let offsetMillis = DateTime.fromISO(start).toMillis() - Date.now();
  const nowMillis = () => Date.now() + offsetMillis;
  const now = () => DateTime.fromMillis(nowMillis());
  return {
    now,
    nowMillis,
    moveOn(duration) {
      offsetMillis += now().plus(duration).toMillis() - nowMillis();
    },
  };
}
