const listeners = new Set();
let state = { type: 'CELLULAR', isConnected: true, isInternetReachable: true };

module.exports = {
  getNetworkStateAsync: async () => state,
  addNetworkStateListener(listener) {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  },

  // Not the library's: what a tunnel does.
  connect(isConnected) {
    state = { type: isConnected ? 'CELLULAR' : 'NONE', isConnected, isInternetReachable: isConnected };
    for (const listener of listeners) listener(state);
  },
};
