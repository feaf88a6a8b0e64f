const { withMainApplication } = require('expo/config-plugins')
const { addAfter } = require('./androidProject')

const lightMode = `    androidx.appcompat.app.AppCompatDelegate.setDefaultNightMode(
      androidx.appcompat.app.AppCompatDelegate.MODE_NIGHT_NO
    )`

/**
 * Sets light mode before Android creates the first window. If it is set later, a phone in dark mode creates that window
 * twice at each start if the app uses a segment's launcher icon.
 */
module.exports = (config) =>
  withMainApplication(config, (mod) => {
    mod.modResults.contents = addAfter(mod.modResults.contents, 'super.onCreate()', lightMode)
    return mod
  })
