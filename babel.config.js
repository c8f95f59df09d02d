module.exports = (api) => {
  const isBrowser = api.caller((caller) => caller?.platform === 'web');
  if (!isBrowser) return { presets: ['babel-preset-expo'] };
  return {
    presets: [['babel-preset-expo', { worklets: false }]],
    // Animations run without a thread of their own here, so their code need not be there as text too.
    plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]],
  };
};
