import type { Translate } from '@/core/i18n/textKeys'
import { OzaProductCodes, VariantIds } from '@/core/analytics/onboardingTypes'
import { EmploymentTypes } from './onboardingEmploymentHelpers'
import type { MoreDetails } from './routes'

const { OzaSmart, OzaSalaried, OzaSavings, OzaSimple } = OzaProductCodes
const { GENERIC, STUDENT, HOMEMAKER } = VariantIds

const variants: Record<string, string> = {
  [OzaSimple]: 'Oza Simple',
  [OzaSalaried]: 'Oza Salary',
  [OzaSavings]: 'Oza Savings',
  [OzaSmart]: 'Oza Smart',
}
export const getProductVariant = (code = '') => variants[code] ?? ''

export function getVariantIdByType(type: string, code: string) {
  if (type === EmploymentTypes.STUDENT) return STUDENT
  const earns = type === EmploymentTypes.SALARIED || type === EmploymentTypes.SELF_EMPLOYED
  return type === EmploymentTypes.HOMEMAKER || (earns && code === OzaSavings) ? HOMEMAKER : GENERIC
}

/** The text section and the icon name of each benefit. */
const kinds = {
  card: { texts: 'codes.oza.efrOnboarding.productSelection.benefits.card', icon: 'credit-card-visa' },
  cashback: { texts: 'codes.oza.efrOnboarding.productSelection.benefits.cashback', icon: 'credit-card-give' },
  bonus: { texts: 'codes.oza.efrOnboarding.productSelection.benefits.bonus', icon: 'products-give-gift' },
  transfers: { texts: 'codes.oza.efrOnboarding.productSelection.benefits.transfers', icon: 'cash-payment-bills-3' },
  interest: { texts: 'codes.oza.efrOnboarding.productSelection.benefits.interest', icon: 'saving-bag-increase' },
  pace: { texts: 'codes.oza.efrOnboarding.productSelection.benefits.pace', icon: 'cash-shield' },
  atm: { texts: 'codes.oza.efrOnboarding.productSelection.benefits.atm', icon: 'money-atm' },
  bills: { texts: 'codes.oza.efrOnboarding.productSelection.benefits.bills', icon: 'receipt' },
  phone: { texts: 'codes.oza.efrOnboarding.productSelection.benefits.phone', icon: 'mobile-phone' },
} as const

const benefits: Record<string, Partial<Record<VariantIds, (keyof typeof kinds)[]>>> = {
  [OzaSmart]: { [GENERIC]: ['cashback', 'card', 'transfers', 'phone', 'bills'] },
  [OzaSalaried]: { [GENERIC]: ['bonus', 'pace', 'cashback', 'transfers', 'card', 'bills'] },
  [OzaSimple]: { [GENERIC]: ['pace', 'transfers', 'atm', 'card'] },
  [OzaSavings]: {
    [HOMEMAKER]: ['interest', 'card', 'bills', 'atm'],
    [STUDENT]: ['pace', 'interest', 'phone', 'card'],
  },
}

export const getBenefitsToRender = (t: Translate, code: string, type: string): MoreDetails => ({
  heading: t(`codes.oza.efrOnboarding.productSelection.products.${code}.name`, { defaultValue: code }),
  title: t(`codes.oza.efrOnboarding.productSelection.products.${code}.text`, { defaultValue: '' }),
  details: (benefits[code]?.[getVariantIdByType(type, code)] ?? benefits[code]?.[GENERIC] ?? []).map((name) => ({
    icon: kinds[name].icon,
    title: t(`${kinds[name].texts}.title`),
    description: t(`${kinds[name].texts}.text`),
  })),
})
