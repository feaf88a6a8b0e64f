import type { RootState } from '@/core/app/rootReducer'
import { buildConfig } from '@/core/config/buildConfig'
import { Endpoints } from '@/core/network/endpoints'
import { fetchContent } from '@/core/network/fetchContent'
import { fillPath, get, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { answered, defineOrder, defineRead } from '@/core/state/defineRequest'
import { defineAction, getBasicSelectReducer } from '@/core/state/requestState'
import { accLoanDep } from '@/features/products/holdings/state'
import { inOwnLanguage } from '@/core/network/inOwnLanguage'
import { CURRENT_IPO, ELIGIBILITY_ERROR_CODE, SUBMISSION_ERROR_CODE } from './ipoConstants'
import type {
  Broker,
  Eligibility,
  Investor,
  IpoAccount,
  IpoDetails,
  IpoDocument,
  IpoSelection,
  JourneyDetails,
  Prospectus,
  Submission,
  Subscription,
  Validation,
} from './types'

/** Resets the whole journey. */
export const clearAllIpoDataRequest = defineAction('CLEAR_ALL_IPO_DATA_REQUEST')
export const setIpoSelectedData = defineAction<IpoSelection>('IPO_SELECTED_DATA_SET')
export const setEntryPointData = defineAction<{ entryFrom: string }>('SET_ENTRY_POINT')
export const clearEntryPointData = defineAction('CLEAR_ENTRY_POINT')

type Issuer = { issuer: string }
const typesOf = (name: string) => ({ failure: `${name}_ERROR`, clear: clearAllIpoDataRequest })

const defineOfferRead = <Response>(name: string, path: `/wealth/ipo/${string}/issuerVal`, showsMoney = false) =>
  defineRead<Issuer, Response>(name, ({ issuer }) => inOwnLanguage(get(path.replace('issuerVal', issuer))), {
    types: typesOf(name),
    needsData: true,
    showsMoney,
  })

export const ipoProspectus = defineOfferRead<Prospectus>('IPO_PROSPECTUS', Endpoints.IPO_PROSPECTUS)
export const ipoAccounts = defineOfferRead<IpoAccount[]>('IPO_ACCOUNTS_SELECTION', Endpoints.IPO_ACCOUNT_DETAILS, true)
export const ipoTnc = defineOfferRead<{ declarations: string[] }>('IPO_TNC', Endpoints.IPO_TNC)
export const ipoImaDetails = defineOfferRead<IpoDocument>('IPO_IMA', Endpoints.IPO_IMA_REQUEST)
export const ipoLeveragePdfDetails = defineOfferRead<IpoDocument>('IPO_GETLEVERAGEPDF', Endpoints.IPO_LEVERAGE_REQUEST)
export const ipoJourneyDetails = defineOfferRead<JourneyDetails>(
  'IPO_GETIPOJOURNEYDETAILS',
  Endpoints.IPO_JOURNEY_DETAILS_REQUEST,
)

/** An ineligible customer gets a failure with the reason. A missing account takes precedence over other reasons. */
export const ipoSubscriptionEligibility = defineRead<Issuer, Eligibility>(
  'IPO_ELIGIBILITY',
  (body) => post(Endpoints.IPO_SUBSCRIPTION_ELIGIBILITY, body),
  {
    types: typesOf('IPO_ELIGIBILITY'),
    needsData: false,
    response: ({ data }: { data?: Eligibility }) => {
      const reasons = data?.errorDetails ?? []
      const reason = reasons.find(({ errorCode }) => errorCode === ELIGIBILITY_ERROR_CODE.NO_CASA) ?? reasons[0]
      if (reason) throw reason
      return data
    },
  },
)

const DESCRIPTION_WAIT = 5000

/** The description is optional, so a failure is ignored. */
function fetchCDNData(lang: string) {
  const file = `details_${buildConfig.ENV_NAME}_${lang}.json?t=${Date.now()}`
  return fetchContent(`wealth/common/ipo/${CURRENT_IPO}/${file}`, DESCRIPTION_WAIT).catch(() => null)
}

export const ipoDetailsContent = defineRead<string, IpoDetails>(
  'IPO_DETAILS_CONTENT',
  async (lang) => answered((await fetchCDNData(lang)) ?? {}),
  {
    types: { request: 'IPO_DETAILS_CONTENT_FETCH', success: 'IPO_DETAILS_CONTENT_SET', clear: clearAllIpoDataRequest },
  },
)

export const queryBroker = defineRead<Issuer & { data: { nin: string } }, Investor>(
  'IPO_QUERY_BROKERS',
  ({ issuer, data }) => post(fillPath(Endpoints.IPO_QUERY_BROKER, { issuerVal: issuer }), data),
  {
    types: typesOf('IPO_QUERY_BROKERS'),
    throttle: 500,
    response: ({ data = {} }: { data?: Omit<Investor, 'brokersDetail'> & { brokersDetail?: Broker[] } }) => ({
      firstName: data.firstName,
      lastName: data.lastName,
      brokersDetail: data.brokersDetail?.map((broker) => ({
        ...broker,
        displayName: [broker.brokerName, broker.brokerAccountNumber].filter(Boolean).join(' - '),
      })),
    }),
  },
)

/** `data` is true if debits from the account are blocked. */
export const freezeDetails = defineRead<{ accountNumber: string }, { data?: boolean }>(
  'IPO_ACCOUNT_FREEZES',
  (account) => get(fillPath(Endpoints.CHECK_ACCOUNT_DEBIT_FREEZE, account)),
  { types: typesOf('IPO_ACCOUNT_FREEZES'), whole: true, needsData: false },
)

export const validateData = defineRead<Issuer & { data: Subscription }, Validation>(
  'IPO_VALIDATE_DATA',
  ({ issuer, data }) => post(fillPath(Endpoints.IPO_VALIDATE_DATA, { issuerVal: issuer }), data),
  { types: typesOf('IPO_VALIDATE_DATA'), needsData: false },
)

export const submitIpoIma = defineOrder<Issuer>(
  'CONFIRM_IPO_IMA',
  ({ issuer }) => post(fillPath(Endpoints.IPO_IMA_CONFIRM, { issuerVal: issuer })),
  { types: typesOf('CONFIRM_IPO_IMA'), needsBody: true },
)

export const ipoSubmit = defineOrder<Issuer & { data: Subscription }, Submission>(
  'IPO_SUBSCRIPTION_SUBMIT',
  ({ issuer, data }) => post(fillPath(Endpoints.IPO_SUBMIT_DATA, { issuerVal: issuer }), data),
  {
    types: typesOf('IPO_SUBSCRIPTION_SUBMIT'),
    codes: Object.values(SUBMISSION_ERROR_CODE),
    refreshes: [accLoanDep],
  },
)

export const ipoSubscriptionReducer = combineReducers({
  ipoSubscriptionEligibility: ipoSubscriptionEligibility.reducer,
  ipoDetailsContent: ipoDetailsContent.reducer,
  ipoProspectus: ipoProspectus.reducer,
  accounts: ipoAccounts.reducer,
  journeySelectedData: getBasicSelectReducer<IpoSelection>({
    select: setIpoSelectedData,
    clear: clearAllIpoDataRequest,
  }),
  tnc: ipoTnc.reducer,
  queryBroker: queryBroker.reducer,
  validateData: validateData.reducer,
  submit: ipoSubmit.reducer,
  entryPoint: getBasicSelectReducer<{ entryFrom: string }>({
    select: setEntryPointData,
    clear: clearEntryPointData,
  }),
  ipoImaDetails: ipoImaDetails.reducer,
  submitIpoIma: submitIpoIma.reducer,
  ipoLeveragePdfDetails: ipoLeveragePdfDetails.reducer,
  ipoJourneyDetails: ipoJourneyDetails.reducer,
  freezeDetails: freezeDetails.reducer,
})

export const ipoSubscriptionSelector = (state: RootState) => state.wealthInvestments.ipoSubscription

/** The journey that opened the local-equities journey, if any. */
export const entryFromSelector = (state: RootState) => ipoSubscriptionSelector(state).entryPoint.selectedItem?.entryFrom
