const { withAppBuildGradle } = require('expo/config-plugins')

/** Adds lines after `anchor` in a file of the native project, unless it contains them. */
function addAfter(text, anchor, addition) {
  if (text.includes(addition)) return text
  if (!text.includes(anchor)) throw new Error(`The native project has no "${anchor}" to put "${addition}" behind.`)
  return text.replace(anchor, `${anchor}\n${addition}`)
}

/** Returns a plugin that adds lines to the file of `withFile`: pairs of an anchor and what follows it. */
const adding = (withFile, additions) => (config) =>
  withFile(config, (mod) => {
    for (const [anchor, addition] of additions)
      mod.modResults.contents = addAfter(mod.modResults.contents, anchor, addition)
    return mod
  })

const withAndroidLibrary = (config, library) =>
  withAppBuildGradle(config, (mod) => {
    mod.modResults.contents = addAfter(mod.modResults.contents, 'dependencies {', `    implementation '${library}'`)
    return mod
  })

module.exports = { addAfter, adding, withAndroidLibrary }
