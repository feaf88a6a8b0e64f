const loadSettings = require('./settings/load')
const { packagesOf, sdksOf } = require('./settings/sdks')

const settings = loadSettings()
const leftOut = (platform, service) => !sdksOf(settings, platform).includes(service)

/** The native projects also leave out SDKs whose identifier isn't set. */
const sdks = Object.entries(packagesOf).flatMap(([service, packages]) => {
  const platforms = ['android', 'ios'].filter((platform) => leftOut(platform, service))
  return packages.map((name) => [
    name,
    { platforms: Object.fromEntries(platforms.map((platform) => [platform, null])) },
  ])
})

module.exports = {
  dependencies: {
    ...Object.fromEntries(sdks),
    // Only needed on Android phones without Google's services.
    '@react-native-community/geolocation': { platforms: { ios: null } },
  },
}
