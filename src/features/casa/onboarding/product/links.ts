import type { Translate } from '@/core/i18n/textKeys'
import { AccountTypes, ProductTypes } from '../../shared/casaConstants'
import { sitePage } from '../../shared/termsLinks'
import { labelOf } from './productSelectionHelpers'

const isFirstAccount = (type: string) => type === AccountTypes.CURRENT_ACCOUNT || type === AccountTypes.SAVINGS_ACCOUNT

export function getTncUrl(productType: string, accountType: string) {
  if (productType === ProductTypes.OZA) return sitePage('terms/oza.pdf')
  if (!isFirstAccount(accountType)) return ''
  if (productType === ProductTypes.ISLAMIC) return sitePage('terms/islamic-booklet.pdf')
  return productType === ProductTypes.CONVENTIONAL ? sitePage('terms/individuals') : ''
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
  sitePage(`faq/${faqPages[labelOf({ gold, productType, accountType })] ?? 'joyra-account'}`)

export function getReferalLink(gold: boolean, productType: string) {
  if (gold) return sitePage('refer/gold')
  return sitePage(productType === ProductTypes.OZA ? 'refer/oza' : 'refer')
}

/** The product's name; before one is chosen, a general word. */
export const getAccountCreatedLabel = (t: Translate, productLabel: string) =>
  t(`codes.casa.onboarding.productLabels.${productLabel || 'any'}`)
