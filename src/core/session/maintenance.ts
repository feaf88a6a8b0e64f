import type { UnknownAction } from 'redux'
import { takeLatest } from 'redux-saga/effects'
import { buildConfig } from '@/core/config/buildConfig'
import { Endpoints } from '@/core/network/endpoints'
import { get } from '@/core/network/requests'
import { type ApiFailure, defineAction } from '@/core/state/requestState'
import { requestWorker } from '@/core/state/requestWorkflow'
import { useAppSelector } from '@/core/state/useAppSelector'
import { isRecord } from '@/core/utils/records'

/** INFO adds a notice to the sign-in; WARNING puts the maintenance screen in place of the whole app. */
export const MaitenanceSeverity = { INFO: 'INFO', WARNING: 'WARNING' } as const

type MaintenanceStatus = { severity?: string; message?: string }
type MaintenanceState = { loading: boolean; data: MaintenanceStatus | null; error: ApiFailure | null }

export const requestMaintenanceCheck = defineAction('REQUEST_MAINTENANCE_CHECK')
export const maintenanceCheckResponse = defineAction<MaintenanceStatus>('MAINTENANCE_CHECK_SUCCESS')
/** Not named "_FAILURE": a check that fails shows no error anywhere, the app simply runs. */
export const maintenanceCheckFailed = defineAction<ApiFailure>('MAINTENANCE_CHECK_FAILED')
export const clearMaintenanceCheck = defineAction('CLEAR_MAINTENANCE_CHECK')

const initial: MaintenanceState = { loading: false, data: null, error: null }

/** Unlike a request state it keeps the last known status while it asks again. */
export const getMaintenanceReducer =
  () =>
  (state = initial, action: UnknownAction): MaintenanceState => {
    if (requestMaintenanceCheck.match(action)) return { ...state, loading: true }
    if (maintenanceCheckResponse.match(action)) return { ...state, loading: false, data: action.payload }
    if (maintenanceCheckFailed.match(action)) return { ...state, loading: false, error: action.payload }
    if (clearMaintenanceCheck.match(action)) return initial
    return state
  }

const workerMaintenance = requestWorker({ success: maintenanceCheckResponse, failure: maintenanceCheckFailed }, () =>
  get(Endpoints.REQUEST_MAINTENANCE_CHECK(buildConfig.COUNTRY_CODE)),
)

export function* watchMaintenance() {
  yield takeLatest(requestMaintenanceCheck, workerMaintenance)
}

/** What the bank says about its maintenance in the customer's country; empty texts when there is none. */
export function useMaintenance() {
  const { loading, data } = useAppSelector((state) => state.auth.appMaintenance)
  const status: MaintenanceStatus = isRecord(data) ? data : {}
  return {
    maintenanceLoading: loading,
    maintenanceType: status.severity ?? '',
    message: status.message ?? '',
  }
}
