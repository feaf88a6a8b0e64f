const { withAppBuildGradle } = require('expo/config-plugins')
const { adding } = require('./androidProject')

/** Gradle checks only scripts for changes, and would pack an outdated bundle after a change of settings or texts. */
module.exports = adding(withAppBuildGradle, [
  [
    'apply plugin: "com.facebook.react"',
    'tasks.matching { it.name ==~ /createBundle\\w+JsAndAssets/ }.configureEach { outputs.upToDateWhen { false } }',
  ],
])
