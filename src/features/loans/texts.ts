import { addTexts } from '@/core/i18n/texts'

const [en, ar] = [require('./en.json'), require('./ar.json')]

// The conventional set is whole; each of the others holds only what it words otherwise.
for (const set of Object.keys(en)) addTexts({ en: en[set], ar: ar[set] }, set)
