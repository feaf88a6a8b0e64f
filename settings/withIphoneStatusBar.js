const { withAppDelegate } = require('expo/config-plugins')
const { adding } = require('./androidProject')

// react-native-screens makes iPhones take the status bar's style from its screens, which don't set one.
const rootViewController = `  class RootViewController: ExpoRootViewController {
    override var childForStatusBarStyle: UIViewController? { return nil }
    override var childForStatusBarHidden: UIViewController? { return nil }
  }

  override func createRootViewController() -> UIViewController {
    return RootViewController()
  }
`

/** Lets React Native's StatusBar colour the clock and battery of iPhones. */
module.exports = adding(withAppDelegate, [
  ['class ReactNativeDelegate: ExpoReactNativeFactoryDelegate {', rootViewController],
])
