const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins')

/**
 * From Android 16 on, tablets ignore an app's portrait orientation, but the pages are designed for phones. This
 * property opts out; apps that target Android 17 can't.
 */
module.exports = (config) =>
  withAndroidManifest(config, (mod) => {
    const name = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY'
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults)
    const others = (activity.property ?? []).filter(({ $ }) => $['android:name'] !== name)
    activity.property = [...others, { $: { 'android:name': name, 'android:value': 'true' } }]
    return mod
  })
