const { withAppDelegate } = require('expo/config-plugins')
const { addAfter } = require('./androidProject')

// react-native-screens has iPhones ask its screens for the colour of clock and battery, and they don't know it.
const rootViewController = `  class RootViewController: ExpoRootViewController {
    override var childForStatusBarStyle: UIViewController? { return nil }
    override var childForStatusBarHidden: UIViewController? { return nil }
  }

  override func createRootViewController() -> UIViewController {
    return RootViewController()
  }
`

/** Lets React Native's StatusBar colour the clock and battery of iPhones. */
module.exports = (config) =>
  withAppDelegate(config, (mod) => {
    mod.modResults.contents = addAfter(
      mod.modResults.contents,
      'class ReactNativeDelegate: ExpoReactNativeFactoryDelegate {',
      rootViewController,
    )
    return mod
  })
