import type { PageKey } from '@/core/config/buildConfig'
import type { Translate } from '@/core/i18n/textKeys'
import { pageUrl } from '@/core/utils/pageUrl'
import { AccountTypes, ProductTypes } from '../../shared/casaConstants'
import { labelOf } from './productSelectionHelpers'

const isFirstAccount = (type: string) => type === AccountTypes.CURRENT_ACCOUNT || type === AccountTypes.SAVINGS_ACCOUNT

export function getTncUrl(productType: string, accountType: string) {
  if (productType === ProductTypes.OZA) return pageUrl('TERMS_OZA_URL')
  if (!isFirstAccount(accountType)) return ''
  if (productType === ProductTypes.ISLAMIC) return pageUrl('ISLAMIC_BOOKLET_URL')
  return productType === ProductTypes.CONVENTIONAL ? pageUrl('INDIVIDUAL_TERMS_PERSONAL_URL') : ''
}

const faqPages: Record<string, PageKey> = {
  conventionalSavings: 'FAQ_SAVINGS_URL',
  islamicCurrent: 'FAQ_ISLAMIC_CURRENT_URL',
  islamicSavings: 'FAQ_ISLAMIC_SAVINGS_URL',
  conventionalGoldCurrent: 'FAQ_GOLD_CURRENT_URL',
  conventionalGoldSavings: 'FAQ_GOLD_SAVINGS_URL',
  islamicGoldCurrent: 'FAQ_ISLAMIC_GOLD_CURRENT_URL',
  islamicGoldSavings: 'FAQ_ISLAMIC_GOLD_SAVINGS_URL',
}

export const getFaqUrl = (gold: boolean, productType: ProductTypes, accountType: string) =>
  pageUrl(faqPages[labelOf({ gold, productType, accountType })] ?? 'FAQ_CURRENT_URL')

export function getReferalLink(gold: boolean, productType: string) {
  if (gold) return pageUrl('REFERRAL_GOLD_URL')
  return pageUrl(productType === ProductTypes.OZA ? 'REFERRAL_OZA_URL' : 'REFERRAL_URL')
}

/** The product's name, or a general word if none is chosen yet. */
export const getAccountCreatedLabel = (t: Translate, productLabel: string) =>
  t(`codes.casa.onboarding.productLabels.${productLabel}`, {
    defaultValue: t('codes.casa.onboarding.productLabels.any'),
  })
