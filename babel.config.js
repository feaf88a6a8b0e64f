module.exports = (api) => {
  const forBrowser = api.caller((caller) => caller?.platform === 'web')
  return {
    presets: [['babel-preset-expo', { worklets: false, reanimated: false }]],
    // Phones run animations in a second engine, which needs their source as text; browsers don't.
    plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: forBrowser }]],
  }
}
