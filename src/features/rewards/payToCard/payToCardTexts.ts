import { getCurrencyFormattedString } from '@/core/utils/amounts'
import type { ConversionDetails } from './routes'

export const cashOf = ({ convertedCardCash, currency = 'AED' }: ConversionDetails) =>
  getCurrencyFormattedString(convertedCardCash, currency)
