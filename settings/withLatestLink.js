const { withMainActivity } = require('expo/config-plugins')
const { adding } = require('./androidProject')

const forgetOld = `    // If Android has ended the app, or opens it from the recent apps, it passes the link that first opened the app.
    val isFromHistory = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (isFromHistory || (isFirst && savedInstanceState != null)) intent = android.content.Intent()
    isFirst = false`
const keepNew = `
  private companion object {
    var isFirst = true
  }

  // The link that was tapped arrives here then, before any script runs.
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }`

/** Makes `Linking.getInitialURL` return the link that was tapped last, and no old one. */
module.exports = adding(withMainActivity, [
  ['super.onCreate(null)', forgetOld],
  ['override fun getMainComponentName(): String = "main"', keepNew],
])
