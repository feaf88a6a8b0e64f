import { Endpoints } from '@/core/network/endpoints'
import { fillPath, get, post } from '@/core/network/requests'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { type Beneficiary, QRCountry } from '@/features/beneficiaries/shared/vocabulary'
import { beneficiaryReads, followsBeneficiaries } from '@/features/beneficiaries/state'
import { followsTransfers } from '@/features/products/shared/transferReads'
import { OWN_BANK_NAME } from '../addBeneficiary/payload'
import { isDomestic, isVelmora } from '../moneyTransferConstants'
import type { JudgedBeneficiary, MissingFields } from '../types'

/** Beneficiaries in the UAE may come without the country, and those at this bank without its name. */
const withBank = (one: Beneficiary): Beneficiary =>
  isDomestic(one) ? { bankCountryISO: QRCountry.AE, ...(isVelmora(one) && { bankName: OWN_BANK_NAME }), ...one } : one

// A refused transfer may be to a beneficiary who was deleted on another phone.
export const fetchBeneficiaries = followsBeneficiaries(
  followsTransfers(
    defineRead<void, Beneficiary[]>('FETCH_BENEFICIARIES', () => get(Endpoints.MT_BENI_LIST), {
      needsData: true,
      response: ({ data }: { data?: Beneficiary[] }) => data?.map(withBank),
    }),
  ),
)

export const checkBeneficiaryCreditFreeze = defineRead<
  { accountNumber: string; serviceTypeCode: string },
  { isCreditFrozen: boolean }
>(
  'SELECTED_BENEFICIARY_CREDIT_CHECK',
  ({ accountNumber, serviceTypeCode }) =>
    get(fillPath(Endpoints.CHECK_ACCOUNT_CREDIT_FREEZE, { accountNumber, CODE: serviceTypeCode })),
  { types: { request: 'REQUEST_SELECTED_BENEFICIARY_CREDIT_CHECK' }, needsData: true },
)

/** The fields that the bank requires before it pays. The last mark counts, so "incorrect" replaces "missing". */
export function missingFieldsOf(record?: Partial<JudgedBeneficiary>): MissingFields {
  const results = [record?.inftEligibilityResult, record?.quickRemitEligibilityResult]
  const result = results.find((one) => one && Object.keys(one).length)
  const fields: MissingFields = {}
  for (const { fieldName, missing } of result?.missingFields ?? []) if (missing) fields[fieldName] = 'missing'
  for (const { fieldName, missing } of result?.additionalFields ?? []) if (missing) fields[fieldName] = 'additional'
  for (const { fieldName, incorrect } of result?.incorrectFields ?? []) if (incorrect) fields[fieldName] = 'incorrect'
  return fields
}

export const findMissingInfo = defineRead<string, MissingFields>(
  'MISSING_INFO_BENEFICIARY',
  (beneId) => get(fillPath(Endpoints.BENEFICIARY_V2_DETAILS_BY_ID, { beneId })),
  {
    types: { request: 'REQUEST_MISSING_INFO_BENEFICIARY' },
    response: ({ data }: { data?: JudgedBeneficiary }) => missingFieldsOf(data),
  },
)

export const updateFavBene = defineOrder<{ beneficiaryId: string; favorite: boolean }>(
  'FAVORITE_BENEFICIARY',
  (data) => post(Endpoints.FAVORITE_BENEFICIARY_ENDPOINT, data),
  { types: { request: 'FAVORITE_BENEFICIARY' }, refreshes: beneficiaryReads },
)
