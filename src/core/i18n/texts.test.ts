import { buildConfig } from '@/core/config/buildConfig'
import { addTexts, changeLanguage, translate } from './texts'

addTexts({
  en: { appNames: { velmora: 'Velmora', oza: 'Oza' }, ask: 'Ask {{brand}} at {{LENDING_EMAIL}}' },
  ar: { appNames: { velmora: 'فيلمورا', oza: 'أوزا' }, ask: 'اسأل {{brand}} على {{LENDING_EMAIL}}' },
})

test.each([
  ['VELMORA_UAE', 'en', 'Ask Velmora at'],
  ['OZA', 'en', 'Ask Oza at'],
  ['OZA', 'ar', 'اسأل أوزا على'],
] as const)('a text of the app %s contains its name in %s, and a setting', async (app, language, start) => {
  jest.replaceProperty(buildConfig, 'APP_ID', app)
  await changeLanguage(language)
  expect(translate('ask' as never)).toBe(`${start} ${buildConfig.LENDING_EMAIL}`)
})

test('a count may be text; without it or the default text, no key is shown', () => {
  const months = { months_one: '{{count}} month', months_other: '{{count}} months' }
  addTexts({ en: months, ar: months }, 'LOANS')
  const text = (key: string, values: object) => translate(key as never, values as never)
  expect([text('LOANS:months', { count: '12' }), text('LOANS:months', { count: '1' })]).toEqual([
    '12 months',
    '1 month',
  ])
  expect([text('LOANS:months', { count: undefined }), text('x.undefined', { defaultValue: undefined })]).toEqual([
    '',
    '',
  ])
  expect(text('x.missing', {})).toBe('x.missing')
})

test('a key with an unknown end needs a default text', () => {
  const end: string = 'nobody.has.this'
  // @ts-expect-error Otherwise a mistyped end would be shown to the customer.
  translate(`common.${end}`)
  expect(translate(`common.${end}`, { defaultValue: 'Other' })).toBe('Other')
})
