import { buildConfig } from '@/core/config/buildConfig'
import type { Translate } from '@/core/i18n/textKeys'
import { formatNumber } from '@/core/utils/amounts'

export const LIMITS = { min: 10, max: 5000 }
/** The price of one relief packet. Without a price, packets aren't offered. */
export const PACKET_PRICE = Number(buildConfig.RELIEF_PACKET_PRICE)

export const DonateMoneySelectorTypes = {
  AED25: 0,
  AED50: 1,
  AED100: 2,
  OTHERS: 3,
} as const

/** The option for an amount that the customer enters. */
export const OTHERS_VALUE = '-1'

export const getDonateMoneyAmountSelectors = (t: Translate) => [
  { key: DonateMoneySelectorTypes.AED25, text: `${t('currency.AED')}\u00a025`, value: '25' },
  { key: DonateMoneySelectorTypes.AED50, text: `${t('currency.AED')}\u00a050`, value: '50' },
  { key: DonateMoneySelectorTypes.AED100, text: `${t('currency.AED')}\u00a0100`, value: '100' },
  {
    key: DonateMoneySelectorTypes.OTHERS,
    text: t('codes.oza.ramadanDonation.selectAmount.other'),
    value: OTHERS_VALUE,
  },
]

export const getDonationPacketItems = () =>
  [1, 2, 3, 4, 5].map((id) => ({ id, text: `codes.oza.ramadanDonation.landing.modal.items.${id}` as const }))

/** The error for an amount, or '' if it is valid. */
export function limitError(t: Translate, amount: string) {
  if (Number(amount) > LIMITS.max)
    return t('codes.oza.ramadanDonation.selectAmount.maxErrorText', { amount: formatNumber(LIMITS.max) })
  if (Number(amount) >= LIMITS.min) return ''
  return t('codes.oza.ramadanDonation.selectAmount.minErrorText', { amount: formatNumber(LIMITS.min) })
}

/** Always in English. */
export const shareTextOf = (debitAmount: string) =>
  `I have contributed AED ${debitAmount} towards the Flood Relief Fund account 2022.\n\n` +
  'Let’s join hands and make a difference today. Log in to your Velmora app and donate in two simple steps only.'
