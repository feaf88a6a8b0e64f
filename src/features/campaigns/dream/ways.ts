/*
 * Maps each way of earning entries to its target screen, its threshold and the permissions it
 * needs. `waysOf` joins this table with what the bank reports and returns items ready for the
 * entries screen's cards. The table itself never changes; progress comes solely from the argument.
 */
import {
  NAVIGATOR_CARD_ONBOARDING_STACK,
  NAVIGATOR_INSURANCE_ONBOARDING,
  NAVIGATOR_PIMCHILD_ETB_ONBOARDING_STACK,
  ROUTE_CASA_VALIDATE_USER_VTC_STATUS,
  ROUTE_DREAM_CAMPAIGN_FUND_YOUR_ACCOUNT,
  ROUTE_LOANS_WELCOME,
  ROUTE_SEND_MONEY_LANDING_PAGE,
  ROUTE_TRANSFERS_YOUR_SALARY,
  ROUTE_VELMORA_OFFERS,
} from '@/core/navigation/routeNames'
import type { Target } from '@/core/navigation/screenProps'
import { linkTo } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import { type DateInput, daysUntil } from '@/core/utils/dates'
import {
  BALANCE_THRESHOLD_VALUE,
  CARD_SPENDS_THRESHOLD_VALUE,
  CC_APPLY_THRESHOLD_VALUE,
  type DreamCampaignType,
  DreamCampaignTypes,
  INSURANCE_THRESHOLD_VALUE,
  INTL_REMITTANCE_THRESHOLD_VALUE,
  LOAN_THRESHOLD_VALUE,
  OZA_PIM_THRESHOLD_VALUE,
  SALARY_TRANSFER_THRESHOLD_VALUE,
  VTC_THRESHOLD_VALUE,
} from './constants'
import type { Earned } from './state'

/**
 * `threshold` is the count at which a way is complete. `restrictKeys` may be left out, and the
 * entries screen then uses an empty list.
 */
type Way = Target & { threshold: number; restrictKeys?: string[] }

/**
 * The `Record` type makes the compiler demand an entry for every campaign type, so the lookup in
 * `waysOf` always finds one for a typed value.
 */
const ways: Record<DreamCampaignType, Way> = {
  SALARY_TRANSFER: {
    threshold: SALARY_TRANSFER_THRESHOLD_VALUE,
    route: ROUTE_TRANSFERS_YOUR_SALARY,
    restrictKeys: [ActionKeys.ACCOUNTS_APPLY],
  },
  BALANCE: { threshold: BALANCE_THRESHOLD_VALUE, route: ROUTE_DREAM_CAMPAIGN_FUND_YOUR_ACCOUNT },
  // `ViewEntriesScreen` replaces this route for customers with the other transfers tab.
  INTL_REMITTANCE: {
    threshold: INTL_REMITTANCE_THRESHOLD_VALUE,
    ...linkTo(ROUTE_SEND_MONEY_LANDING_PAGE, { enableBack: true }),
  },
  CARD_SPENDS: { threshold: CARD_SPENDS_THRESHOLD_VALUE, route: ROUTE_VELMORA_OFFERS },
  INSURANCE: {
    threshold: INSURANCE_THRESHOLD_VALUE,
    route: NAVIGATOR_INSURANCE_ONBOARDING,
    restrictKeys: [ActionKeys.INSURANCE_APPLY],
  },
  VTC: {
    threshold: VTC_THRESHOLD_VALUE,
    route: ROUTE_CASA_VALIDATE_USER_VTC_STATUS,
    restrictKeys: [ActionKeys.VELMORATAVINOR_VIEW],
  },
  OZA_PIM: {
    threshold: OZA_PIM_THRESHOLD_VALUE,
    route: NAVIGATOR_PIMCHILD_ETB_ONBOARDING_STACK,
    restrictKeys: [ActionKeys.OZA_PIM_ACCOUNTS_APPLY],
  },
  LOANS: {
    threshold: LOAN_THRESHOLD_VALUE,
    route: ROUTE_LOANS_WELCOME,
    restrictKeys: [ActionKeys.LOANS_APPLY, ActionKeys.PERSONAL_LOAN_VIEW],
  },
  CC_APPLY: {
    threshold: CC_APPLY_THRESHOLD_VALUE,
    route: NAVIGATOR_CARD_ONBOARDING_STACK,
    restrictKeys: [ActionKeys.CARDS_APPLY],
  },
}

/**
 * Used when `earned` is undefined. These items have no count, so they get no steps and none is
 * complete. An empty array doesn't trigger the default.
 */
const allWays = Object.values(DreamCampaignTypes).map((type): Earned => ({ type }))

/**
 * The ways that the bank offers this customer, with incomplete ones first. If the bank returns none, all are listed.
 * `steps` contains how often a way has counted, and the maximum.
 */
export const waysOf = (earned = allWays) =>
  Object.values(DreamCampaignTypes)
    .flatMap((type) => earned.filter((one) => one.type === type))
    .map(({ type, count, entries }) => {
      // The threshold is taken out because it is returned within `steps`. The route, its
      // parameters and the restriction keys go on to the card. Items follow the order of
      // `DreamCampaignTypes`, and those of an unknown type have already dropped out.
      const { threshold, ...way } = ways[type]
      // With a threshold of 5, a count of 7 becomes 5 of 5 and a count of 2 stays 2 of 5. A count
      // of 0 still gives steps, while a missing one gives none.
      const steps = count === undefined ? undefined : { count: Math.min(count, threshold), threshold }
      // Equality is enough because the count is capped at the threshold. Without steps the
      // comparison is with undefined, so the way is incomplete. The sort is stable, so ways keep
      // their order within the incomplete and complete groups.
      return { ...way, type, entries, steps, complete: steps?.count === threshold }
    })
    .sort((one, other) => Number(one.complete) - Number(other.complete))

/** The number of calendar days from today: 0 on the last day, negative afterwards, NaN for an unreadable date. */
export const getDaysLeft = (endDate: DateInput) => daysUntil(endDate)
