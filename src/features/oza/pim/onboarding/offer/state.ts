import type { UnknownAction } from 'redux'
import { Endpoints } from '@/core/network/endpoints'
import { get, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'

/** `data` is true if the customer has declined the offer of a child's account. */
type NotInterested = { status?: string; data?: boolean }

const isSuccess = ({ status }: NotInterested) => status === 'success'

export const pimFetchNotInterested = defineRead<void, NotInterested>(
  'PIM_FETCH_NOT_INTERESTED_STATUS',
  () => get(Endpoints.OZA_PIM_NOT_INTERESTED),
  {
    handleInlineError: true,
    response: (body: NotInterested) => {
      if (!isSuccess(body)) throw new Error('The bank did not say whether the offer was declined.')
      return body
    },
  },
)
export const { request: pimFetchNotInterestedRequest, success: pimFetchNotInterestedSuccess } = pimFetchNotInterested

export const pimUpdateNotInterested = defineOrder<void, NotInterested>(
  'PIM_UPDATE_NOT_INTERESTED_STATUS',
  () => post(Endpoints.OZA_PIM_NOT_INTERESTED),
  { handleInlineError: true, whole: true, succeeded: isSuccess },
)

export const notInterestedReducer = combineReducers({
  fetch: (state: ReturnType<typeof pimFetchNotInterested.reducer> | undefined, action: UnknownAction) =>
    pimFetchNotInterested.reducer(
      state,
      action.type === pimUpdateNotInterested.success.type ? pimFetchNotInterestedSuccess({ data: true }) : action,
    ),
  update: pimUpdateNotInterested.reducer,
})
