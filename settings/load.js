const { existsSync, readFileSync } = require('node:fs')
const { join } = require('node:path')
const { secrets, shared, defaults, ...schema } = require('./schema')

const TOKENS = '../src/core/analytics/adjustTokens.json'

const parse = (text) =>
  Object.fromEntries(
    text
      .split('\n')
      .map((line) => /^([A-Z_0-9]+)=(.*)$/.exec(line.trim()))
      .filter(Boolean)
      .map(([, key, value]) => [key, value]),
  )

/** Without event tokens the attribution service counts nothing. */
function checkAttribution({ APP_ID, ADJUST_APP_TOKEN }) {
  if (APP_ID !== 'OZA' || !ADJUST_APP_TOKEN) return
  const { oza, pim, onboarding } = JSON.parse(readFileSync(join(__dirname, TOKENS), 'utf8'))
  for (const [name, token] of [oza, pim, onboarding].flatMap(Object.entries))
    if ((token.prod ?? token) === '') throw new Error(`The event ${name} has no token for production in ${TOKENS}.`)
}

const readFile = (name) => {
  const path = join(__dirname, `${name}.env`)
  if (!existsSync(path)) throw new Error(`The setting SETTINGS is "${name}", and there is no settings/${name}.env.`)
  return parse(readFileSync(path, 'utf8'))
}

function checkRelease(settings, environment) {
  checkAttribution(settings)
  const sandbox = loadSettings({}, [])
  for (const [key, value] of Object.entries(settings)) {
    const isSecret = secrets.includes(key)
    if (isSecret && environment[key] === undefined)
      throw new Error(`The setting ${key} is a secret: a release takes it from the environment only.`)
    if (/\.example\b/.test(value) || (value && value === sandbox[key] && !shared.includes(key)))
      throw new Error(`The setting ${key} is a stand-in: a release needs its own.`)
    if (/(^|\s)http:/i.test(value)) throw new Error(`The setting ${key} must use https in a release.`)
  }
}

/** Whether the command bundles an app that runs without Metro, as for Xcode's archive and Gradle's store bundle. */
const isForPhones = (command) => command.includes('export:embed') && command[command.indexOf('--dev') + 1] === 'false'

/** The sections of `docs/bank.md` that list the app's own wording of texts by which customers decide. */
const WORDS = ['The editors of the content', 'The lawyers']

/** An app for the stores contains only texts that the bank has approved. */
function checkWords() {
  const sections = readFileSync(join(__dirname, '../docs/bank.md'), 'utf8').split('\n## ')
  for (const name of WORDS) {
    const section = sections.find((one) => one.startsWith(name))
    if (!section) throw new Error(`docs/bank.md has no section "${name}", which a release looks at.`)
    const lines = section.split('\n').filter((line) => line.startsWith('- '))
    if (lines.length)
      throw new Error(
        `The bank hasn't stood by these words yet. Delete each line under "${name}" in docs/bank.md once it does.\n${lines.join('\n')}`,
      )
  }
}

/** Returns the checked settings of this build. The first invalid one stops the build with an error that names it. */
function loadSettings(environment = process.env, command = process.argv) {
  const { SETTINGS: name = 'sandbox', ENV_NAME } = environment
  if (name === 'sandbox' && !ENV_NAME && isForPhones(command))
    throw new Error(
      "The settings of this release are missing: put them into the environment. ENV_NAME=dev makes the sandbox's app.",
    )
  // A release uses nothing from the sandbox's file.
  const file = name === 'sandbox' && ENV_NAME === 'prod' ? {} : readFile(name)
  const given = (key) => environment[key] ?? file[key]
  const missing = Object.keys(schema).filter((key) => given(key) === undefined && !defaults[key])
  if (missing.length)
    throw new Error(
      `The environment and the file that SETTINGS names lack ${missing.join(', ')}. A service that isn't used is empty.`,
    )

  const settings = {}
  for (const [key, check] of Object.entries(schema)) {
    const value = given(key) ?? defaults[key](settings)
    const verdict = check(value, settings)
    if (verdict !== true)
      throw new Error(`The setting ${key} ${verdict}${secrets.includes(key) ? '' : `, and is "${value}"`}.`)
    settings[key] = value
  }
  if (settings.ENV_NAME === 'prod') {
    checkRelease(settings, environment)
    if (isForPhones(command)) checkWords()
  }
  return settings
}

module.exports = loadSettings
