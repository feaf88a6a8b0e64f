import { addTexts } from './texts'

/**
 * The texts that are loaded with the app: those of `core`. A journey's texts are loaded with its stack. One line per
 * file avoids merge conflicts.
 */
addTexts({ en: require('./en.json'), ar: require('./ar.json') })
addTexts({ en: require('../app/en.json'), ar: require('../app/ar.json') })
addTexts({ en: require('../platform/en.json'), ar: require('../platform/ar.json') })
addTexts({ en: require('../components/en.json'), ar: require('../components/ar.json') })
addTexts({ en: require('../navigation/en.json'), ar: require('../navigation/ar.json') })
addTexts({ en: require('../components/messages/en.json'), ar: require('../components/messages/ar.json') })
addTexts({ en: require('../gates/en.json'), ar: require('../gates/ar.json') })
addTexts({ en: require('../components/forms/en.json'), ar: require('../components/forms/ar.json') })
addTexts({ en: require('../feedback/en.json'), ar: require('../feedback/ar.json') })
