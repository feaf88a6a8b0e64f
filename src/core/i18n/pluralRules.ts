const categories = {
  en: ['one', 'other'],
  ar: ['zero', 'one', 'two', 'few', 'many', 'other'],
} as const

/** The plural forms of whole numbers in the app's languages. */
export class PluralRules {
  private readonly language: 'en' | 'ar'

  constructor(language: string) {
    this.language = language.startsWith('ar') ? 'ar' : 'en'
  }

  select(count: number) {
    if (this.language === 'en') return count === 1 ? 'one' : 'other'
    if (count <= 2) return categories.ar[count]
    const ending = count % 100
    return ending >= 11 ? 'many' : ending >= 3 ? 'few' : 'other'
  }

  resolvedOptions() {
    return { pluralCategories: [...categories[this.language]] }
  }
}

// The JavaScript engine of phones has no `Intl.PluralRules`.
if (!Intl.PluralRules) Object.assign(Intl, { PluralRules })
