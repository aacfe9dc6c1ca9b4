module.exports = (api) => {
  // Phones run animations on a thread of their own, which gets their code as text. Browsers don't.
  const omitNativeOnlyData = api.caller((caller) => caller?.platform === 'web');
  return {
    // The preset would add the same plugin without its option.
    presets: [['babel-preset-expo', { reanimated: false }]],
    plugins: [['react-native-worklets/plugin', { omitNativeOnlyData }]],
  };
};
