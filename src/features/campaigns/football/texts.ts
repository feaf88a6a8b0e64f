import { addTexts } from '@/core/i18n/texts'

const texts = { en: require('./en.json'), ar: require('./ar.json') }
addTexts(texts)
addTexts(texts, 'FOOTBALL_GAME_OZA_PIM')
