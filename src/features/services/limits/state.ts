import { Endpoints } from '@/core/network/endpoints'
import { get } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineRead } from '@/core/state/defineRequest'
import { bareTypes } from '@/core/state/requestState'

export type SupportedLimit = { label: string; serviceCode?: string; categoryCode: string }

export type LimitDetail = {
  limitType?: string
  limitNatureLabel?: string
  currency?: string
  maxTrxAmount?: number
  dailyUsedAmount?: number
  maxAmountDaily?: number
  monthlyUsedAmount?: number
  maxAmountMonthly?: number
  dailyUsedCount?: number
  maxCountDaily?: number
  monthlyUsedCount?: number
  maxCountMonthly?: number
}

const LimitType = { PERMENANT: 'D', MAYBE_PERMANENT: 'C' } as const
const LimitNatureLabel = { TEMPORARY: 'Temporary', PERMANENT: 'Permanent' } as const

export const isPermanent = ({ limitType, limitNatureLabel }: LimitDetail) =>
  limitType === LimitType.PERMENANT ||
  (limitType === LimitType.MAYBE_PERMANENT && limitNatureLabel === LimitNatureLabel.PERMANENT)

export const requestLimitManagementList = defineRead<void, SupportedLimit[]>(
  'REQUEST_LIMIT_MANAGEMENT_LIST',
  () => get(Endpoints.LIMITS_MANAGEMENT_LIST),
  {
    types: bareTypes('REQUEST_LIMIT_MANAGEMENT_LIST'),
    response: ({ data }: { data?: { supportedLimits?: SupportedLimit[] } }) => data?.supportedLimits ?? [],
  },
)

export const requestLimitManagementView = defineRead<string, LimitDetail>(
  'REQUEST_LIMIT_MANAGEMENT_VIEW',
  (serviceTypeCode) => get(Endpoints.LIMITS_MANAGEMENT_VIEW(serviceTypeCode)),
  { types: bareTypes('REQUEST_LIMIT_MANAGEMENT_VIEW') },
)

export const limitManagementReducer = combineReducers({
  listing: requestLimitManagementList.reducer,
  view: requestLimitManagementView.reducer,
})
