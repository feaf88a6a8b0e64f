import { ProductType } from '@/core/components/products/productTypes'
import {
  NAVIGATOR_CARD_ONBOARDING_STACK,
  NAVIGATOR_COOLING_OFFPERIOD,
  NAVIGATOR_INSURANCE_ONBOARDING,
  NAVIGATOR_PIMCHILD_ETB_ONBOARDING_STACK,
  NAVIGATOR_WEALTH_ADDNEWACCOUNT,
  NAVIGATOR_WEALTH_LOMBARD,
  NAVIGATOR_WEALTH_ONBOARDING,
  ROUTE_CARD_INFO_VIEW,
  ROUTE_CASA_CREATE_NEW_ACCOUNT,
  ROUTE_CASA_DEPOSITS_TERM_OPEN_DEPOSIT,
  ROUTE_CASA_VALIDATE_USER_VTC_STATUS,
  ROUTE_INSURANCE_PORTFOLIO,
  ROUTE_INVESTMENT_EMPTY_LISTVIEW,
  ROUTE_PIMPARENT_CHILD_ACCOUNT_VIEW,
  ROUTE_PRODUCT_INFO_VIEW,
  ROUTE_PRODUCT_LIST_VIEW,
  ROUTE_REWARDS_LANDING_PAGE,
} from '@/core/navigation/routeNames'
import type { Target } from '@/core/navigation/screenProps'
import { linkTo } from '@/core/navigation/screens'
import type { ProductInfo } from './types'

/** The journey for applying for a product of the family. */
export function applyTarget({ type, key, themeColor }: ProductInfo): Target | undefined {
  const targets: Partial<Record<typeof type, Target>> = {
    [ProductType.Account]: { route: ROUTE_CASA_CREATE_NEW_ACCOUNT },
    [ProductType.VelmoraTavrinor]: { route: ROUTE_CASA_VALIDATE_USER_VTC_STATUS },
    [ProductType.Deposit]: { route: ROUTE_CASA_DEPOSITS_TERM_OPEN_DEPOSIT },
    [ProductType.CreditCard]: { route: NAVIGATOR_CARD_ONBOARDING_STACK },
    [ProductType.InsuranceOnboarding]: linkTo(NAVIGATOR_INSURANCE_ONBOARDING, {}),
    [ProductType.WealthOnboarding]: { route: NAVIGATOR_WEALTH_ONBOARDING },
    [ProductType.WealthAddNewAccount]: { route: NAVIGATOR_WEALTH_ADDNEWACCOUNT },
    [ProductType.WealthLombard]: { route: NAVIGATOR_WEALTH_LOMBARD },
    [ProductType.CoolingOffPeriod]: { route: NAVIGATOR_COOLING_OFFPERIOD },
    [ProductType.OzaPimAccounts]: { route: NAVIGATOR_PIMCHILD_ETB_ONBOARDING_STACK },
    [ProductType.Investment]: linkTo(ROUTE_INVESTMENT_EMPTY_LISTVIEW, { emptyProductDetails: { key, themeColor } }),
  }
  return targets[type]
}

/** The list of all products in the family. */
export const listTarget = ({ type, key, themeColor }: ProductInfo): Target =>
  linkTo(ROUTE_PRODUCT_LIST_VIEW, { productSelectedInfo: { color: themeColor, type, productKey: key } })

/** The page that a family's summary opens. Undefined for families whose summary expands in place. */
export function summaryTarget(productInfo: ProductInfo): Target | undefined {
  const targets: Partial<Record<ProductInfo['type'], Target>> = {
    [ProductType.Insurance]: {
      route: ROUTE_INSURANCE_PORTFOLIO,
    },
    [ProductType.Investment]: listTarget(productInfo),
    [ProductType.OrvanPoints]: linkTo(ROUTE_REWARDS_LANDING_PAGE, { productInfo }),
    [ProductType.VelmoraTavrinor]: { route: ROUTE_CASA_VALIDATE_USER_VTC_STATUS },
  }
  return targets[productInfo.type]
}

/** The page of one product. */
export function productTarget(type: ProductInfo['type'], product: object, productSubType?: string): Target {
  const params = { productDetails: product, productType: type, productSubType }
  if (type === ProductType.OzaPimAccounts)
    return linkTo(ROUTE_PIMPARENT_CHILD_ACCOUNT_VIEW, { productDetails: product })
  return linkTo(type === ProductType.CreditCard ? ROUTE_CARD_INFO_VIEW : ROUTE_PRODUCT_INFO_VIEW, params)
}
