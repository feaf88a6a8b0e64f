const { withAppDelegate } = require('expo/config-plugins')
const { addAfter } = require('./androidProject')

/**
 * Prevents iOS's alert "Undo Typing", which opens when the phone is shaken, e.g. in a pocket. If a sheet with a text
 * field ends below it, as at a sign-out, React Native closes only the alert: the sheet's window stays, empty, and catches
 * all touches until the app is killed.
 */
module.exports = (config) =>
  withAppDelegate(config, (mod) => {
    mod.modResults.contents = addAfter(
      mod.modResults.contents,
      '[UIApplication.LaunchOptionsKey: Any]? = nil\n  ) -> Bool {',
      '    application.applicationSupportsShakeToEdit = false',
    )
    return mod
  })
