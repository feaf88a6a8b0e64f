import { Endpoints } from '@/core/network/endpoints'
import { get, post } from '@/core/network/requests'
import { defineOrder, defineRead } from '@/core/state/defineRequest'

export const ADDRESS_TYPES = {
  PERMANANT: 'permanentAddress',
  MAILING: 'mailingAddress',
  COURIER: 'courierAddress',
} as const
export type AddressType = (typeof ADDRESS_TYPES)[keyof typeof ADDRESS_TYPES]
type AddressLine = AddressType | `${AddressType}Line${2 | 3 | 4}`
export type EmailType = 'email' | 'secondaryEmail'

/** The fields that the customer can change. */
export type ProfileChange = Partial<Record<AddressLine | EmailType | 'phoneNumber', string>>

export type CustomerProfile = ProfileChange & {
  /** A two-letter code. */
  nationality?: string
  visaExpiryDate?: string
  passportIssueDate?: string
  passportExpiryDate?: string
  mobileNumber?: string
  fax?: string
}

export const getCustomerProfile = defineRead<void, CustomerProfile>(
  'GET_CUSTOMER_PROFILE',
  () => get(Endpoints.GET_CUSTOMER_PROFILE_DETIALS),
  { types: { success: 'GET_CUSTOMER_PROFILE_REQUEST_SUCCESS', failure: 'GET_CUSTOMER_PROFILE_REQUEST_ERROR' } },
)

/** Requires a one-time password. */
export const profileUpdate = defineOrder<ProfileChange>(
  'CUSTOMER_PROFILE_DETAILS_UPDATE',
  (change) => post(Endpoints.CUSTOMER_PROFILE_DETAILS_UPDATE, change),
  { refreshes: [getCustomerProfile] },
)
