const { createHash } = require('node:crypto')
const { existsSync, mkdirSync, readdirSync, writeFileSync } = require('node:fs')
const { dirname, join, relative } = require('node:path')
const { getDefaultConfig } = require('expo/metro-config')
const splitByJourney = require('./scripts/metro/splitByJourney')
const loadSettings = require('./settings/load')
const { isSandboxOnly, standIns } = require('./settings/sandboxOnly')
const { packagesOf, sdksOf } = require('./settings/sdks')

const settings = loadSettings()
const isSandbox = settings.ENV_NAME === 'dev'
const sourceFile = (filePath) => ({ type: 'sourceFile', filePath })

/** Only the native projects need these. */
const notForScripts = ['HUAWEI_LIBRARIES_URL', 'MOENGAGE_DATA_CENTER']

/** The settings are in a separate file, so that builds with different settings share the cache of all other files. */
function writeSettings() {
  const text = JSON.stringify(settings, (key, value) => (notForScripts.includes(key) ? undefined : value))
  const path = join(__dirname, '.cache', `settings-${createHash('sha256').update(text).digest('hex')}.json`)
  mkdirSync(dirname(path), { recursive: true })
  if (!existsSync(path)) writeFileSync(path, text, { mode: 0o600 })
  return path
}
const settingsFile = writeSettings()

const filesIn = (folder) =>
  readdirSync(join(__dirname, folder), { recursive: true }).map((file) => join(__dirname, folder, file))
/** The modules that `fetchAhead` loads while the customer types. Their imports are run then, not after the sign-in. */
const ahead = [
  ...['useKeys', 'encrypt', 'encryptWithAesKey', 'ame2eeaEc', 'seal'].map((name) =>
    join(__dirname, `src/core/crypto/${name}.ts`),
  ),
  ...['home', 'widgets', 'tabs/components'].flatMap((folder) => filesIn(`src/features/dashboard/${folder}`)),
]

/** Whether a file is the adapter of a service that isn't part of this build. */
function isSdkLeftOut(path, platform) {
  const service = /[\\/]providers[\\/]sdks[\\/](\w+)\.ts$/.exec(path)?.[1]
  return service in packagesOf && !sdksOf(settings, platform).includes(service)
}

/** Parts of browser libraries that the app never uses: old gestures, predefined entering animations. */
const unused = /[\\/]react-native-(gesture-handler[\\/].*web_hammer|reanimated[\\/].*web[\\/]animation)[\\/]/

const config = getDefaultConfig(__dirname)
// Run a module when it is first used, not when the importing file is.
config.transformer.getTransformOptions = async () => ({
  transform: {
    experimentalImportSupport: false,
    inlineRequires: { blockList: Object.fromEntries(ahead.map((file) => [file, true])) },
  },
})
config.resolver.assetExts.push('wasm')
if (isSandbox) config.resolver.sourceExts.unshift(...standIns)

// These packages have one version for import and one for require; without this, both would be bundled.
const twofold = /^(@reduxjs\/toolkit|redux|redux-thunk|reselect|immer)$/
config.resolver.resolveRequest = (context, name, platform) => {
  if (name === '@/core/config/settings') return sourceFile(settingsFile)
  if (process.env.FRAME_ALONE && /^@\/features\/(?!access\/)/.test(name))
    return sourceFile(require.resolve('./scripts/metro/noFeature.js'))

  const found = context.resolveRequest(twofold.test(name) ? { ...context, isESMImport: true } : context, name, platform)
  if (!isSandbox && found.filePath && isSandboxOnly(relative(__dirname, found.filePath)))
    throw new Error(`${context.originModulePath} imports ${name}, which only a sandbox build may hold.`)
  const isLeftOut = unused.test(found.filePath) || isSdkLeftOut(found.filePath, platform)
  return isLeftOut ? { type: 'empty' } : found
}

config.serializer.customSerializer = splitByJourney(config.serializer.customSerializer)

module.exports = config
