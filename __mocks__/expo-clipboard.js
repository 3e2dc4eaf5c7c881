let copied = '';

module.exports = {
  getStringAsync: async () => copied,
  async setStringAsync(text) {
    copied = text;
    return true;
  },
};
