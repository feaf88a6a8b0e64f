const loadSettings = require('./settings/load')

const settings = loadSettings()
const app = {
  VELMORA_UAE: {
    name: 'Velmora',
    slug: 'velmora',
    id: 'com.velmora.app',
    otherIcons: {
      AeRetailConvGold: 'velmoraGold',
      AeRetailConvPrivate: 'velmoraPrivate',
      AeRetailIslamic: 'velmoraIslamic',
    },
  },
  OZA: { name: 'Oza', slug: 'oza', id: 'com.velmora.oza', otherIcons: { AeRetailOzaBday_Base: 'ozaBirthday' } },
}[settings.APP_ID]

const fonts = ['Thin', 'Light', 'Regular', 'Medium', 'SemiBold', 'Bold'].map(
  (weight) => `./assets/fonts/29LTBukra-${weight}.ttf`,
)

const iconOf = (file) => ({
  ios: `./assets/icons/${file}.png`,
  android: { foregroundImage: `./assets/icons/${file}.png`, backgroundColor: '#FFFFFF' },
})
const ownIcon = iconOf(app.slug)
// iPhones know the bank's icons with their version, other phones without.
const otherIcons = Object.entries(app.otherIcons).flatMap(([name, file]) =>
  ['', 'IconIosVer1'].map((version) => ({ name: name + version, ...iconOf(file) })),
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
  ios: { bundleIdentifier: app.id, supportsTablet: false, icon: ownIcon.ios },
  android: { package: app.id, allowBackup: false, adaptiveIcon: ownIcon.android },
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    ['expo-localization', { supportsRTL: true }],
    'expo-secure-store',
    ['expo-local-authentication', { faceIDPermission: `Log in to ${app.name} and confirm with your face.` }],
    ['expo-contacts', { contactsPermission: 'Pick a contact to send money to or to invite.' }],
    ['expo-font', { fonts }],
    [
      'expo-image-picker',
      {
        cameraPermission: `${app.name} uses the camera to take photos of your documents.`,
        photosPermission: `${app.name} opens the photos that you choose to send to the bank.`,
        microphonePermission: false,
      },
    ],
    ['expo-alternate-app-icons', otherIcons],
  ],
  experiments: { reactCompiler: true },
}
