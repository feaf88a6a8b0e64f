import { addTexts } from '@/core/i18n/texts'

addTexts({ en: require('./en.json'), ar: require('./ar.json') })
