import { addTexts } from '@/core/i18n/texts'
import { islamicSegments } from '@/core/utils/segments'

addTexts({ en: require('./en.json'), ar: require('./ar.json') })

const islamic = { en: require('./islamic/en.json'), ar: require('./islamic/ar.json') }
for (const segment of islamicSegments) addTexts(islamic, segment)
