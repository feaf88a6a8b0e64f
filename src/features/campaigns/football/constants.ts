/*
 * Builds one set of constants per audience from a table of prizes, so that types, texts and terms
 * can't drift apart. The landing screen reads the prize list and the campaign's terms from it.
 */
import type { PageKey } from '@/core/config/buildConfig'
import type { TextKey, Translate } from '@/core/i18n/textKeys'
import { pageUrl } from '@/core/utils/pageUrl'

/** `prizes` contains the text and the terms of each prize. Shops have their own terms, cashback has the campaign's. */
function campaign<Type extends string>(terms: PageKey, prizes: Record<Type, { text: TextKey; terms: PageKey }>) {
  // The order of the table's keys decides the order and the ids of the prizes.
  const types = Object.keys(prizes) as Type[]
  return {
    // As a getter, this resolves the address on each read and not while the module loads.
    get FOOTBALL_FEVER_TNC_URL() {
      return pageUrl(terms)
    },
    FOOTBALL_FEVER_VOUCHER_TYPES: Object.fromEntries(types.map((type): string[] => [type, type])) as Record<
      Type,
      string
    >,
    // Ids count from 1 within a campaign: AMAZON is 2 in the first one below and 1 in the
    // teenagers'.
    getPrizeDetails: (translate: Translate) =>
      types.map((type, at) => ({ id: at + 1, type, text: translate(prizes[type].text) })),
    // An unknown type finds no prize and falls back to the campaign's own terms.
    getVoucherTnc: (voucherType: string) =>
      pageUrl(prizes[types.find((type) => type === voucherType)!]?.terms ?? terms),
  }
}

export const footballFeverConstants = campaign('FOOTBALL_TERMS_URL', {
  CASHBACK: { text: 'codes.oza.footballFever.landing.prizes.prize1', terms: 'FOOTBALL_TERMS_URL' },
  AMAZON: { text: 'codes.oza.footballFever.landing.prizes.prize2', terms: 'FOOTBALL_TERMS_AMAZON_URL' },
  BURGER_KING: { text: 'codes.oza.footballFever.landing.prizes.prize3', terms: 'FOOTBALL_TERMS_BURGER_KING_URL' },
  DUNKIN: { text: 'codes.oza.footballFever.landing.prizes.prize4', terms: 'FOOTBALL_TERMS_DUNKIN_URL' },
})
export const pimFootballFeverConstants = campaign('PIM_FOOTBALL_TERMS_URL', {
  AMAZON: { text: 'footballFever.landing.prizes.prize1', terms: 'PIM_FOOTBALL_TERMS_AMAZON_URL' },
  BURGER_KING: { text: 'footballFever.landing.prizes.prize2', terms: 'PIM_FOOTBALL_TERMS_BURGER_KING_URL' },
})
