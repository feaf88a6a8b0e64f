import type { TFunction } from 'i18next'
import { buildConfig } from '@/core/config/buildConfig'
import { AccountTypes, ProductTypes } from '../../casaConstants'
import { labelOf } from './productSelectionHelpers'

const page = (path: string) => `${buildConfig.PUBLIC_SITE_URL}${path}`
const isFirstAccount = (type: string) => type === AccountTypes.CURRENT_ACCOUNT || type === AccountTypes.SAVINGS_ACCOUNT

export function getTncUrl(productType: string, accountType: string) {
  if (productType === ProductTypes.OZA) return page('terms/oza.pdf')
  if (!isFirstAccount(accountType)) return ''
  if (productType === ProductTypes.ISLAMIC) return page('terms/islamic-booklet.pdf')
  return productType === ProductTypes.CONVENTIONAL ? page('terms/individuals') : ''
}

const faqPages: Record<string, string> = {
  conventionalSavings: 'basic-savings-account',
  islamicCurrent: 'islamic-current-account',
  islamicSavings: 'islamic-mudarabah-savings-account',
  conventionalGoldCurrent: 'gold-joyra-account',
  conventionalGoldSavings: 'gold-basic-savings-account',
  islamicGoldCurrent: 'islamic-gold-current-account',
  islamicGoldSavings: 'islamic-gold-mudarabah-savings-account',
}

export const getFaqUrl = (gold: boolean, productType: ProductTypes, accountType: string) =>
  page(`faq/${faqPages[labelOf({ gold, productType, accountType })] ?? 'joyra-account'}`)

export function getReferalLink(gold: boolean, productType: string) {
  if (gold) return page('refer/gold')
  return page(productType === ProductTypes.OZA ? 'refer/oza' : 'refer')
}

/** The product's name; before one is chosen, a general word. */
export const getAccountCreatedLabel = (t: TFunction, productLabel: string) =>
  t(`codes.casa.onboarding.productLabels.${productLabel || 'any'}`)
