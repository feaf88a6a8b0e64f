const { existsSync, readFileSync } = require('node:fs')
const { join } = require('node:path')
const { secrets, defaults, ...schema } = require('./schema')

const TOKENS = '../src/core/analytics/adjustTokens.json'

const parse = (text) =>
  Object.fromEntries(
    text
      .split('\n')
      .map((line) => /^([A-Z_0-9]+)=(.*)$/.exec(line.trim()))
      .filter(Boolean)
      .map(([, key, value]) => [key, value]),
  )

/** Without its tokens the attribution service would count nobody. */
function checkAttribution({ APP_ID, ADJUST_APP_TOKEN }) {
  if (APP_ID !== 'OZA' || !ADJUST_APP_TOKEN) return
  const { oza, pim, onboarding } = JSON.parse(readFileSync(join(__dirname, TOKENS), 'utf8'))
  for (const [name, token] of [oza, pim, onboarding].flatMap(Object.entries))
    if ((token.prod ?? token) === '') throw new Error(`The event ${name} has no token for production in ${TOKENS}.`)
}

function checkRelease(settings, environment) {
  checkAttribution(settings)
  const sandbox = parse(readFileSync(join(__dirname, 'sandbox.env'), 'utf8'))
  for (const [key, value] of Object.entries(settings)) {
    const isSecret = secrets.includes(key)
    if (isSecret && environment[key] === undefined)
      throw new Error(`The setting ${key} is a secret: a release takes it from the environment only.`)
    if ((isSecret || key.endsWith('_KEY')) && value && value === sandbox[key])
      throw new Error(`The setting ${key} is the sandbox's: a release needs its own.`)
    if (/^\s*http:/i.test(value)) throw new Error(`The setting ${key} must use https in a release.`)
  }
}

/** The settings of this build, checked; the first wrong one stops the build with a sentence that names it. */
module.exports = function loadSettings(environment = process.env) {
  const name = environment.SETTINGS ?? 'sandbox'
  const path = join(__dirname, `${name}.env`)
  if (!existsSync(path)) throw new Error(`The setting SETTINGS is "${name}", and there is no settings/${name}.env.`)
  const file = parse(readFileSync(path, 'utf8'))
  const settings = {}
  for (const [key, check] of Object.entries(schema)) {
    const value = environment[key] ?? file[key] ?? defaults[key]?.(settings)
    if (value === undefined)
      throw new Error(`The setting ${key} is missing: set it in the environment or in settings/${name}.env.`)
    const verdict = check(value)
    if (verdict !== true)
      throw new Error(`The setting ${key} ${verdict}${secrets.includes(key) ? '' : `, and is "${value}"`}.`)
    settings[key] = value
  }
  if (settings.ENV_NAME === 'prod') checkRelease(settings, environment)
  return settings
}
