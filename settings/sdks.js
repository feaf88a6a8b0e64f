const { existsSync } = require('node:fs')
const { join } = require('node:path')

const firebase = (name) => `@react-native-firebase/${name}`

/** The services that follow the app, with the packages that each brings. Their adapters lie in `providers/sdks`. */
exports.packagesOf = {
  adjust: ['react-native-adjust'],
  adjustOaid: ['react-native-adjust-oaid'],
  appsflyer: ['react-native-appsflyer'],
  firebase: ['app', 'analytics', 'crashlytics', 'perf', 'remote-config'].map(firebase),
  moengage: ['react-native-moengage'],
}

/** These name the bank's project at Firebase, which also sends push messages to Android phones; the bank keeps them. */
const firebaseFiles = { android: './google-services.json', ios: './GoogleService-Info.plist' }
const hasFile = (file) => existsSync(join(__dirname, '..', file))
exports.firebaseFile = (platform) => [firebaseFiles[platform]].find(hasFile)

/** The services that a build has: those whose identifier is set, and none in a browser or in a sandbox build. */
exports.sdksOf = (settings, platform) => {
  if (settings.ENV_NAME === 'dev' || !firebaseFiles[platform]) return []
  const identifiers = {
    adjust: settings.ADJUST_APP_TOKEN,
    // Huawei gives out the library that reads the advertising id of its phones from an address of its own.
    adjustOaid: platform === 'android' && settings.ADJUST_APP_TOKEN && settings.HUAWEI_LIBRARIES_URL,
    appsflyer: settings.APPSFLYER_API_ID,
    firebase: exports.firebaseFile(platform),
    moengage: settings.MOENGAGE_API_ID,
  }
  return Object.keys(identifiers).filter((service) => identifiers[service])
}
