import type { CountryGroups } from '@/core/lists/countries'
import { Endpoints } from '@/core/network/endpoints'
import { fillPath, get, post, put } from '@/core/network/requests'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import type { AccountTitleRequest } from '@/features/beneficiaries/bankSearch/state'
import type { Beneficiary } from '@/features/beneficiaries/shared/vocabulary'
import { beneficiaryReads, refusalCodes } from '@/features/beneficiaries/state'
import type { BenePayload } from './payload'

export const getCountries = defineRead<void, CountryGroups>(
  'FETCH_COUNTRIES',
  () => get(Endpoints.GET_COUNTRIES_ENDPOINT('COR')),
  { needsData: true },
)

/** The currency of an account at this bank. Fails if the account doesn't exist. */
export const fetchBeneficiaryCurrency = defineRead<string, { currency: string }>(
  'BENEFICIARY_CURRENCY',
  (accountNumber) => get(fillPath(Endpoints.BENEFICIARY_CURRENCY_DETAILS, { accountNumber })),
  { types: { request: 'REQUEST_BENEFICIARY_CURRENCY' }, needsData: true },
)

/** The account holder's name, which banks in Pakistan return. */
export const findAccountInfo = defineRead<AccountTitleRequest, string>(
  'ACCOUNT_INFO_BENEFICIARY',
  (pkPayload) => post(Endpoints.GET_PAKISTAN_BENEFICIARY_NAME, pkPayload),
  {
    types: { request: 'REQUEST_ACCOUNT_INFO_BENEFICIARY' },
    response: ({ data }: { data?: { accountTitle?: string } }) => data?.accountTitle ?? '',
  },
)

export const addModifyBeneficiary = defineOrder<BenePayload, Beneficiary>(
  'ADD_MODIFY_BENEFICIARY',
  (record) => (record.existingBeneficiaryId ? put : post)(Endpoints.ADD_EDIT_BENEFICIARY_ENDPOINT, record),
  { needsData: true, codes: refusalCodes, refreshes: beneficiaryReads },
)
