const ofSystem = 0.5;
let brightness = ofSystem;

module.exports = {
  getBrightnessAsync: async () => brightness,
  getSystemBrightnessAsync: async () => ofSystem,
  async setBrightnessAsync(value) {
    brightness = value;
  },
  async restoreSystemBrightnessAsync() {
    brightness = ofSystem;
  },
};
