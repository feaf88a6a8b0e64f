import { createSelector } from '@reduxjs/toolkit'
import type { UnknownAction } from 'redux'
import type { ChosenPlace } from '@/core/maps/PlaceSearchPage'
import { defineAction } from '@/core/state/requestState'
import type { RootState } from '@/core/app/rootReducer'
import { setEmploymentType } from './employment/state'
import { nationalityOf } from './identity/casaOcrUtils'

/** The fields that were read from an Emirates ID or a passport. */
export type Reading = Partial<
  Record<
    | `${'first' | 'middle' | 'last'}_name`
    | `${'birth' | 'issue' | 'expiry'}_date`
    | 'mrz_first'
    | 'mrz_second'
    | 'mrz_third'
    | 'gender'
    | 'name_front'
    | 'nationality'
    | 'nationality_front'
    | 'nationality_code'
    | 'passport_number'
    | 'passport_number_front'
    | 'identity_number'
    | 'identity_number_front'
    | 'card_number'
    | 'user_pic'
    | 'photo',
    string
  >
>

export type AccountCreated = {
  accountNo: string
  appRefId: string
  cif: string
  hasDigitalProfile: boolean
  ibanNumber: string
  isHighRisk: boolean
  key: string
}

export type Address = {
  communicationAddress?: string
  communicationArea?: Partial<ChosenPlace>
  communicationEmirate?: string
  permanentAddress?: string
  permanentAddressLandmark?: string
  permanentAddressCity?: string
  permanentAddressCountry?: string
  deliveryAddressType?: string
}

/** '' until the question is answered. */
type Answer = boolean | ''

const initial = {
  isOzaApp: false,
  appInfo: { isReturningCustomer: false, appRefId: '' },
  nameOnDebitCard: '',
  branch: { sourceBranchId: '', sourceBranch: '' },
  countryOfBirth: '',
  sourceOfFunds: '',
  isExpectingFundsOutsideUae: '' as Answer,
  isTaxableOutSideUae: '' as Answer,
  purposeOfAccountOpening: '',
  address: { communicationAddress: '', communicationArea: {}, communicationEmirate: '' } as Address,
  selectedProductCode: '',
  selectedProductDetails: { productType: '', productLabel: '', accountType: '' },
  passportDetails: {} as Reading,
  eidDetails: {} as Reading,
  accountCreated: {
    accountNo: '',
    appRefId: '',
    cif: '',
    hasDigitalProfile: false,
    ibanNumber: '',
    isHighRisk: false,
    key: '',
  },
}
type MoreInfo = typeof initial & { emailIndemnity?: boolean; udaFlag?: boolean; debitCardRequired?: boolean }

const keySetBy = new Map<string, keyof MoreInfo>()

function setter<Key extends keyof MoreInfo>(type: string, key: Key) {
  keySetBy.set(type, key)
  return (payload: MoreInfo[Key]) => ({ type, payload })
}

export const setAppType = setter('SET_APP_TYPE', 'isOzaApp')
export const setAppInfo = setter('SET_APP_INFO', 'appInfo')
export const setCustomerBranchDetails = setter('SET_CUSTOMER_BRANCH_DETAILS', 'branch')
export const setSelectedProductDetails = setter('SET_SELECTED_PRODUCT_DETAILS', 'selectedProductDetails')
export const setSelectedProductCode = setter('SET_SELECTED_PRODUCT_CODE', 'selectedProductCode')
export const setPurposeOfAccountOpening = setter('SET_PURPOSE_OF_ACCOUNT_OPENING', 'purposeOfAccountOpening')
export const setSourceOfFunds = setter('SOURCE_OF_FUNDS', 'sourceOfFunds')
export const setUdaFlag = setter('SET_UDA_FLAG', 'udaFlag')
export const setEmailIndemnityFlag = setter('SET_EMAIL_INDEMNITY_FLAG', 'emailIndemnity')
export const setIsExpectingFundsOutsideUae = setter(
  'SET_TAX_DETAILS_IS_EXPECTING_FUNDS_FROM_OUTSIDE',
  'isExpectingFundsOutsideUae',
)
export const setIsTaxableOutSideUae = setter('SET_TAXABLE_OUTSIDE_UAT', 'isTaxableOutSideUae')
export const setdebitCardRequired = setter('SET_DEBIT_CARD_FLAG', 'debitCardRequired')
export const setAddressDetails = setter('SET_ADDRESS_DETAILS', 'address')
export const setNameOnDebitCard = setter('SET_NAME_ON_DEBIT_CARD', 'nameOnDebitCard')
export const setEidDetails = setter('SET_EID_DETAILS', 'eidDetails')
export const setPassportDetails = setter('SET_PASSPORT_DETAILS', 'passportDetails')
export const setAccountCreatedInfo = setter('SET_ACCOUNT_CREATED', 'accountCreated')
export const setCountryOfBirth = setter('SET_COUNTRY_OF_BIRTH', 'countryOfBirth')
export const setAddressDetailsField = defineAction(
  'SET_ADDRESS_DETAILS_FIELD',
  (field: keyof Address, value: Address[keyof Address]) => ({
    payload: { field, value },
  }),
)
export const clearCustomerInfo = defineAction('CLEAR_CUSTOMER_INFO')

/** Another ID number means another person, so the details that belong to the previous one are cleared. */
function withoutFormer(state: MoreInfo, reading: Reading): MoreInfo {
  const { eidDetails: former, nameOnDebitCard, countryOfBirth } = state
  if (former.identity_number !== reading.identity_number)
    return { ...state, nameOnDebitCard: '', countryOfBirth: '', passportDetails: {} }
  return {
    ...state,
    nameOnDebitCard: former.name_front === reading.name_front ? nameOnDebitCard : '',
    // If it equals the former nationality, it was only suggested.
    countryOfBirth: countryOfBirth === nationalityOf(former) ? nationalityOf(reading) : countryOfBirth,
  }
}

export function moreInfo(state: MoreInfo = initial, action: UnknownAction): MoreInfo {
  const key = keySetBy.get(action.type)
  if (key === 'eidDetails')
    return { ...withoutFormer(state, action.payload as Reading), eidDetails: action.payload as Reading }
  if (key) return { ...state, [key]: action.payload }
  // Both depend on the employment.
  if (setEmploymentType.match(action)) return { ...state, sourceOfFunds: '', purposeOfAccountOpening: '' }
  if (setAddressDetailsField.match(action))
    return { ...state, address: { ...state.address, [action.payload.field]: action.payload.value } }
  return clearCustomerInfo.match(action) ? initial : state
}

/** All that is known about the applicant, with the address and the reference flattened into one record. */
export const customerMoreInfoSelector = createSelector(
  (state: RootState): MoreInfo => state.casa.onboarding.moreInfo,
  ({ appInfo, address, ...record }) => ({ ...record, ...appInfo, ...address }),
)
