import type { Translate } from '@/core/i18n/textKeys'
import { OzaProductCodes, VariantIds } from '@/core/analytics/onboardingTypes'
import { EmploymentTypes } from './onboardingEmploymentHelpers'
import type { MoreDetails } from './routes'
import './texts'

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

/** Each benefit by the name of its texts, with the name of its icon. */
const icons = {
  card: 'credit-card-visa',
  cashback: 'credit-card-give',
  bonus: 'products-give-gift',
  transfers: 'cash-payment-bills-3',
  interest: 'saving-bag-increase',
  pace: 'cash-shield',
  atm: 'money-atm',
  bills: 'receipt',
  phone: 'mobile-phone',
}

const benefits: Record<string, Partial<Record<VariantIds, (keyof typeof icons)[]>>> = {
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
  details: (benefits[code]?.[getVariantIdByType(type, code)] ?? []).map((name) => ({
    icon: icons[name],
    title: t(`codes.oza.efrOnboarding.productSelection.benefits.${name}.title`),
    description: t(`codes.oza.efrOnboarding.productSelection.benefits.${name}.text`),
  })),
})
