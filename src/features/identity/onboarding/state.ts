/*
 * Defines the onboarding's requests and the part of the store that holds their results and the
 * applicant's answers. Screens send the requests and dispatch the actions; the reducers gather it
 * all under `accountOnboarding`, where the selectors read it. One action returns the whole part to
 * its start, so nothing of one applicant is carried into the next application.
 */
import type { UnknownAction } from 'redux'
import type { Multipart } from '@/core/files/multipart'
import { ClientType } from '@/core/network/clientType'
import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { defineAction } from '@/core/state/requestState'
import { useAppSelector } from '@/core/state/useAppSelector'
import { defineOtp, type OtpVerdict } from '@/features/applicant/code/defineOtp'
import { defineCredentials } from '@/features/applicant/credentials/defineCredentials'
import {
  clearEmploymentDetails,
  setEmploymentDetails,
  setEmploymentDetailsField,
  setEmploymentType,
} from '@/features/casa/onboarding/employment/state'
import { livenessCheckReducer } from '../faceCheck/state'
import type { OcrProperties, OcrResult } from '../shared/documents'
import { refusals } from '../shared/errorCodes'
import type { employmentRequestOf } from './onboardingEmploymentHelpers'
import type { formatTaxDetailsRequest } from './taxDetailsHelpers'

/**
 * Spread into each request here, so that they all go through the same client.
 */
const onEfr = { client: ClientType.EFR }
/**
 * Names the failure action explicitly: `withError('GET_ELIGIBLE_PRODUCT_DETAILS')` sets it to
 * `GET_ELIGIBLE_PRODUCT_DETAILS_ERROR`.
 */
const withError = (name: string) => ({ ...onEfr, types: { failure: `${name}_ERROR` } })

/**
 * The verdict sits in `data`, beside the reference and the data of an earlier application.
 * Everything is optional, so readers need their own fallbacks.
 */
export type CodeAnswer = {
  data?: OtpVerdict
  appRefId?: string
  resumeCustomerDetails?: { ocrPropertiesDto?: OcrProperties }
}
/**
 * The order of the spread in `verdictOf` matters: `{}` becomes `{ otpValid: true }`, while `{
 * otpValid: false }` overrides the default. A response without `data` gives no verdict, which ends
 * as a validation error.
 */
export const efrOtp = defineOtp<CodeAnswer>({
  generate: 'GENERATE_OTP_EFR',
  validate: 'VALIDATE_OTP_EFR',
  reset: 'RESET_OTP_EFR_DATA',
  resetTimer: 'RESET_OTP_EFR_GENERATION_TIMER',
  updateTimer: 'UPDATE_OTP_EFR_GENERATION_TIMER',
  // Only an explicit `otpValid: false` refuses the code.
  verdictOf: (response) => response?.data && { otpValid: true, ...response.data },
  // The status of the response doesn't count, so the verdict alone decides: a response with no
  // status can still validate the code.
  isSuccess: () => true,
  ...onEfr,
})

/**
 * `needsData: false` is set for this upload and the two job checks, but not for the list of
 * products.
 */
export const erfOnBoardingEIDUpload = defineRead<Multipart, OcrResult>(
  'ERF_ON_BOARDING_EID_UPLOAD',
  (form) => post(Endpoints.EFR_SEND_OCR_ENDPOINT, form),
  { ...onEfr, needsData: false },
)
export const erfOnBoardingEIDConfirm = defineOrder<{ countryOfBirth: string; nameOnPassport: string }>(
  'ERF_ON_BOARDING_EID_CONFIRM',
  (body) => post(Endpoints.EFR_CONFIRM_OCR_ENDPOINT, body),
  onEfr,
)

/** The response to a job check. `passesCheck` evaluates it. */
export type JobCheck = { isValid?: boolean; isEligible?: boolean }

/** Checks whether the salary is usual for the job. */
export const validateCustomerSalary = defineRead<{ salary: string; designation: string }, JobCheck>(
  'VALIDATE_SALARY_OZA',
  (job) => post(Endpoints.EFR_VALIDATE_SALARY, job),
  { ...onEfr, needsData: false },
)
/** Checks for domestic workers of the Tadbeer centres, who need no minimum salary. */
export const checkTadbeerEligibility = defineRead<{ companyName: string }, JobCheck>(
  'CHECK_TADBEER_ELIGIBILITY',
  (job) => post(Endpoints.EFR_ONBOARDING_TADBEER_ELIGIBILITY, job),
  { ...withError('CHECK_TADBEER_ELIGIBILITY'), needsData: false },
)
/**
 * Its body type is taken from `employmentRequestOf`, so a change to that function shows up here at
 * compile time.
 */
export const saveOnboardingAllEmploymentDetails = defineOrder<ReturnType<typeof employmentRequestOf>>(
  'SAVE_ONBOARDING_ALL_EMPLOYMENT_DETAILS',
  (body) => post(Endpoints.EFR_ONBOARDING_SAVE_EMPLOYMENT_DETAILS, body),
  withError('SAVE_ONBOARDING_ALL_EMPLOYMENT_DETAILS'),
)

/**
 * Takes the work details and answers with a list of strings; the choice among the products is
 * saved by the next request.
 */
export const getEligibleProductDetails = defineRead<
  { employmentStatus: string; salary: string; designation: string },
  string[]
>(
  'GET_ELIGIBLE_PRODUCT_DETAILS',
  (job) => post(Endpoints.EFR_ONBOARDING_GET_PRODUCT_DETAILS, job),
  withError('GET_ELIGIBLE_PRODUCT_DETAILS'),
)
export const saveOnboardingProductDetails = defineOrder<{ selectedProdCode: string }>(
  'SAVE_ONBOARDING_PRODUCT_DETAILS',
  (choice) => post(Endpoints.EFR_ONBOARDING_SAVE_PRODUCT_DETAILS, choice),
  withError('SAVE_ONBOARDING_PRODUCT_DETAILS'),
)

/**
 * Expects the body that `formatTaxDetailsRequest` builds, and follows its type.
 */
export const erfOnBoardingTaxDetails = defineOrder<ReturnType<typeof formatTaxDetailsRequest>>(
  'ERF_ON_BOARDING_TAX_DETAILS',
  (body) => post(Endpoints.EFR_TAX_DETAILS_ENDPOINT, body),
  onEfr,
)

/**
 * All fields are optional, because an account counts as open even when the response has no data;
 * the stored response is then an empty object.
 */
export type AccountInfo = { accountNo?: string; iban?: string; efrJourneyFlow?: string; designationCategory?: string }
type DeliveryDetails = {
  deliveryAddress: Record<'flat' | 'building' | 'area' | 'emirate', string>
  /** The home address of applicants from outside the Gulf. */
  permanentAddress: { city: string; country: string } | undefined
  /** The terms are accepted. */
  udaFlag: boolean
}
/** Sending the delivery details opens the account. */
export const erfOnBoardingDeliveryDetails = defineOrder<DeliveryDetails, AccountInfo>(
  'ERF_ON_BOARDING_DELIVERY_DETAILS',
  (body) => post(Endpoints.EFR_ACCOUNT_CREATE_ENDPOINT, body),
  { ...onEfr, codes: refusals },
)

export const erfOnBoardingCreateCredential = defineCredentials('ERF_ON_BOARDING_CREATE_CREDENTIAL', {
  url: Endpoints.EFR_CREATE_CREDENTIALS_ENDPOINT,
  // Letter case doesn't matter: `SUCCESS` and `success` both pass. A response without `signup`
  // counts as a failure.
  succeeded: ({ data }) => data?.signup?.toLowerCase() === 'success',
  ...onEfr,
})

/**
 * The starting values, and also the source of the `CustomerInfo` type: a field added here becomes
 * part of the state and of `setCustomerInfo`.
 */
const newCustomer = {
  appRefId: '',
  /** The Emirates ID data that an earlier application has read. */
  resumeCustomerDetails: {} as OcrResult,
  eidOcrNationalityCode: '',
  countryOfBirth: '',
  isTadbeer: false,
  selectedProdCode: '',
  customerPassportDetails: {},
  customerVisaDetails: {},
}
type CustomerInfo = typeof newCustomer

/**
 * Takes any subset of the fields, so a caller sends just what it knows.
 */
export const setCustomerInfo = defineAction<Partial<CustomerInfo>>('SET_CUSTOMER_INFO_ONBOARDING_DATA')
/**
 * Handled by `accountOnboardingReducer` for all slices at once, not by the single reducers.
 */
export const clearAllOnboardingData = defineAction('CLEAR_ALL_ONBOARDING_DATA')

/**
 * The merge is shallow: `{ isTadbeer: true }` leaves `appRefId` alone, but a new
 * `resumeCustomerDetails` replaces the old object whole.
 */
const customerInfoReducer = (state = newCustomer, action: UnknownAction): CustomerInfo =>
  setCustomerInfo.match(action) ? { ...state, ...action.payload } : state

/**
 * Texts start empty rather than undefined, the salary included, so they can go straight into the
 * form. The salary counts as transferred unless an answer says otherwise.
 */
const noEmployment = {
  employmentType: '',
  companyName: '',
  annualIncome: '',
  designation: '',
  salary: '',
  workAddress: '',
  workEmirate: '',
  workArea: '',
  isSalaryTransferred: true,
  approxBalToMaintain: '',
  sponsorName: '',
  /** The country's code. */
  sponsorNationality: '',
  sponsorEmploymentType: '',
  businessIndustriesList: [] as string[],
}
export type EmploymentData = typeof noEmployment

/**
 * Keeps the work details across the employment screens. Choosing the stored type again returns the
 * same state, so going back and confirming loses nothing. A different type starts over from
 * `noEmployment`, which also empties the salary and the industries.
 */
function employmentData(state = noEmployment, action: UnknownAction): EmploymentData {
  // Another employment type has other details.
  if (setEmploymentType.match(action))
    return action.payload === state.employmentType ? state : { ...noEmployment, employmentType: action.payload }
  // Merges, so details that the payload doesn't mention stay as they were.
  if (setEmploymentDetails.match(action)) return { ...state, ...action.payload }
  if (setEmploymentDetailsField.match(action)) return { ...state, [action.payload.field]: action.payload.value }
  // Clearing resets the employment type too, and any other action leaves the state untouched.
  return clearEmploymentDetails.match(action) ? noEmployment : state
}

/**
 * The keys are the paths that selectors use, such as `otpGeneration` or
 * `erfDeliveryDetailsReducer.response`. Renaming one means changing its readers as well.
 */
const parts = combineReducers({
  customerInfoReducer,
  otpGeneration: efrOtp.reducer,
  erfUploadEIDReducer: combineReducers({
    uploadEID: erfOnBoardingEIDUpload.reducer,
    confirmEID: erfOnBoardingEIDConfirm.reducer,
  }),
  livenessCheck: livenessCheckReducer,
  employmentInfo: combineReducers({
    employmentData,
    saveEmploymentInfo: saveOnboardingAllEmploymentDetails.reducer,
    tadbeerCheck: checkTadbeerEligibility.reducer,
    salaryCheck: validateCustomerSalary.reducer,
  }),
  productDetails: combineReducers({
    getProductDetails: getEligibleProductDetails.reducer,
    saveProductDetails: saveOnboardingProductDetails.reducer,
  }),
  erfTaxDetailsReducer: erfOnBoardingTaxDetails.reducer,
  erfDeliveryDetailsReducer: erfOnBoardingDeliveryDetails.reducer,
  erfAccountCreateReducer: erfOnBoardingCreateCredential.reducer,
})

/**
 * On the clearing action the slices get `undefined` as their state and so fall back to their
 * initial values, request results included. A slice added to `parts` is reset with the rest and
 * needs no case of its own.
 */
export const accountOnboardingReducer = (state: ReturnType<typeof parts> | undefined, action: UnknownAction) =>
  parts(clearAllOnboardingData.match(action) ? undefined : state, action)

export const useOnboardingCustomerInfo = () => useAppSelector((state) => state.accountOnboarding.customerInfoReducer)
/**
 * Gives the details as stored, with every field present, even before the first question is
 * answered.
 */
export const useOnboardingEmploymentData = () =>
  useAppSelector((state) => state.accountOnboarding.employmentInfo.employmentData)
