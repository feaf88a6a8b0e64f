const { withAppDelegate, withMainApplication } = require('expo/config-plugins')
const { addAfter } = require('./androidProject')

const withAndroidStart = (config) =>
  withMainApplication(config, (mod) => {
    const start = `    // React Native would keep what the bank answers. Earlier versions of the app have left some.
    com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory(
      com.facebook.react.modules.network.OkHttpClientFactory {
        com.facebook.react.modules.network.OkHttpClientProvider.createClientBuilder().build()
      }
    )
    java.io.File(cacheDir, "http-cache").deleteRecursively()`
    mod.modResults.contents = addAfter(mod.modResults.contents, 'super.onCreate()', start)
    return mod
  })

const withIphoneStart = (config) =>
  withAppDelegate(config, (mod) => {
    // The first lines of all: an SDK's first request would open the old cache.
    const before = '[UIApplication.LaunchOptionsKey: Any]? = nil\n  ) -> Bool {'
    const start = `    // iPhones would keep what the bank answers, and its cookies. Earlier versions of the app have left some.
    URLCache.shared = URLCache(memoryCapacity: 0, diskCapacity: 0, directory: nil)
    let caches = FileManager.default.urls(for: .cachesDirectory, in: .userDomainMask)[0]
    for name in ["Cache.db", "Cache.db-shm", "Cache.db-wal", "fsCachedData"] {
      try? FileManager.default.removeItem(at: caches.appendingPathComponent("\\(Bundle.main.bundleIdentifier!)/\\(name)"))
    }
    HTTPCookieStorage.shared.removeCookies(since: .distantPast)
`
    mod.modResults.contents = addAfter(mod.modResults.contents, before, start)
    return mod
  })

/**
 * Keeps the bank's answers off the phone's disk, and from the next customer: a cache knows addresses, and not whose they
 * are. Pictures have caches of their own.
 */
module.exports = (config) => withAndroidStart(withIphoneStart(config))
