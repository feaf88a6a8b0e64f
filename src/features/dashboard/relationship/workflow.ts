import { all } from 'redux-saga/effects'
import { Endpoints } from '@/core/network/endpoints'
import { get } from '@/core/network/requests'
import type { RequestFamily } from '@/core/state/requestState'
import { watchRequest } from '@/core/state/requestWorkflow'
import { readState } from '@/core/state/store'
import { relSummaryHave, relSummaryOwe, rewards } from './state'

const watchWidget = <Data>(family: RequestFamily<void, Data>, url: string) =>
  watchRequest(
    family,
    () => ({
      ...get(url),
      headers: { 'X-CIF-ID': readState().auth?.sessionInfo.selectedItem?.hashedCif },
    }),
    // The page around the totals is there for other things: they show their failure themselves.
    { handleInlineError: true },
  )

export function* watchRelSummaryWorkflow() {
  yield all([
    watchWidget(relSummaryHave, Endpoints.WIDGETS_SUMMARY_HAVE_ENDPOINT),
    watchWidget(relSummaryOwe, Endpoints.WIDGETS_SUMMARY_OWE_ENDPOINT),
  ])
}

export function* watchWidgetRewardsWorkflow() {
  yield watchWidget(rewards, Endpoints.WIDGETS_SUMMARY_REWARDS_ENDPOINT)
}
