const loadSettings = require('./settings/load')

const settings = loadSettings()
const app = {
  VELMORA_UAE: { name: 'Velmora', slug: 'velmora', id: 'com.velmora.app' },
  OZA: { name: 'Oza', slug: 'oza', id: 'com.velmora.oza' },
}[settings.APP_ID]

const fonts = ['Thin', 'Light', 'Regular', 'Medium', 'SemiBold', 'Bold'].map(
  (weight) => `./assets/fonts/29LTBukra-${weight}.ttf`,
)

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: app.name,
  slug: app.slug,
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  scheme: settings.DEEPLINK_PREFIX.split(':')[0],
  platforms: ['android', 'ios', 'web'],
  ios: { bundleIdentifier: app.id, supportsTablet: false },
  android: { package: app.id, allowBackup: false },
  web: { bundler: 'metro', output: 'single' },
  plugins: [['expo-localization', { supportsRTL: true }], 'expo-secure-store', ['expo-font', { fonts }]],
  experiments: { reactCompiler: true },
}
