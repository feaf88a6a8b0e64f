import { getCurrencyFormattedString } from '@/core/utils/amounts'
import '../texts'
import type { ConversionDetails } from './routes'

export const cashOf = ({ convertedCardCash, currency = 'AED' }: ConversionDetails) =>
  getCurrencyFormattedString(convertedCardCash, currency)
