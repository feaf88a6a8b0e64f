import { addTexts } from '@/core/i18n/texts'
import '../shared/texts'

addTexts({ en: require('./en.json'), ar: require('./ar.json') })
