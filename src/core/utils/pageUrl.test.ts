import { buildConfig } from '@/core/config/buildConfig'
import { changeLanguage } from '@/core/i18n/texts'
import { pageUrl } from './pageUrl'

test.each([
  ['en', 'https://a.test/en https://a.test/ar', 'https://a.test/en'],
  ['ar', 'https://a.test/en https://a.test/ar', 'https://a.test/ar'],
  ['ar', 'https://a.test/both', 'https://a.test/both'],
] as const)('in %s the setting "%s" opens %s', async (language, value, url) => {
  jest.replaceProperty(buildConfig, 'TERMS_GOLD_URL', value)
  await changeLanguage(language)
  expect(pageUrl('TERMS_GOLD_URL')).toBe(url)
})
