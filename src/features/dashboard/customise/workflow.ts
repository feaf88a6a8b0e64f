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
  // If the bank omits a list, only its rows are missing.
  return { fixed: data?.fixed ?? [], available: data?.available ?? [] }
}

async function getCustDashPersonalized() {
  const { data } = await makeNetworkCall<string[]>(get(Endpoints.CUSTOMIZE_DASHBOARD_PERSONALIZED_ENDPOINT))
  // The home uses this list, so an empty response must not break it.
  return Array.isArray(data) ? data : []
}

/** The screen needs both lists, so a failure of one counts for both. */
function* workerDashboard(): Generator<unknown, void, [InitialWidgets, string[]]> {
  try {
    const [initial, personalized] = yield all([call(getCustDash), call(getCustDashPersonalized)])
    yield put(requestCustDashPersonalizedSuccess(personalized))
    yield put(requestCustDashSuccess(initial))
  } catch (error) {
    yield put(requestCustDashPersonalizedFailure(error))
    yield put(requestCustDashFailure(error))
  }
}

function* workerCustDash(): Generator<unknown, void, InitialWidgets> {
  try {
    yield put(requestCustDashSuccess(yield call(getCustDash)))
  } catch (error) {
    yield put(requestCustDashFailure(error))
  }
}

function* workerGetCustDashPersonalized(): Generator<unknown, void, string[]> {
  try {
    yield put(requestCustDashPersonalizedSuccess(yield call(getCustDashPersonalized)))
  } catch (error) {
    yield put(requestCustDashPersonalizedFailure(error))
  }
}

export function* watchDashboardWorkflow() {
  yield all([
    takeLatest(requestCustDashAll.type, workerDashboard),
    takeLatest(requestCustDash.type, workerCustDash),
    takeLatest(requestCustDashPersonalized.type, workerGetCustDashPersonalized),
  ])
}
