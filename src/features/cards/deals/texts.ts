import { addTexts } from '@/core/i18n/texts'
import '@/features/beneficiaries/texts'

addTexts({ en: require('./en.json'), ar: require('./ar.json') })
