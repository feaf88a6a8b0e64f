import type { UnknownAction } from 'redux'
import { all, delay, put, takeLatest } from 'redux-saga/effects'
import { translate } from '@/core/i18n/texts'
import { type ApiFailure, defineAction } from '@/core/state/requestState'
import '@/features/access/texts'

/** The terms of the older sign-in. They are part of the app, and their acceptance isn't sent to the bank. */

export const getTermsAndConditions = defineAction('GET_TERMS_AND_CONDITIONS_REQUEST')
export const getTermsAndConditionsSuccess = defineAction<Terms>('GET_TERMS_AND_CONDITIONS_SUCCESS')
export const getTermsAndConditionsFailure = defineAction<ApiFailure>('GET_TERMS_AND_CONDITIONS_FAILURE')
export const acceptTermsAndConditions = defineAction('ACCEPT_TERMS_AND_CONDITIONS_REQUEST')
export const acceptTermsAndConditionsSuccess = defineAction<Terms>('ACCEPT_TERMS_AND_CONDITIONS_SUCCESS')
export const acceptTermsAndConditionsFailure = defineAction<ApiFailure>('ACCEPT_TERMS_AND_CONDITIONS_FAILURE')
export const clearTermsAndConditions = defineAction('CLEAR_TERMS_AND_CONDITIONS_DATA')

type Terms = { content?: string }
type State = { data: Terms; error: ApiFailure | null; loading: boolean; fetched: boolean; accepted: boolean }

const initial: State = { data: {}, error: null, loading: false, fetched: false, accepted: false }

export function termsAndConditionsReducer(state = initial, action: UnknownAction): State {
  if (getTermsAndConditions.match(action)) return { ...initial, loading: true }
  if (getTermsAndConditionsFailure.match(action)) return { ...initial, error: action.payload }
  if (getTermsAndConditionsSuccess.match(action))
    return { ...state, loading: false, fetched: true, data: action.payload }
  if (acceptTermsAndConditions.match(action)) return { ...state, loading: true, error: null, accepted: false }
  if (acceptTermsAndConditionsFailure.match(action)) return { ...state, loading: false, error: action.payload }
  if (acceptTermsAndConditionsSuccess.match(action))
    return { ...state, loading: false, accepted: true, data: action.payload }
  return clearTermsAndConditions.match(action) ? initial : state
}

const failure: ApiFailure = { errorCode: 'Failed', message: 'Something went wrong.' }

function* workerFetch() {
  try {
    yield delay(1000)
    yield put(getTermsAndConditionsSuccess({ content: translate('tnc.content') }))
  } catch {
    yield put(getTermsAndConditionsFailure(failure))
  }
}

function* workerAccept() {
  try {
    yield delay(1000)
    yield put(acceptTermsAndConditionsSuccess({ content: translate('tnc.content') }))
  } catch {
    yield put(acceptTermsAndConditionsFailure(failure))
  }
}

export function* watchTermsAndConditions() {
  yield all([
    takeLatest(getTermsAndConditions.type, workerFetch),
    takeLatest(acceptTermsAndConditions.type, workerAccept),
  ])
}
