import { formatNumber } from '@/core/utils/amounts'
import type { Partner } from '../shared/types'
import { merchantReads } from '../state'
import type { Programme } from './components/memberSteps'
import type { MerchantConversion } from './conversions'

/** The rate and the minimum from the content system. */
export const knownTermsOf = ({ exchangeRate, minimumRequired }: Partner) => ({
  exchangeRate: Number(exchangeRate) || undefined,
  minimumValue: Number(minimumRequired) || undefined,
})

export const programmeOf = (
  merchant: Partner,
  content: { linkInputPlaceholder: string; linkInputPrefix: string },
): Programme => ({
  title: merchant.chooseJourneyPageTitle,
  name: merchant.title,
  conversionType: merchant.conversionType,
  reads: merchantReads,
  field: { label: content.linkInputPlaceholder, prefix: content.linkInputPrefix, maxLength: 50, autoCorrect: false },
  belowMinimum: merchant.minimumNotAvailableError,
  terms: knownTermsOf(merchant),
})

export const creditOf = ({ convertedMerchantPoints, merchantData }: MerchantConversion) => ({
  title: formatNumber(convertedMerchantPoints),
  desc: merchantData.conversionMerchantCurrency,
})
