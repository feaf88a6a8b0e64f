import type { LocalFile } from '@/core/files/fileTypes'
import { type Multipart, multipart } from '@/core/files/multipart'
import { Endpoints } from '@/core/network/endpoints'
import { get, post, put } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { answered, defineOrder, defineRead } from '@/core/state/defineRequest'
import { defineAction, getBasicSelectReducer } from '@/core/state/requestState'
import { inOwnLanguage } from '@/core/network/inOwnLanguage'
import { convertDocumentToFile, convertStoredDocuments } from './documentFiles'
import { ELIGIBILITY_ERROR_CODE, PERFORM_OCR_ERROR_CODES } from './localEquitiesConstants'
import type {
  AnswersPayload,
  Category,
  ConvertedFiles,
  CustomerDetails,
  DocumentKind,
  Eligibility,
  OcrResult,
  Questionnaire,
  ReviewDetails,
  SettlementAccount,
  Standing,
  StoredDocument,
  StoredDocuments,
  Terms,
  TradingCountry,
} from './types'

/**
 * There may be several reasons why a customer is ineligible. A missing account comes first, because the customer can
 * resolve it.
 */
export function eligibilityOf({ data }: { data?: Eligibility }) {
  const reasons = data?.errorDetails ?? []
  if (!reasons.length) return data
  const reason = reasons.findLast(({ errorCode }) => errorCode === ELIGIBILITY_ERROR_CODE.NO_CASA) ?? reasons[0]
  throw { ...reason, isIneligible: true }
}

export const velmoraSecuritiesOnboardingEligibility = defineRead<void, Eligibility>(
  'VELMORA_SEC_ONBOADING_ELIGIBILITY',
  () => get(Endpoints.LOCAL_EQUITIES_ELIGIBILITY),
  { response: eligibilityOf, needsData: true },
)
export const velmoraSecurityOnboardingEligibilityClear = velmoraSecuritiesOnboardingEligibility.clear

export const casaAccounts = defineRead<void, { accounts?: SettlementAccount[] }>('VELMORA_SEC_CASA_ACCOUNT', () =>
  inOwnLanguage(get(Endpoints.LOCAL_EQUITIES_CASA_ACCOUNTS)),
)

const canBeAnswered = ({ questionnairesList: questions }: Partial<Questionnaire> = {}) =>
  questions?.length && questions.every(({ answers }) => answers?.length)

const defineQuestions = (name: string) =>
  defineRead<{ category: Category }, Questionnaire>(
    name,
    ({ category }) => inOwnLanguage(post(Endpoints.LOCAL_EQUITIES_GET_QUESTIONARY, { category })),
    { response: ({ data }: { data?: Questionnaire }) => (canBeAnswered(data) ? data : undefined), needsData: true },
  )
const postQuestionary = ({ data }: { data: AnswersPayload }) => post(Endpoints.LOCAL_EQUITIES_POST_QUESTIONARY, data)

export const getQuestioner = defineQuestions('VELMORA_SEC_GET_QUESTIONS')
export const postAnswers = defineOrder('VELMORA_SEC_POST_ANSWERS', postQuestionary, { needsStatus: true })
export const onboardingQuestions = defineQuestions('VELMORA_SEC_ONBOARDING_GET_QUESTIONS')
export const onboardingPostAnswers = defineOrder('VELMORA_SEC_ONBOARDING_POST_ANSWERS', postQuestionary, {
  needsBody: true,
})

export const documentFetch = defineRead<void, { customerDocumentList?: StoredDocument[] }>(
  'LOCAL_EQUITIES_DOCUMENT_FETCH',
  () => get(Endpoints.LOCAL_EQUITIES_GET_ID_DOCUMENT),
  { lasts: true },
)

export const convertedFiles = defineRead<{ type: DocumentKind; docs: StoredDocuments }, ConvertedFiles>(
  'LOCAL_EQUITIES_DOCUMENT_CONVERT',
  async ({ type, docs }) => answered(await convertStoredDocuments(type, docs)),
  { lasts: true },
)

export const documentUpload = defineOrder<Multipart, OcrResult>(
  'LOCAL_EQUITIES_DOCUMNETUPLOAD',
  (form) => post(Endpoints.LOCAL_EQUITIES_POST_ID_DOCUMENT, form),
  { needsData: true, codes: Object.values(PERFORM_OCR_ERROR_CODES) },
)

export const convertedSignature = defineRead<StoredDocument, { file: LocalFile }>(
  'LOCAL_EQUITIES_SIGNATURE_CONVERT',
  async (drawing) => answered({ file: await convertDocumentToFile(drawing) }),
)

export const postSignature = defineOrder<LocalFile>(
  'VELMORA_SEC_POST_SIGNATURE',
  (signature) => post(Endpoints.LOCAL_EQUITIES_SAVE_SIGNATURE, multipart({ signature })),
  { needsStatus: true },
)

export const getSignature = defineRead<void, { signature?: StoredDocument }>(
  'VELMORA_SEC_GET_SIGNATURE',
  () => get(Endpoints.LOCAL_EQUITIES_GET_SIGNATURE),
  { lasts: true },
)

export const getCustomerDetails = defineRead<void, Partial<CustomerDetails>>(
  'VELMORA_SEC_GET_CUSTOMER_DTLS',
  () => post(Endpoints.LOCAL_EQUITIES_POST_REVIEW_DETAILS),
  { needsData: false },
)

export const postCustomerDetails = defineOrder<ReviewDetails & { accountNumber: string }>(
  'VELMORA_SEC_POST_CUSTOMER_DTLS',
  (details) => put(Endpoints.LOCAL_EQUITIES_PUT_REVIEW_DETAILS, details),
)

export const countries = defineRead<void, TradingCountry[]>(
  'VELMORA_SEC_GET_COUNTRY',
  () => get(Endpoints.LOCAL_EQUITIES_COUNTRY_DETAILS),
  { needsData: true },
)

export const termsConditions = defineRead<void, Terms>(
  'VELMORA_SEC_TERMS_CONDITIONS',
  () => inOwnLanguage(get(Endpoints.LOCAL_EQUITIES_VELMORA_SEC_TERMS_CONDITIONS)),
  {
    response: ({ status, data }: { status?: string; data?: Terms }) =>
      status === 'success' && data?.sections?.some(({ items }) => items?.length) ? data : undefined,
    needsData: true,
  },
)

/** Accepting the terms also submits the application. */
export const postTermsConditions = defineOrder<{ version: string }, Standing>(
  'VELMORA_SEC_POST_TERMS_CONDITIONS',
  (terms) => post(Endpoints.LOCAL_EQUITIES_VELMORA_SEC_ACCEPT_TERMS_CONDITIONS, terms),
  { needsBody: true },
)

type UserSelectedData = {
  selectedAccount?: SettlementAccount | null
  reviewDetails?: ReviewDetails | null
  /** The customer came from an IPO, and gets a button that leads back to it. */
  isForIpo?: boolean
}

export const velmoraSecuritySaveUserSelectedData = defineAction<UserSelectedData>('VELMORA_SEC_SAVE_USER_SELECTED_DATA')
export const velmoraSecurityQuestionInDecPageRequest = defineAction<{ data: AnswersPayload }>(
  'VELMORA_SEC_QUESTIONS_IN_DECLARATION_SET',
)
export const velmoraSecurityQuestionInDecPageClear = defineAction('VELMORA_SEC_QUESTIONS_IN_DECLARATION_CLEAR')
export const clearAllVelmSecurityDataRequest = defineAction('VELMORA_SEC_CLEAR_ALL_DATA_REQUEST')

const fields = combineReducers({
  velmoraSecuritiesOnboardingEligibility: velmoraSecuritiesOnboardingEligibility.reducer,
  casaAccounts: casaAccounts.reducer,
  getQuestioner: getQuestioner.reducer,
  postAnswers: postAnswers.reducer,
  quesionsInDeclaration: getBasicSelectReducer<{ data: AnswersPayload }>({
    select: velmoraSecurityQuestionInDecPageRequest,
    clear: velmoraSecurityQuestionInDecPageClear,
  }),
  documentFetch: documentFetch.reducer,
  convertedFiles: convertedFiles.reducer,
  documentUpload: documentUpload.reducer,
  convertedSignature: convertedSignature.reducer,
  postSignature: postSignature.reducer,
  getSignature: getSignature.reducer,
  getCustomerDetails: getCustomerDetails.reducer,
  postCustomerDetails: postCustomerDetails.reducer,
  onboardingQuestions: onboardingQuestions.reducer,
  onboardingPostAnswers: onboardingPostAnswers.reducer,
  countries: countries.reducer,
  termsConditions: termsConditions.reducer,
  postTermsConditions: postTermsConditions.reducer,
  userSelectedData: getBasicSelectReducer<UserSelectedData>({ select: velmoraSecuritySaveUserSelectedData }),
})

/**
 * Leaving the journey clears everything except the saved details and choices. The next application clears those when it
 * starts.
 */
export const localEquitiesReducer: typeof fields = (state, action) =>
  fields(
    clearAllVelmSecurityDataRequest.match(action)
      ? { postCustomerDetails: state?.postCustomerDetails, userSelectedData: state?.userSelectedData }
      : state,
    action,
  )
