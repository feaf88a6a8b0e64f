module.exports = (api) => {
  const forBrowser = api.caller((caller) => caller?.platform === 'web')
  return {
    presets: [['babel-preset-expo', { worklets: false, reanimated: false }]],
    // Phones run animations in a second engine and need their source as text; a browser would only carry it along.
    plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: forBrowser }]],
  }
}
