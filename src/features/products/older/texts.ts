import { addTexts } from '@/core/i18n/texts'
import '../texts'
import '../summary/texts'

addTexts({ en: require('./en.json'), ar: require('./ar.json') })
