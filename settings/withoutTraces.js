const { withAppDelegate, withMainActivity, withMainApplication, withPlugins } = require('expo/config-plugins')
const { adding } = require('./androidProject')

// Insert before everything else: an SDK that starts earlier would open the files that are deleted here.
const androidStart = 'override fun onCreate() {'
const iphoneStart = '[UIApplication.LaunchOptionsKey: Any]? = nil\n  ) -> Bool {'
const emptyIphoneCache = `    // The bank's answers and cookies aren't kept. Earlier versions of the app have left some.
    URLCache.shared = URLCache(memoryCapacity: 0, diskCapacity: 0, directory: nil)
    let caches = FileManager.default.urls(for: .cachesDirectory, in: .userDomainMask)[0]
    for name in ["Cache.db", "Cache.db-shm", "Cache.db-wal", "fsCachedData"] {
      try? FileManager.default.removeItem(at: caches.appendingPathComponent("\\(Bundle.main.bundleIdentifier!)/\\(name)"))
    }
    HTTPCookieStorage.shared.removeCookies(since: .distantPast)
`
const coverOnIphones = `
  // An iPhone keeps a picture of what the app shows when it leaves the front.
  let cover = UIView()

  override func applicationDidEnterBackground(_ application: UIApplication) {
    super.applicationDidEnterBackground(application)
    cover.backgroundColor = .white
    cover.frame = window?.bounds ?? .zero
    window?.addSubview(cover)
  }

  override func applicationWillEnterForeground(_ application: UIApplication) {
    cover.removeFromSuperview()
    super.applicationWillEnterForeground(application)
  }`

const emptyAndroidCache = `    // The bank's answers aren't kept. Earlier versions of the app have left some, and web pages what they have stored.
    com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory(
      com.facebook.react.modules.network.OkHttpClientFactory {
        val connections = okhttp3.ConnectionPool()
        com.facebook.react.modules.network.OkHttpClientProvider.createClientBuilder()
          .connectionPool(connections)
          // By default five requests at a time, so that one slow service would hold up the others.
          .dispatcher(okhttp3.Dispatcher().apply { maxRequestsPerHost = 20 })
          // Otherwise an order is sent again, and carried out twice, if the connection breaks before the answer.
          .addInterceptor { chain ->
            val request = chain.request()
            val body = request.body?.let { body ->
              // The server may have closed an idle connection. The order would fail there, and seem lost.
              connections.evictAll()
              object : okhttp3.RequestBody() {
                override fun contentType() = body.contentType()
                override fun contentLength() = body.contentLength()
                override fun writeTo(sink: okio.BufferedSink) = body.writeTo(sink)
                override fun isOneShot() = true
              }
            }
            chain.proceed(request.newBuilder().method(request.method, body).build())
          }
          .build()
      }
    )
    java.io.File(cacheDir, "http-cache").deleteRecursively()
    java.io.File(cacheDir, "WebView").deleteRecursively()
    getDir("webview", MODE_PRIVATE).deleteRecursively()`
const noAndroidPicture = `    // Android keeps a picture of what the app shows when it leaves the front.
    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.TIRAMISU) setRecentsScreenshotEnabled(false)`

/**
 * Prevents the system from writing the app's data to the phone's disk. Responses aren't cached in memory either: a
 * cache distinguishes URLs but not customers, and would return one customer's accounts to the next.
 */
module.exports = (config) =>
  withPlugins(config, [
    adding(withAppDelegate, [
      [iphoneStart, emptyIphoneCache],
      ['var reactNativeFactory: RCTReactNativeFactory?', coverOnIphones],
    ]),
    adding(withMainApplication, [[androidStart, emptyAndroidCache]]),
    adding(withMainActivity, [['super.onCreate(null)', noAndroidPicture]]),
  ])
