import { ozaPage } from '../shared/sites'
import type { Translate } from '@/core/i18n/textKeys'

function campaign<Type extends string>(page: string, texts: string, types: Type[]) {
  const FOOTBALL_FEVER_TNC_URL = ozaPage(page)
  return {
    FOOTBALL_FEVER_TNC_URL,
    FOOTBALL_FEVER_VOUCHER_TYPES: Object.fromEntries(types.map((type): string[] => [type, type])) as Record<
      Type,
      string
    >,
    getPrizeDetails: (translate: Translate) =>
      types.map((type, at) => ({ id: at + 1, type, text: translate(`${texts}.landing.prizes.prize${at + 1}`) })),
    /** Each shop has terms of its own; cashback falls under the campaign's. */
    getVoucherTnc: (voucherType: string) =>
      voucherType !== 'CASHBACK' && types.some((type) => type === voucherType)
        ? `${FOOTBALL_FEVER_TNC_URL}/${voucherType.toLowerCase()}`
        : FOOTBALL_FEVER_TNC_URL,
  }
}

export const footballFeverConstants = campaign('football-terms', 'codes.oza.footballFever', [
  'CASHBACK',
  'AMAZON',
  'BURGER_KING',
  'DUNKIN',
])
export const pimFootballFeverConstants = campaign('pim/football-terms', 'footballFever', ['AMAZON', 'BURGER_KING'])
