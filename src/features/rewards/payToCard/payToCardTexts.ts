import { textsIn } from '@/core/i18n/texts'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import '../texts'
import type { ConversionDetails } from './routes'

export const text = textsIn('productRewards.payToCard')

export const cashOf = ({ convertedCardCash, currency = 'AED' }: ConversionDetails) =>
  getCurrencyFormattedString(convertedCardCash, currency)
