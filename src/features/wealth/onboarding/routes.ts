/*
 * Declares the pages of three wealth journeys: opening an investment account, renewing the risk
 * profile and adding currencies. Each journey loads its stack through a dynamic import, maps its
 * navigator's name to the entry page and types the parameters of its pages. The entry pages need
 * the same action key. All three end on a confirmation that takes a `WealthOutcome`, whose
 * `journey` tells which of them was finished.
 */
import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { WealthOutcome } from './types'

/**
 * Before sign-in this is a step of starting to invest. There, `showInfo` and `hideCta` turn it into an information
 * page.
 */
export const wealthOnboardingRoutes = journey('always', () => import('./WealthOnboardingStack'), {
  [names.NAVIGATOR_WEALTH_ONBOARDING]: names.ROUTE_WEALTH_ONBOARDING_INITIAL,
  [names.ROUTE_WEALTH_ONBOARDING_INITIAL]: screen<{ isNTB?: boolean; hideCta?: boolean; showInfo?: boolean }>({
    entry: true,
    needs: ActionKeys.INVESTMENT_ON_BOARDING_VIEW,
  }),
  [names.ROUTE_WEALTH_ONBOARDING_CPRA]: screen(),
  [names.ROUTE_WEALTH_JOURNEY_CURRENCY_SELECTION]: screen<{ wasAssessed?: boolean }>(),
  [names.ROUTE_WEALTH_IMA]: screen(),
  [names.ROUTE_WEALTH_CONFIRMATION]: screen<WealthOutcome>(),
})

/**
 * Declared for `signedIn` only, as there must be a profile to renew. The questionnaire has a route
 * name of its own here, so that it can run in its renewal variant.
 */
export const wealthRenewalRoutes = journey('signedIn', () => import('./WealthRenewalStack'), {
  [names.NAVIGATOR_WEALTH_CPRARENEW]: names.ROUTE_WEALTH_RENEWAL,
  [names.ROUTE_WEALTH_RENEWAL]: screen({ entry: true, needs: ActionKeys.INVESTMENT_ON_BOARDING_VIEW }),
  [names.ROUTE_WEALTH_CPRA_RENEWAL]: screen(),
  [names.ROUTE_WEALTH_RENEWAL_CONFIRMATION]: screen<WealthOutcome>(),
})

/**
 * Two pages are enough: the entry page sends the order itself, with no questionnaire or agreement
 * in between.
 */
export const wealthAddCurrencyRoutes = journey('signedIn', () => import('./WealthAddCurrencyStack'), {
  [names.NAVIGATOR_WEALTH_ADDNEWACCOUNT]: names.ROUTE_WEALTH_JOURNEY_ADD_NEW_CURRENCY_SELECTION,
  [names.ROUTE_WEALTH_JOURNEY_ADD_NEW_CURRENCY_SELECTION]: screen({
    entry: true,
    needs: ActionKeys.INVESTMENT_ON_BOARDING_VIEW,
  }),
  [names.ROUTE_WEALTH_ADDCURRENCY_CONFIRMATION]: screen<WealthOutcome>(),
})
