import { combineReducers } from 'redux'
import { Endpoints } from '@/core/network/endpoints'
import { get } from '@/core/network/requests'
import { defineRead } from '@/core/state/defineRequest'

export type Charity = {
  id?: string
  accountNumber?: string
  currencyCode?: string
  serviceType?: string
  serviceTypeCode?: string
  organization?: string
  /** The address of the banner's picture, when a banner led here. */
  backgroundSource?: string
}
export type CharityOrganization = { organization: string; beneficiaries?: Charity[] }

export const CharityOrganisation = { DUBAI_CARE: 'Dubai Cares', AHSEN: 'Ahsen' } as const

export const charityList = defineRead<void, CharityOrganization[]>(
  'CHARITIES',
  () => get(Endpoints.CHARITIES_ENDPOINT),
  { response: ({ data = [] }: { data?: CharityOrganization[] }) => data, handleInlineError: true },
)
export const {
  request: requestCharitiesList,
  success: requestCharitiesSuccess,
  failure: requestCharitiesFailure,
  clear: requestCharitiesClear,
} = charityList

export const charitiesReducer = combineReducers({ charityList: charityList.reducer })
