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
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(twofold.test(name) ? { ...context, isESMImport: true } : context, name, platform)

module.exports = config
