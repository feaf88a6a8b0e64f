import { ClientType } from '@/core/network/clientType'
import { Endpoints } from '@/core/network/endpoints'
import { get, post } from '@/core/network/requests'
import { isLoggedIn } from '@/core/network/tokens'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { useAppSelector } from '@/core/state/useAppSelector'
import { ERFLivenessCheckCodes } from '../shared/errorCodes'
import type { SecretKey } from './liveness'

/** With a session, the customer is a parent and the face is their child's. */
export const isPostLoginEfr = isLoggedIn
export const livenessClient = () => (isPostLoginEfr() ? ClientType.VOL : ClientType.EFR)

/** The identity authority's data about a person. */
type EfrCustomerDetails = {
  sponsorName?: string
  designation?: string
  placeOfBirth?: string
  fromGccCountry?: boolean
}
export type Identity = {
  registrantNumber: string
  faces: { data: string; dataHash: string; tag: string }[]
  livenessChecks: number[]
  nameOnPassport: string
  cardNumber: string
}

export const getEfrTemporarySecretKey = defineRead<void, SecretKey>(
  'GET_EFR_TEMPORARY_SECRET_KEY',
  () => get(isPostLoginEfr() ? Endpoints.OZA_PIM_CHILD_TEMPORART_SECRET_KEY : Endpoints.EFR_TEMPORART_SECRET_KEY),
  { client: livenessClient, types: { failure: 'GET_EFR_TEMPORARY_SECRET_KEY_ERROR' } },
)

export const confirmUserIdentity = defineOrder<Identity, { efrCustomerDetails?: EfrCustomerDetails }>(
  'CONFIRM_USER_IDENTITY',
  (identity) =>
    post(
      isPostLoginEfr()
        ? Endpoints.OZA_PIM_CHILD_ONBOARDING_CONFIRM_IDENTITY
        : Endpoints.EFR_ONBOARDING_CONFIRM_IDENTITY,
      identity,
    ),
  {
    client: livenessClient,
    needsData: true,
    codes: Object.values(ERFLivenessCheckCodes),
    types: { request: 'CONFIRM_USER_IDENTITY', failure: 'CONFIRM_USER_IDENTITY_ERROR' },
  },
)

export const clearCustomerDataFromEfr = confirmUserIdentity.clear

export const livenessCheckReducer = combineReducers({ confirmIdentity: confirmUserIdentity.reducer })

export function useEfrCustomerDetails() {
  const details = useAppSelector(
    (state) => state.accountOnboarding.livenessCheck.confirmIdentity.response?.efrCustomerDetails,
  )
  const { sponsorName = '', designation = '', placeOfBirth = '', fromGccCountry = false } = details ?? {}
  return {
    efrCompanyName: sponsorName,
    efrDesignation: designation,
    efrPlaceOfBirth: placeOfBirth,
    isGCC: fromGccCountry,
  }
}
