import { type ProductKind, ProductType } from '@/core/components/products/productTypes'
import type { TextKey, Translate } from '@/core/i18n/textKeys'
import { type Amount, getCurrencyFormattedString } from '@/core/utils/amounts'
import { bankNow, type DateInput, getDateDiffInDays, progressCalc, readDate } from '@/core/utils/dates'
import '../cards/texts'
import type { ProductDetails } from '../shared/types'

/** A product's headline amounts. Some types have none. */
type SummaryInfo = { heading?: string; value?: string; subHeading?: string; subValue?: string }

/** The only policy with a different cover text for each segment. */
const LIFE_INSURANCE = 'Life Insurance'

export function getSummaryInfo(
  product: ProductDetails,
  productType: ProductKind,
  t: Translate,
  currentBalance?: Amount,
  segmentText = t,
): SummaryInfo {
  const { currency } = product
  switch (productType) {
    case ProductType.Account:
      return {
        heading: t('global.totalAvailableBalance'),
        value: getCurrencyFormattedString(product.availableBalance, currency),
        subHeading: t('global.currentBalance'),
        subValue: getCurrencyFormattedString(currentBalance, currency),
      }
    case ProductType.CreditCard:
      return {
        heading: t('products.cards.totalAvailableLimit'),
        value: getCurrencyFormattedString(product.totalAvailableLimit, currency),
        subHeading: t('products.cards.totalCreditLimit'),
        subValue: getCurrencyFormattedString(product.totalCreditLimit, currency),
      }
    case ProductType.Loan:
      return {
        heading: segmentText('products.loanDetails.principalOutStanding'),
        value: getCurrencyFormattedString(product.principalOutstanding, product.loanCurrency),
        subHeading: segmentText('products.loanDetails.principalAmount'),
        subValue: getCurrencyFormattedString(product.totalLoanAmount, product.loanCurrency),
      }
    case ProductType.Deposit:
      return {
        heading: t('products.depositDetails.availableBalance'),
        value: getCurrencyFormattedString(product.balance, product.depositCurrency),
      }
    case ProductType.Insurance: {
      if (!product.insuranceCover) return {}
      const text = product.product === LIFE_INSURANCE ? segmentText : t
      return {
        heading: text('global.insuranceCover'),
        value: getCurrencyFormattedString(product.insuranceCover, product.premiumCurrency),
      }
    }
    default:
      return {}
  }
}

export const ProductMaturity = { NONE: 0, NOT_MATURE: 1, MATURE: 2 } as const
type Maturity = (typeof ProductMaturity)[keyof typeof ProductMaturity]

/** The term of a deposit or a policy, and the label for its remaining days. */
const termOf = (type: ProductKind, product: ProductDetails): { start: DateInput; end: DateInput; left: TextKey } =>
  type === ProductType.Insurance
    ? {
        start: product.policyEffectiveDate,
        end: product.policyExpiryDate,
        left: 'products.insuranceDetails.daysToPolicyExpiry',
      }
    : { start: product.depositDate, end: product.maturityDate, left: 'products.depositDetails.daysToMaturity' }

const hasPassed = (date: DateInput) => readDate(date).isBefore(bankNow())

export function isProductMatured(type: ProductKind, product: ProductDetails): Maturity | undefined {
  if (type === ProductType.Insurance)
    return (product.daysToPolicyExpiry ?? 0) > 0 ? ProductMaturity.NOT_MATURE : ProductMaturity.NONE
  if (type !== ProductType.Deposit) return undefined
  const { start, end } = termOf(type, product)
  if (!start || !end) return ProductMaturity.NONE
  return hasPassed(end) ? ProductMaturity.MATURE : ProductMaturity.NOT_MATURE
}

/** The text for a term that has ended. */
export function getMaturityInfo(type: ProductKind, t: Translate) {
  const kinds: Partial<Record<ProductKind, 'yourDepositHasMatured' | 'yourInsuranceHasMatured'>> = {
    [ProductType.Deposit]: 'yourDepositHasMatured',
    [ProductType.Insurance]: 'yourInsuranceHasMatured',
  }
  const key = kinds[type]
  if (!key) return { text: '', subText: '' }
  return { text: t(`products.depositDetails.${key}`), subText: t(`products.depositDetails.${key}Details`) }
}

/** The remaining days of a term and its elapsed share. Null if it has ended or its dates are invalid. */
export function getProgressBarInfo(type: ProductKind, product: ProductDetails, t: Translate) {
  const { start, end, left } = termOf(type, product)
  if (!start || !end || readDate(end).isBefore(readDate(start)) || hasPassed(end)) return null
  const total = getDateDiffInDays(end, start)
  const remaining = getDateDiffInDays(end, bankNow())
  return { message: t(left, { count: remaining }), progress: progressCalc(total - remaining, total) }
}
