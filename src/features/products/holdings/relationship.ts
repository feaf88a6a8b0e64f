import type { UnknownAction } from 'redux'
import { Endpoints } from '@/core/network/endpoints'
import { get } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineRead } from '@/core/state/defineRequest'
import { type ApiFailure, type RequestFamily } from '@/core/state/requestState'
import { readState } from '@/core/state/store'
import type { AccountProduct, CardProduct, CertificateProduct, DepositProduct, LoanProduct } from './types'

type WidgetState<Data> = { error: ApiFailure | null; isLoading: boolean; data: Data | null }

type Total = { amount: number | string; currency: string }

/** What the customer has at the bank. */
type HaveSummary = {
  snapshot?: { have?: Total }
  products?: { acc?: AccountProduct[]; dep?: DepositProduct[]; vml?: CertificateProduct[] }
}
/** What the customer owes the bank. */
type OweSummary = {
  snapshot?: { owe?: Total }
  products?: { crd?: CardProduct[]; lon?: LoanProduct[] }
}
type RewardsSummary = { snapshot?: { rewards?: { orvanPoints: number; orvanPointsInAed: number | string } } }

const customerHeader = (): Record<string, string | undefined> => ({
  'X-CIF-ID': readState().auth?.sessionInfo.selectedItem?.hashedCif,
})

const widgetFamily = <Data>(name: string, url: string) =>
  defineRead<void, Data>(name, () => ({ ...get(url), headers: customerHeader() }), {
    types: { request: name },
    // The totals show their failure inline, because the rest of the page doesn't need them.
    handleInlineError: true,
  })

export const relSummaryHave = widgetFamily<HaveSummary>(
  'REQUEST_REL_SUMMARY_HAVE',
  Endpoints.WIDGETS_SUMMARY_HAVE_ENDPOINT,
)
export const { request: requestRelSummaryHave } = relSummaryHave

export const relSummaryOwe = widgetFamily<OweSummary>('REQUEST_REL_SUMMARY_OWE', Endpoints.WIDGETS_SUMMARY_OWE_ENDPOINT)
export const { request: requestRelSummaryOwe } = relSummaryOwe

export const rewards = widgetFamily<RewardsSummary>('REQUEST_REWARDS', Endpoints.WIDGETS_SUMMARY_REWARDS_ENDPOINT)
export const { request: requestRewards } = rewards

const initial = { error: null, isLoading: false, data: null }

const widgetReducer =
  <Data>({ request, success, failure, clear }: RequestFamily<void, Data>) =>
  (state: WidgetState<Data> = initial, action: UnknownAction): WidgetState<Data> => {
    if (request.match(action)) return { ...initial, isLoading: true }
    if (success.match(action)) return { ...initial, data: action.payload }
    if (failure.match(action)) return { ...initial, error: action.payload }
    return clear.match(action) ? initial : state
  }

export const relSummaryReducer = combineReducers({
  have: widgetReducer(relSummaryHave),
  owe: widgetReducer(relSummaryOwe),
})
export const rewardsWidgetReducer = widgetReducer(rewards)
