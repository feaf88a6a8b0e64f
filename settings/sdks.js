const { existsSync } = require('node:fs')
const { join } = require('node:path')

const firebase = (name) => `@react-native-firebase/${name}`

/** The analytics and messaging services, with the packages of each. Their adapters are in `providers/sdks`. */
exports.packagesOf = {
  adjust: ['react-native-adjust'],
  adjustOaid: ['react-native-adjust-oaid'],
  appsflyer: ['react-native-appsflyer'],
  firebase: ['app', 'analytics', 'crashlytics', 'perf', 'remote-config'].map(firebase),
  moengage: ['react-native-moengage'],
}

/**
 * The configuration files of the bank's Firebase project, which also sends push messages to Android phones. The bank
 * provides them.
 */
const firebaseFiles = { android: './google-services.json', ios: './GoogleService-Info.plist' }
const hasFile = (file) => existsSync(join(__dirname, '..', file))
exports.firebaseFile = (platform) => [firebaseFiles[platform]].find(hasFile)

/** The services of a build: those whose identifier is set, and none in a browser or a sandbox build. */
exports.sdksOf = (settings, platform) => {
  if (settings.ENV_NAME === 'dev' || !firebaseFiles[platform]) return []
  const identifiers = {
    adjust: settings.ADJUST_APP_TOKEN,
    // Huawei publishes the library that reads its phones' advertising id in its own repository.
    adjustOaid: platform === 'android' && settings.ADJUST_APP_TOKEN && settings.HUAWEI_LIBRARIES_URL,
    appsflyer: settings.APPSFLYER_API_ID,
    firebase: exports.firebaseFile(platform),
    moengage: settings.MOENGAGE_API_ID,
  }
  return Object.keys(identifiers).filter((service) => identifiers[service])
}
