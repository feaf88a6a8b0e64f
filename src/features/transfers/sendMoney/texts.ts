import { addTexts } from '@/core/i18n/texts'
import ar from './ar.json'
import en from './en.json'
import '../texts'
import '@/features/beneficiaries/texts'

addTexts({ en, ar })
