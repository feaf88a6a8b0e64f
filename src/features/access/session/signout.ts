import { put, takeLatest } from 'redux-saga/effects'
import { Endpoints } from '@/core/network/endpoints'
import { get } from '@/core/network/requests'
import { defineRead } from '@/core/state/defineRequest'
import { logoutFulfilled, logoutRejected, REQUEST_RESET } from '@/core/state/globalActions'

/** The request is sent within the dispatch, so it still has the tokens that are dropped right after. */
export const signOut = defineRead<void, { userLoggedOut: boolean }>(
  'SIGN_OUT',
  () => ({ ...get(Endpoints.SIGNOUT_ENDPOINT), outlivesSession: true }),
  {
    response: (body: { data?: { userLoggedOut?: boolean } }) => ({ userLoggedOut: body?.data?.userLoggedOut ?? false }),
    // The customer is signed out on the phone already, so an error message would be misleading.
    handleInlineError: true,
  },
)
export const { request: signoutRequest, clear: signoutClear, reducer: signoutReducer } = signOut

function* logout() {
  try {
    yield put(logoutFulfilled())
  } catch (error) {
    yield put(logoutRejected(error))
  }
}

export function* logoutWorkflow() {
  yield takeLatest(REQUEST_RESET, logout)
}
