import { addTexts } from '@/core/i18n/texts'
import { THEMES } from '@/themes/segments'

addTexts({ en: require('./en.json'), ar: require('./ar.json') })

/** Islamic banking finances without lending money. */
const islamic = { en: require('./islamic/en.json'), ar: require('./islamic/ar.json') }
for (const segment of [THEMES.ISLAMIC, THEMES.ISLAMICGOLD, THEMES.ISLAMICPRIVATE]) addTexts(islamic, segment)
