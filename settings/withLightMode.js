const { withMainApplication } = require('expo/config-plugins')
const { addAfter } = require('./androidProject')

const lightMode = `    androidx.appcompat.app.AppCompatDelegate.setDefaultNightMode(
      androidx.appcompat.app.AppCompatDelegate.MODE_NIGHT_NO
    )`

/**
 * Tells Android before the first window that the app is always light. Told later, a phone in dark mode makes that window
 * twice at each start while the app has the launcher icon of a segment.
 */
module.exports = (config) =>
  withMainApplication(config, (mod) => {
    mod.modResults.contents = addAfter(mod.modResults.contents, 'super.onCreate()', lightMode)
    return mod
  })
