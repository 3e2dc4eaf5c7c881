const PhoneEnvironment = require('@react-native/jest-preset/jest/react-native-env');
const { DateTime } = require('luxon');

const typeScript = require('tsx/cjs/api');

const { startTestGateway } = typeScript.require('../../gateway/testGateway.ts', __filename);
const { createLayout } = typeScript.require('./pictures/layOut.ts', __filename);
const { Camera } = typeScript.require('./pictures/Camera.ts', __filename);

/** Gateway and camera run outside the sandbox, so that what is taken from the app's engine isn't taken from them. */
module.exports = class WalkEnvironment extends PhoneEnvironment {
  async setup() {
    await super.setup();
    const clock = startClock('2026-03-02T12:00:00');
    this.global.Date = new Proxy(this.global.eval('Date'), {
      construct: (target, values) => new target(...(values.length > 0 ? values : [clock.nowMillis()])),
      get: (target, name) => (name === 'now' ? clock.nowMillis : target[name]),
    });
    this.gateway = await startTestGateway({ clock });
    this.camera = new Camera();
    this.global.surroundings = { clock, gateway: this.gateway, camera: this.camera, layOut: await createLayout() };
  }

  async teardown() {
    await super.teardown();
    await this.gateway?.close();
    await this.camera?.close();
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
