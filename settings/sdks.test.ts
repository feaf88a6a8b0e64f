import { madeUpRelease, sandbox } from './madeUpRelease'
import { sdksOf } from './sdks'

const identifiers = { ADJUST_APP_TOKEN: 'a', APPSFLYER_API_ID: 'b', MOENGAGE_API_ID: 'c' }
const huawei = { HUAWEI_LIBRARIES_URL: 'https://libraries.example' }

test.each([
  ['a release without identifiers', 'android', madeUpRelease, []],
  ['a release with them', 'ios', { ...madeUpRelease, ...identifiers, ...huawei }, ['adjust', 'appsflyer', 'moengage']],
  [
    'Android with the libraries of Huawei',
    'android',
    { ...madeUpRelease, ADJUST_APP_TOKEN: 'a', ...huawei },
    ['adjust', 'adjustOaid'],
  ],
  ['the browser', 'web', { ...madeUpRelease, ...identifiers }, []],
  ['a sandbox build', 'android', { ...sandbox, ...identifiers }, []],
])('%s (%s) has the SDKs whose identifiers are set', (_, platform, settings, expected) => {
  // Firebase depends on files in the project's folder.
  expect(sdksOf(settings, platform).filter((service) => service !== 'firebase')).toEqual(expected)
})
