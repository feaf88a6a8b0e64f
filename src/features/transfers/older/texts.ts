import { addTexts } from '@/core/i18n/texts'
import ar from './ar.json'
import en from './en.json'

addTexts({ en, ar })
