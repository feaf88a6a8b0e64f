const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins')

/**
 * From Android 16 on, tablets turn an app to the side that asks to stand upright, and the pages are drawn for a phone.
 * This is how to decline; apps that target Android 17 can't any more.
 */
module.exports = (config) =>
  withAndroidManifest(config, (mod) => {
    const name = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY'
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults)
    const others = (activity.property ?? []).filter(({ $ }) => $['android:name'] !== name)
    activity.property = [...others, { $: { 'android:name': name, 'android:value': 'true' } }]
    return mod
  })
