import { PluralRules } from './pluralRules'

test.each(['en', 'ar'])('whole numbers have the same plural form in "%s" as on the platform', (language) => {
  const counts = Array.from({ length: 230 }, (_, count) => count)
  const platform = new Intl.PluralRules(language)
  const own = new PluralRules(language)
  expect(counts.map((count) => own.select(count))).toEqual(counts.map((count) => platform.select(count)))
})
