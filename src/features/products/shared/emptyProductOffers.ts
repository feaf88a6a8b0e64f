import type { Translate } from '@/core/i18n/textKeys'
import {
  ROUTE_CASA_PRODUCTS_GOLD_CREST_INVEST_ACCOUNT,
  ROUTE_INSURANCE_ONBOARDING_CI_LANDING_SCREEN,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_LANDING_SCREEN,
  ROUTE_INSURANCE_ONBOARDING_TI_LANDING_SCREEN,
  ROUTE_SAXO_ONBOARDING,
} from '@/core/navigation/routeNames'
import type { FreeRoute, Target } from '@/core/navigation/screenProps'
import { linkTo } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'

/** An offer for customers without a product of that family. */
export function productCommonUtility(
  key: string,
  productName: string,
  t: Translate,
  target: Target,
  requiredKeys: string[],
) {
  const text = (name: 'title' | 'cardTitle' | 'cardSubTitle') =>
    t(`products.${key}.emptyList.products.${productName}.${name}`)
  return {
    key,
    title: text('title'),
    cardTitle: text('cardTitle'),
    cardSubTitle: text('cardSubTitle'),
    ...target,
    productName,
    requiredKeys,
  }
}

export function getEmptyProducts(t: Translate) {
  const { INVESTMENTS_SAXO_APPLY, INVESTMENTS_GOLDCREST_APPLY } = ActionKeys
  const { INSURANCE_ONBOARDING_TI, INSURANCE_ONBOARDING_CI, INSURANCE_ONBOARDING_MOTOR } = ActionKeys
  const investment = (product: string, target: Target, key: string) =>
    productCommonUtility('investmentDetails', product, t, target, [key])
  const insurance = (product: string, route: FreeRoute, key: string) =>
    productCommonUtility('insuranceOnboarding', product, t, { route }, [key])
  return {
    investmentDetails: {
      headerTitle: t('products.investmentDetails.emptyList.headerTitle'),
      products: [
        investment('USD', { route: ROUTE_SAXO_ONBOARDING }, INVESTMENTS_SAXO_APPLY),
        investment(
          'XAU',
          linkTo(ROUTE_CASA_PRODUCTS_GOLD_CREST_INVEST_ACCOUNT, { callKfs: true }),
          INVESTMENTS_GOLDCREST_APPLY,
        ),
      ],
    },
    insuranceOnboarding: {
      headerTitle: t('products.insuranceOnboarding.emptyList.headerTitle2'),
      products: [
        insurance('TERM_LIFE', ROUTE_INSURANCE_ONBOARDING_TI_LANDING_SCREEN, INSURANCE_ONBOARDING_TI),
        insurance('CRITICAL_LIFE', ROUTE_INSURANCE_ONBOARDING_CI_LANDING_SCREEN, INSURANCE_ONBOARDING_CI),
        insurance('MOTOR_INSURANCE', ROUTE_INSURANCE_ONBOARDING_MOTOR_LANDING_SCREEN, INSURANCE_ONBOARDING_MOTOR),
      ],
    },
  }
}
