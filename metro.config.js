const { createHash } = require('node:crypto')
const { getDefaultConfig } = require('expo/metro-config')
const loadSettings = require('./settings/load')

process.env.EXPO_PUBLIC_SETTINGS = JSON.stringify(loadSettings())

const config = getDefaultConfig(__dirname)
// Babel writes EXPO_PUBLIC_ values into the code, but Metro's cache key leaves them out:
// without this a release can carry an older build's addresses.
config.cacheVersion = process.env.EXPO_PUBLIC_SETTINGS
// Run a module when it is first used, not when the file that imports it is.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
})
config.resolver.assetExts.push('wasm')
// These packages come in two forms, for import and for require; both together would be bundled otherwise.
const twofold = /^(@reduxjs\/toolkit|redux|redux-thunk|reselect|immer)$/
config.resolver.resolveRequest = (context, name, platform) => {
  if (process.env.FRAME_ALONE && /^@\/features\/(?!access\/)/.test(name))
    return { type: 'sourceFile', filePath: require.resolve('./scripts/noFeature.js') }
  return context.resolveRequest(twofold.test(name) ? { ...context, isESMImport: true } : context, name, platform)
}

/**
 * Expo gathers the code that several journeys share in one file of the browser's app, and has the page load it before
 * the first screen. Here the first journey that is opened fetches it, so that the start doesn't grow with the features.
 * It comes before the journey's own file: whoever imports a file that is there already doesn't wait for the shared one.
 */
function shareLater({ artifacts = [] }) {
  const find = (name) => artifacts.find(({ type, filename }) => type === 'js' && filename.includes(name))
  const shared = find('/__common-')
  const runtime = find('/__expo-metro-runtime-')
  if (!shared || !runtime) return
  shared.metadata.isAsync = true
  runtime.source += `
;(function (shared, load) {
  Object.defineProperty(globalThis, '__loadBundleAsync', {
    get: function () { return function (path) { return load(shared).then(function () { return load(path) }) } },
    set: function (value) { load = value }
  })
})('/${shared.filename}')`
  const before = runtime.filename
  runtime.filename = before.replace(/\w+(?=\.js$)/, createHash('md5').update(runtime.source).digest('hex'))
  for (const { metadata } of artifacts)
    metadata.requires = metadata.requires?.map((name) => (name === before ? runtime.filename : name))
}
const { customSerializer } = config.serializer
config.serializer.customSerializer = async (...graph) => {
  const bundle = await customSerializer(...graph)
  shareLater(bundle)
  return bundle
}

module.exports = config
