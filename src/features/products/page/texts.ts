import { addTexts } from '@/core/i18n/texts'

/** The texts of a product's own pages. */
addTexts({ en: require('./en.json'), ar: require('./ar.json') })
