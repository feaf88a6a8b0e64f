import type { UnknownAction } from 'redux'
import { Endpoints } from '@/core/network/endpoints'
import { get } from '@/core/network/requests'
import { withoutNulls } from '@/core/network/withoutNulls'
import { combineReducers } from '@/core/state/combineReducers'
import { defineRead } from '@/core/state/defineRequest'
import { bareTypes, defineAction } from '@/core/state/requestState'
import { CashbackCalculationStatus, type CashbackKey, type ProductCashback } from './campaign'

/** The home page sends these requests automatically, so their errors aren't shown. */
const optionsOf = (name: string, clear?: string) => ({
  types: bareTypes(name, clear),
  handleInlineError: true,
})

export const insuranceStatusForCashback = defineRead<void, { isValid?: boolean }>(
  'INQUIRE_INSURANCE_STATUS_FOR_CASHBACK',
  () => get(Endpoints.INSURANCE_ONBOARDING_ENTRY_CRITERIA),
  { ...optionsOf('INQUIRE_INSURANCE_STATUS_FOR_CASHBACK'), needsData: true },
)
export const { request: inquireInsuranceStatusForCashback } = insuranceStatusForCashback

export const cashbackDetails = defineRead<void, ProductCashback[]>(
  'GET_EARLY_BIRD_CASHBACK_DETAILS',
  () => get(Endpoints.EARLY_BIRD_CASHBACK_DETAILS),
  { ...optionsOf('GET_EARLY_BIRD_CASHBACK_DETAILS', 'CLEAR_EARLY_BIRD_CASHBACK_DETAILS'), needsData: true },
)
export const { request: getEarlyBirdCashbackDetails } = cashbackDetails

/** Whether the campaign applies to the customer, and until when. Only an explicit `false` excludes the customer. */
type CashbackEligibility = { isEligible?: boolean; offerEndDate?: number | string }

export const eligibility = defineRead<void, CashbackEligibility>(
  'GET_EARLY_BIRD_CASHBACK_ELIGIBILITY',
  () => get(Endpoints.EARLY_BIRD_CASHBACK_ELIGIBILITY),
  {
    ...optionsOf('GET_EARLY_BIRD_CASHBACK_ELIGIBILITY', 'CLEAR_EARLY_BIRD_CASHBACK_ELIGIBILITY'),
    needsData: false,
  },
)
export const { request: getEarlyBirdCashbackEligibility } = eligibility

/** `exVmCert` is the number of certificates that the customer holds, or an empty text if the bank doesn't send it. */
export type CertificateCashback = { exVmCert: number | string; [field: string]: unknown }

export const vtcCashbackStatus = defineRead<void, CertificateCashback>(
  'INQUIRE_VTC_CASHBACK_STATUS',
  () => ({ ...get(Endpoints.OZA_OFFERS_VTC_CHECK), keepsNulls: true }),
  {
    ...optionsOf('INQUIRE_VTC_CASHBACK_STATUS'),
    response: ({ data }: { data?: Partial<CertificateCashback> }) => {
      const held = data?.exVmCert
      return { ...withoutNulls(data), exVmCert: held === null ? 0 : (held ?? '') }
    },
  },
)
export const { request: inquireVtcCashbackStatus } = vtcCashbackStatus

type Statuses = Record<CashbackKey, boolean>
type Values = Record<CashbackKey, number>
type Total = { status: string; cashbackStatus: Statuses; cashbackValue: Values; totalCashbackValue: number }
type Report = { checkStatus: { status: boolean; value: number }; cashbackType: CashbackKey }

export const getTotalCashbackCheckStatus = (statuses: Statuses) =>
  Object.values(statuses).every(Boolean) ? CashbackCalculationStatus.CALCULATED : CashbackCalculationStatus.NOT_SET

/** The sum of the cashback earned with all products, or -1 while one of them is unknown. */
export const getTotalCashbackValue = (values: Values) => {
  const all = Object.values(values)
  return all.every((value) => value > -1) ? all.reduce((sum, value) => sum + value, 0) : -1
}

const setTotal = defineAction<Report>('SET_TOTAL_CASHBACK_CHECK_STATUS')
export const setTotalCashbackCheckStatus = (checkStatus: Report['checkStatus'], cashbackType: CashbackKey) =>
  setTotal({ cashbackType, checkStatus })
export const resetTotalCashbackCheckStatus = defineAction('RESET_TOTAL_CASHBACK_CHECK_STATUS')

/** Motor insurance earns no cashback yet, so the total doesn't wait for it. */
const initialTotal: Total = {
  status: CashbackCalculationStatus.NOT_SET,
  cashbackStatus: { vtc: false, insurance: false, motorInsurance: true, quickRemit: false, debitCard: false },
  cashbackValue: { vtc: -1, insurance: -1, motorInsurance: 0, quickRemit: -1, debitCard: -1 },
  totalCashbackValue: -1,
}

function totalCashback(state = initialTotal, action: UnknownAction): Total {
  if (resetTotalCashbackCheckStatus.match(action)) return initialTotal
  if (!setTotal.match(action)) return state
  const { cashbackType, checkStatus } = action.payload
  const cashbackStatus = { ...state.cashbackStatus, [cashbackType]: checkStatus.status }
  const cashbackValue = { ...state.cashbackValue, [cashbackType]: checkStatus.value }
  return {
    status: getTotalCashbackCheckStatus(cashbackStatus),
    cashbackStatus,
    cashbackValue,
    totalCashbackValue: getTotalCashbackValue(cashbackValue),
  }
}

export const cashbackReducer = combineReducers({
  insurance: combineReducers({ insuranceStatusForCashback: insuranceStatusForCashback.reducer }),
  cashbackDetails: cashbackDetails.reducer,
  eligibility: eligibility.reducer,
  vtc: combineReducers({ vtcCashbackStatus: vtcCashbackStatus.reducer }),
  totalCashback,
})
