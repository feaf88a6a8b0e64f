const {
  AndroidConfig,
  withAndroidManifest,
  withAppDelegate,
  withInfoPlist,
  withPlugins,
} = require('expo/config-plugins')
const { addAfter, withAndroidLibrary } = require('./androidProject')
const loadSettings = require('./load')
const { sdksOf } = require('./sdks')
const withMoEngage = require('./withMoEngage')

/**
 * Runs a package's plugin for a single platform. Some plugins stop the other platform's build if its files are missing.
 */
const onlyOn = (platform, plugin) => (config) => {
  const before = Object.fromEntries(Object.entries(config.mods ?? {}).map(([name, mods]) => [name, { ...mods }]))
  const changed = withPlugins(config, [plugin])
  return { ...changed, mods: { ...before, [platform]: changed.mods[platform] } }
}

/** Some SDKs add their own backup rules for Android. The app's rules override them. */
const withOwnBackupRules = (config) =>
  withAndroidManifest(config, (mod) => {
    const { $ } = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults)
    const rules = ['android:allowBackup', 'android:dataExtractionRules', 'android:fullBackupContent']
    $['tools:replace'] = rules.filter((name) => name in $).join()
    AndroidConfig.Manifest.ensureToolsAvailable(mod.modResults)
    return mod
  })

/** Firebase's automatic measurements would report full URLs, including account numbers. */
const withoutOwnMeasurements = (config) =>
  withInfoPlist(config, (mod) => {
    mod.modResults.firebase_performance_instrumentation_enabled = false
    return mod
  })

/** The package's own plugin searches for a line that the project no longer has, so Firebase would never start. */
const withFirebaseStart = (config) =>
  withAppDelegate(config, (mod) => {
    const before = 'let delegate = ReactNativeDelegate()'
    mod.modResults.contents = addAfter(mod.modResults.contents, before, '    FirebaseApp.configure()')
    return mod
  })

/** Prepares the native projects for the SDKs of this build. Without SDKs they stay unchanged. */
module.exports = (config) => {
  const settings = loadSettings()
  const [android, ios] = ['android', 'ios'].map((platform) => sdksOf(settings, platform))
  const readsOaid = android.includes('adjustOaid')
  const firebaseOnIphones = ios.includes('firebase')

  const plugins = [
    android.length > 0 && withOwnBackupRules,
    (readsOaid || firebaseOnIphones) && [
      'expo-build-properties',
      {
        ...(readsOaid && {
          android: {
            extraMavenRepos: [settings.HUAWEI_LIBRARIES_URL],
            // Adjust also supports another vendor's library, which the app doesn't include.
            extraProguardRules: '-dontwarn com.bun.miitmdid.**',
          },
        }),
        ...(firebaseOnIphones && { ios: { useFrameworks: 'dynamic' } }),
      },
    ],
    readsOaid && [withAndroidLibrary, 'com.huawei.hms:ads-identifier:3.4.62.300'],
    android.includes('adjust') && '@config-plugins/react-native-adjust',
    // Performance monitoring works without its package's plugin, which would measure every request.
    android.includes('firebase') && '@react-native-firebase/crashlytics',
    firebaseOnIphones && onlyOn('ios', '@react-native-firebase/app'),
    firebaseOnIphones && withFirebaseStart,
    firebaseOnIphones && withoutOwnMeasurements,
    android.includes('moengage') && [withMoEngage, settings],
  ]
  return withPlugins(config, plugins.filter(Boolean))
}
