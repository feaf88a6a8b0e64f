import {
  NAVIGATOR_WEALTH_ADDNEWACCOUNT,
  NAVIGATOR_WEALTH_CPRARENEW,
  NAVIGATOR_WEALTH_ONBOARDING,
  ROUTE_WEALTH_ADDCURRENCY_CONFIRMATION,
  ROUTE_WEALTH_CONFIRMATION,
  ROUTE_WEALTH_CPRA_RENEWAL,
  ROUTE_WEALTH_IMA,
  ROUTE_WEALTH_JOURNEY_ADD_NEW_CURRENCY_SELECTION,
  ROUTE_WEALTH_JOURNEY_CURRENCY_SELECTION,
  ROUTE_WEALTH_ONBOARDING_CPRA,
  ROUTE_WEALTH_ONBOARDING_INITIAL,
  ROUTE_WEALTH_RENEWAL,
  ROUTE_WEALTH_RENEWAL_CONFIRMATION,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { WealthOutcome } from './types'

/** Before sign-in it is a step of starting to invest; there `showInfo` and `hideCta` make it a page that only tells. */
export const wealthOnboardingRoutes = journey('always', () => import('./WealthOnboardingStack'), {
  [NAVIGATOR_WEALTH_ONBOARDING]: ROUTE_WEALTH_ONBOARDING_INITIAL,
  [ROUTE_WEALTH_ONBOARDING_INITIAL]: screen<{ isNTB?: boolean; hideCta?: boolean; showInfo?: boolean }>({
    entry: true,
  }),
  [ROUTE_WEALTH_ONBOARDING_CPRA]: screen(),
  [ROUTE_WEALTH_JOURNEY_CURRENCY_SELECTION]: screen<{ wasAssessed?: boolean }>(),
  [ROUTE_WEALTH_IMA]: screen(),
  [ROUTE_WEALTH_CONFIRMATION]: screen<WealthOutcome>(),
})

export const wealthRenewalRoutes = journey('signedIn', () => import('./WealthRenewalStack'), {
  [NAVIGATOR_WEALTH_CPRARENEW]: ROUTE_WEALTH_RENEWAL,
  [ROUTE_WEALTH_RENEWAL]: screen({ entry: true }),
  [ROUTE_WEALTH_CPRA_RENEWAL]: screen(),
  [ROUTE_WEALTH_RENEWAL_CONFIRMATION]: screen<WealthOutcome>(),
})

export const wealthAddCurrencyRoutes = journey('signedIn', () => import('./WealthAddCurrencyStack'), {
  [NAVIGATOR_WEALTH_ADDNEWACCOUNT]: ROUTE_WEALTH_JOURNEY_ADD_NEW_CURRENCY_SELECTION,
  [ROUTE_WEALTH_JOURNEY_ADD_NEW_CURRENCY_SELECTION]: screen({ entry: true }),
  [ROUTE_WEALTH_ADDCURRENCY_CONFIRMATION]: screen<WealthOutcome>(),
})
