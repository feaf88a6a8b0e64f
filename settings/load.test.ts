import loadSettings from './load'
import { madeUpRelease as release, sandbox } from './madeUpRelease'

test('a release is built with https addresses and its own values', () => {
  expect(loadSettings(release)).toEqual(release)
})

test.each([
  ['API_URL', 'http://bank.test', 'must use https'],
  ['APPD_COLLECTOR_URL', 'HTTP://bank.test', 'must use https'],
  ['API_URL', 'https://bank.example', 'is a stand-in'],
  ['DEVICE_PHRASE', sandbox.DEVICE_PHRASE, 'is a stand-in'],
  ['DEFAULT_CASA_AUTH_TOKEN', sandbox.DEFAULT_CASA_AUTH_TOKEN, 'is a stand-in'],
  ['RECAPTCHA_KEY', sandbox.RECAPTCHA_KEY, 'is a stand-in'],
  ['MOB_CHANNEL_NAME', sandbox.MOB_CHANNEL_NAME, 'is a stand-in'],
  ['VEVO_TENANT_ID', sandbox.VEVO_TENANT_ID, 'is a stand-in'],
  ['COURIER_PHONE_JMBR', sandbox.COURIER_PHONE_JMBR, 'is a stand-in'],
])('a release refuses %s as %s', (key, value, reason) => {
  expect(() => loadSettings({ ...release, [key]: value })).toThrow(`${key} ${reason}`)
})

test("a release takes nothing from the sandbox's file", () => {
  const { COUNTRY_CODE: _, VELMORA_PROVIDER_NO: __, ...others } = release
  expect(() => loadSettings(others)).toThrow('lack COUNTRY_CODE, VELMORA_PROVIDER_NO.')
})

test("an app for the stores isn't built with the sandbox's settings if its own are missing", () => {
  const archive = ['export:embed', '--platform', 'ios', '--dev', 'false']
  expect(() => loadSettings({}, archive)).toThrow('settings of this release are missing')
  expect(loadSettings({ ENV_NAME: 'dev' }, archive)).toEqual(sandbox)
  expect(loadSettings({}, ['export:embed', '--dev', 'true'])).toEqual(sandbox)
})

test("an app for the stores isn't built until the bank has approved its texts", () => {
  const bundle = ['export:embed', '--platform', 'android', '--dev', 'false']
  const fs = jest.requireActual<typeof import('node:fs')>('node:fs')
  let page = '\n## The editors of the content\n\n## The lawyers\n'
  const readFileSync = (path: string, how: 'utf8') => (path.endsWith('bank.md') ? page : fs.readFileSync(path, how))
  jest.resetModules()
  jest.doMock('node:fs', () => ({ ...fs, readFileSync }))
  const load: typeof loadSettings = require('./load')
  expect(load(release, bundle)).toEqual(release)
  page += '- The terms'
  expect(() => load(release, bundle)).toThrow(/hasn't stood by these words yet.*\n- The terms/)
})

test('each brand’s app has its own scheme and channel, whatever the settings', () => {
  const { DEEPLINK_PREFIX, MOB_CHANNEL_NAME } = loadSettings({ APP_ID: 'OZA' })
  expect([DEEPLINK_PREFIX, MOB_CHANNEL_NAME]).toEqual(['velmoraoza://app/link/', 'ROZIRIZER'])
  expect(loadSettings({})).toMatchObject({ DEEPLINK_PREFIX: 'velmora://app/link/', MOB_CHANNEL_NAME: 'SANDBOX_APP' })
  for (const key of ['DEEPLINK_PREFIX', 'MOB_CHANNEL_NAME'])
    expect(() => loadSettings({ APP_ID: 'OZA', [key]: release[key] })).toThrow(`${key} must be`)
})

test('a release of the digital brand with install attribution needs its event tokens', () => {
  const { DEEPLINK_PREFIX: _, MOB_CHANNEL_NAME: __, ...others } = release
  const oza = { ...others, APP_ID: 'OZA' }
  expect(() => loadSettings({ ...oza, ADJUST_APP_TOKEN: 'made-up' })).toThrow('no token')
  expect(loadSettings(oza)).toMatchObject({ APP_ID: 'OZA' })
})
