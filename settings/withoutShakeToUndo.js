const { withAppDelegate } = require('expo/config-plugins')
const { adding } = require('./androidProject')

/**
 * Prevents iOS's alert "Undo Typing", which opens when the phone is shaken, e.g. in a pocket. If a sheet with a text
 * field ends below it, as at a sign-out, React Native closes only the alert: the sheet's window stays, empty, and catches
 * all touches until the app is killed.
 */
module.exports = adding(withAppDelegate, [
  [
    '[UIApplication.LaunchOptionsKey: Any]? = nil\n  ) -> Bool {',
    '    application.applicationSupportsShakeToEdit = false',
  ],
])
