import loadSettings from './load'
import { madeUpRelease as release, sandbox } from './madeUpRelease'

test('a release is built with https addresses and secrets of its own', () => {
  expect(loadSettings(release)).toEqual(release)
})

test.each([
  ['API_URL', 'http://bank.example', 'must use https'],
  ['APPD_COLLECTOR_URL', 'HTTP://bank.example', 'must use https'],
  ['DEVICE_PHRASE', sandbox.DEVICE_PHRASE, "is the sandbox's"],
  ['RECAPTCHA_KEY', sandbox.RECAPTCHA_KEY, "is the sandbox's"],
  ['DEFAULT_PASS_PHRASE', undefined, 'is a secret'],
])('a release refuses %s as %s', (key, value, reason) => {
  expect(() => loadSettings({ ...release, [key]: value })).toThrow(`${key} ${reason}`)
})

test("a phone with both brands' apps tells their links apart", () => {
  const schemes = ['VELMORA_UAE', 'OZA'].map((APP_ID) => loadSettings({ APP_ID }).DEEPLINK_PREFIX)
  expect(schemes).toEqual(['velmora://app/link/', 'oza://app/link/'])
})

test('a release of the digital brand that follows its installs needs the tokens of its events', () => {
  expect(() => loadSettings({ ...release, APP_ID: 'OZA', ADJUST_APP_TOKEN: 'made-up' })).toThrow('no token')
  expect(loadSettings({ ...release, APP_ID: 'OZA' })).toMatchObject({ APP_ID: 'OZA' })
})
