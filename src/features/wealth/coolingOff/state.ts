import { Endpoints } from '@/core/network/endpoints'
import { get, post } from '@/core/network/requests'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { defineAction } from '@/core/state/requestState'
import { investorReads } from '../onboarding/state'

/** `eligible`: the cooling-off period is running, and the customer may waive it. */
export type CoolingOff = { eligible?: boolean; signedOn?: number; endsOn?: number }

export const clearAllCoolingData = defineAction('COOLING_CLEAR_ALL_DATA_REQUEST')
const options = { whole: true, types: { clear: clearAllCoolingData } }

export const eligibiltyOfCooling = defineRead<void, { data?: CoolingOff }>(
  'COOLING_ELIGIBILTY',
  () => get(Endpoints.COOLING_ELIGIBILTY),
  { ...options, needsData: false },
)

export const confirmationOfCooling = defineOrder<void, { data?: { txnReference?: string } }>(
  'COOLING_CONFIRMATION',
  () => ({ ...post(Endpoints.COOLING_CONFIRMATION, {}), headers: { Accept: 'application/json' } }),
  { ...options, refreshes: [...investorReads, eligibiltyOfCooling] },
)

export const coolingOffFields = {
  eligibiltyOfCooling: eligibiltyOfCooling.reducer,
  confirmationOfCooling: confirmationOfCooling.reducer,
}
