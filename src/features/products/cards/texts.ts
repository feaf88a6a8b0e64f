import { addTexts } from '@/core/i18n/texts'

/** The texts of a credit card's pages. */
addTexts({ en: require('./en.json'), ar: require('./ar.json') })
