import { addTexts } from '@/core/i18n/texts'

const [en, ar] = [require('./en.json'), require('./ar.json')]

// The conventional texts are complete. The other sets only contain the texts that differ.
for (const set of Object.keys(en)) addTexts({ en: en[set], ar: ar[set] }, set)
