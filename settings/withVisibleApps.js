const { withAndroidManifest } = require('expo/config-plugins')

/** Android hides other apps from this one unless its manifest names them. */
module.exports = (config, packages) =>
  withAndroidManifest(config, (mod) => {
    const { manifest } = mod.modResults
    const [queries = {}, ...others] = manifest.queries ?? []
    const named = queries.package?.map(({ $ }) => $['android:name']) ?? []
    queries.package = [...new Set([...named, ...packages])].map((name) => ({ $: { 'android:name': name } }))
    manifest.queries = [queries, ...others]
    return mod
  })
