const { withAppBuildGradle } = require('expo/config-plugins')
const { addAfter } = require('./androidProject')

/** Gradle looks at scripts alone, and would pack an older bundle after a change of the settings or of a text. */
module.exports = (config) =>
  withAppBuildGradle(config, (mod) => {
    mod.modResults.contents = addAfter(
      mod.modResults.contents,
      'apply plugin: "com.facebook.react"',
      'tasks.matching { it.name ==~ /createBundle\\w+JsAndAssets/ }.configureEach { outputs.upToDateWhen { false } }',
    )
    return mod
  })
