import { all, call, put, takeLatest } from 'redux-saga/effects'
import { Endpoints } from '@/core/network/endpoints'
import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { get } from '@/core/network/requests'
import {
  type InitialWidgets,
  requestCustDash,
  requestCustDashAll,
  requestCustDashFailure,
  requestCustDashPersonalized,
  requestCustDashPersonalizedFailure,
  requestCustDashPersonalizedSuccess,
  requestCustDashSuccess,
} from './state'

async function getCustDash(): Promise<InitialWidgets> {
  const { data } = await makeNetworkCall<Partial<InitialWidgets>>(get(Endpoints.CUSTOMIZE_DASHBOARD_INITIAL_ENDPOINT))
  // A list that the bank leaves out costs its rows, not the page.
  return { fixed: data?.fixed ?? [], available: data?.available ?? [] }
}

async function getCustDashPersonalized() {
  const { data } = await makeNetworkCall<string[]>(get(Endpoints.CUSTOMIZE_DASHBOARD_PERSONALIZED_ENDPOINT))
  // The home is drawn from this: an empty answer must not break it.
  return Array.isArray(data) ? data : []
}

type Action = { type: string }

/** The screen needs both lists; one without the other is as good as none. */
export function* workerDashboard(
  _action: Action,
  fetchInitial = getCustDash,
  fetchPersonalized = getCustDashPersonalized,
): Generator<unknown, void, [InitialWidgets, string[]]> {
  try {
    const [initial, personalized] = yield all([call(fetchInitial), call(fetchPersonalized)])
    yield put(requestCustDashPersonalizedSuccess(personalized))
    yield put(requestCustDashSuccess(initial))
  } catch (error) {
    yield put(requestCustDashPersonalizedFailure(error))
    yield put(requestCustDashFailure(error))
  }
}

export function* workerCustDash(_action: Action, fetch = getCustDash): Generator<unknown, void, InitialWidgets> {
  try {
    yield put(requestCustDashSuccess(yield call(fetch)))
  } catch (error) {
    yield put(requestCustDashFailure(error))
  }
}

export function* workerGetCustDashPersonalized(
  _action: Action,
  fetch = getCustDashPersonalized,
): Generator<unknown, void, string[]> {
  try {
    yield put(requestCustDashPersonalizedSuccess(yield call(fetch)))
  } catch (error) {
    yield put(requestCustDashPersonalizedFailure(error))
  }
}

export function* watchDashboardWorkflow() {
  yield all([
    takeLatest(requestCustDashAll.type, (action: Action) => workerDashboard(action)),
    takeLatest(requestCustDash.type, (action: Action) => workerCustDash(action)),
    takeLatest(requestCustDashPersonalized.type, (action: Action) => workerGetCustDashPersonalized(action)),
  ])
}
