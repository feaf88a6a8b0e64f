import type { UnknownAction } from 'redux'
import { buildConfig } from '@/core/config/buildConfig'
import { Endpoints } from '@/core/network/endpoints'
import { fetchContent } from '@/core/network/fetchContent'
import { get, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { answered, defineOrder, defineRead, listIn } from '@/core/state/defineRequest'
import { defineAction, type RequestState } from '@/core/state/requestState'
import { readState } from '@/core/state/store'
import { accLoanDep } from '@/features/products/holdings/state'
import { THEMES } from '@/themes/segments'

export type GameRules = { minThreshold?: number; maxThreshold?: number; noOfTries?: number }
export type FootballFeverConfiguration = GameRules & {
  noOfTransactionAllow?: number
  amountThreshold?: number
  validityDays?: number
}
export type Attempt = { transactionRefNo: string; amount?: number; date?: string }
type Lead = { fromAccountNo: string; transactionRefNo: string; amount: number }
export type Shot = { transactionRefNo: string; goal: boolean; transactionType: string }
export type Voucher = { couponCode?: string; cashbackType?: string; amount?: number }

export const fetchFootballFeverEligibility = defineRead<void, Attempt[]>(
  'FETCH_FOOTBALL_FEVER_ELIGIBILITY',
  () => get(Endpoints.FOOTBALL_FEVER_PENDING_ATTEMPTS),
  { handleInlineError: true, response: listIn },
)

async function getFootballConfiguration(): Promise<ReturnType<typeof answered>> {
  const segment = readState().app?.setup.userSegments || THEMES.OZA_PIM
  const path = `channel/football_game/${segment}/${process.env.EXPO_OS}/${buildConfig.ENV_NAME}.json?t=${Date.now()}`
  return answered(await fetchContent(path))
}

export const fetchFootballFeverConfiguration = defineRead<void, FootballFeverConfiguration>(
  'FETCH_FOOTBALL_CONFIGURATION',
  getFootballConfiguration,
  { handleInlineError: true },
)

export const saveFootballFeverLead = defineOrder<Lead, { leadSaved: boolean }>(
  'SAVE_FOOTBALL_FEVER_LEAD',
  (lead) => post(Endpoints.FOOTBALL_FEVER_SAVE_LEADS, lead),
  {
    handleInlineError: true,
    needsStatus: true,
    response: () => ({ leadSaved: true }),
  },
)

export const issueFootballFeverCoupon = defineOrder<Shot, Voucher & Shot>(
  'FOOTBALL_FEVER_ISSUE_COUPON',
  (shot) => post(Endpoints.FOOTBALL_FEVER_ISSUE_COUPON, shot),
  { response: ({ data }: { data?: Voucher }, shot) => ({ ...data, ...shot }), refreshes: [accLoanDep] },
)

/** Counts a missed shot in the game for this transaction. It stays missed if the customer leaves and comes back. */
export const shotMissed = defineAction<string>('FOOTBALL_FEVER_SHOT_MISSED')
const missesReducer = (state: Record<string, number> = {}, action: UnknownAction) =>
  shotMissed.match(action) ? { ...state, [action.payload]: (state[action.payload] ?? 0) + 1 } : state

export const footballFeverReducer = combineReducers({
  setup: combineReducers({
    eligibility: fetchFootballFeverEligibility.reducer,
    config: fetchFootballFeverConfiguration.reducer,
  }),
  saveLead: saveFootballFeverLead.reducer,
  issueCoupon: issueFootballFeverCoupon.reducer,
  misses: missesReducer,
})

/**
 * Whether the customer can earn another attempt: fewer than the maximum may be waiting. If the list fails to load, they
 * still can, because the bank checks the maximum itself. Only an error code, i.e. a refusal, prevents it.
 */
export const canLeadSave = (
  { response, error }: Pick<RequestState<Attempt[]>, 'response' | 'error'>,
  { noOfTransactionAllow = 0 }: FootballFeverConfiguration,
) => !error?.errorCode && (response ?? []).length < noOfTransactionAllow
