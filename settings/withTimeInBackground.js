const { withAppDelegate } = require('expo/config-plugins')
const { adding } = require('./androidProject')

const timeInBackground = `
  // Otherwise an iPhone cuts off an order that is being sent while the customer locks the phone or opens another app.
  var timeInBackground = UIBackgroundTaskIdentifier.invalid {
    didSet { if oldValue != .invalid { UIApplication.shared.endBackgroundTask(oldValue) } }
  }

  override func applicationWillResignActive(_ application: UIApplication) {
    super.applicationWillResignActive(application)
    timeInBackground = application.beginBackgroundTask { self.timeInBackground = .invalid }
  }

  override func applicationDidBecomeActive(_ application: UIApplication) {
    timeInBackground = .invalid
    super.applicationDidBecomeActive(application)
  }`

/** Gives pending requests about half a minute to end when the app leaves the front, as Android does anyway. */
module.exports = adding(withAppDelegate, [['var reactNativeFactory: RCTReactNativeFactory?', timeInBackground]])
