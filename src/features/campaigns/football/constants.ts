import type { PageKey } from '@/core/config/buildConfig'
import type { Translate } from '@/core/i18n/textKeys'
import { pageUrl } from '@/core/utils/pageUrl'

/** `vouchers` names the terms of each prize: a shop has its own, and cashback falls under the campaign's. */
function campaign<Type extends string>(texts: string, terms: PageKey, vouchers: Record<Type, PageKey>) {
  const types = Object.keys(vouchers) as Type[]
  return {
    get FOOTBALL_FEVER_TNC_URL() {
      return pageUrl(terms)
    },
    FOOTBALL_FEVER_VOUCHER_TYPES: Object.fromEntries(types.map((type): string[] => [type, type])) as Record<
      Type,
      string
    >,
    getPrizeDetails: (translate: Translate) =>
      types.map((type, at) => ({ id: at + 1, type, text: translate(`${texts}.landing.prizes.prize${at + 1}`) })),
    getVoucherTnc: (voucherType: string) => pageUrl(vouchers[types.find((type) => type === voucherType)!] ?? terms),
  }
}

export const footballFeverConstants = campaign('codes.oza.footballFever', 'FOOTBALL_TERMS_URL', {
  CASHBACK: 'FOOTBALL_TERMS_URL',
  AMAZON: 'FOOTBALL_TERMS_AMAZON_URL',
  BURGER_KING: 'FOOTBALL_TERMS_BURGER_KING_URL',
  DUNKIN: 'FOOTBALL_TERMS_DUNKIN_URL',
})
export const pimFootballFeverConstants = campaign('footballFever', 'PIM_FOOTBALL_TERMS_URL', {
  AMAZON: 'PIM_FOOTBALL_TERMS_AMAZON_URL',
  BURGER_KING: 'PIM_FOOTBALL_TERMS_BURGER_KING_URL',
})
