const { withMainActivity } = require('expo/config-plugins')
const { adding } = require('./androidProject')

const forgetOld = `    // Android passes an old link if it has ended the app, opens it from the recent apps, or recreates its window, e.g.
    // after a change of the text size.
    val isFromHistory = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (isFromHistory || savedInstanceState != null) intent = android.content.Intent()`
const keepNew = `
  // A link that is tapped after Android has ended the app arrives here, before any script asks for it.
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }`

/** Makes `Linking.getInitialURL` return the link that was tapped last, and no old one. */
module.exports = adding(withMainActivity, [
  ['super.onCreate(null)', forgetOld],
  ['override fun getMainComponentName(): String = "main"', keepNew],
])
