module.exports = function babelConfig(api) {
  const isForBrowser = api.caller((caller) => caller?.platform === 'web');
  if (!isForBrowser) return { presets: ['babel-preset-expo'] };
  return {
    presets: [['babel-preset-expo', { worklets: false }]],
    // A browser has no second engine that would need the worklets' source text.
    plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]],
  };
};
