import type { Reducer } from 'redux'
import { ClientType } from '@/core/network/clientType'
import { Endpoints } from '@/core/network/endpoints'
import { get, post } from '@/core/network/requests'
import { defineAction } from '@/core/state/requestState'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { accLoanDep, wealthOnboarding } from '@/features/products/holdings/state'
import { postAsNewcomer } from '@/features/casa/onboarding/wealthBundle/state'
import { inOwnLanguage } from '@/core/network/inOwnLanguage'
import { readQuestions } from '../shared/questionnaire/rules'
import type { AskedQuestion, PostedAnswer, Question } from '../shared/questionnaire/types'
import type { Currency, MasterAgreement, OnboardingStatus, OpenedAccounts, RiskResult } from './types'

/** The `mode` parameter tells the bank which journey sends the request. */
export const API_FLAGS = {
  ON_BOARDING: 'VMONB_V2',
  CPRA_RENEWAL: 'VMREN_V2',
  ADD_ACCOUNT: 'VMEXT',
  BUNDLE: 'VMNTBWLBP_V2',
} as const

/**
 * The payload that identifies the journey. A new customer's requests go to the onboarding service, with the number of
 * the new account in `data`.
 */
export type Asker = { mode: string; isNTB?: boolean; data?: object }

const inMode = (url: string, { mode }: Asker) => `${url}?mode=${mode}`

const requestFor = (url: string, ntbUrl: string) => (asker: Asker) =>
  inOwnLanguage(asker.isNTB ? postAsNewcomer(inMode(ntbUrl, asker), asker.data ?? {}) : get(inMode(url, asker)))

const client = ({ isNTB }: Asker) => (isNTB ? ClientType.CASA : ClientType.VOL)

export const session = defineRead<Asker, object>(
  'WEALTH_INITIALIZE_SESSION',
  requestFor(Endpoints.IB_SESSION, Endpoints.INVESTMENT_NTB_INITIATE),
  { client, lasts: true, response: (body: { data?: object }) => body.data ?? {} },
)

const getStatus = () => get(Endpoints.WEALTH_ONBOARDING_STATUS)
export const onBoardStatus = defineRead<void, OnboardingStatus>('WEALTH_ONBOARDING', getStatus, { needsData: false })
/** The same request for the investments page, which stays mounted while a journey on top of it clears its own state. */
export const investorOverview = defineRead<void, OnboardingStatus>('WEALTH_INVESTOR_OVERVIEW', getStatus, {
  needsData: false,
})

/** All reads with the customer's data as an investor. */
export const investorReads = [onBoardStatus, investorOverview, wealthOnboarding]

export const cpra = defineRead<Asker, Question[]>(
  'CPRA',
  requestFor(Endpoints.GET_CPRA_QUESTION, Endpoints.CPRA_NTB_QUESTIONS),
  { client, needsData: true, response: ({ data }: { data?: AskedQuestion[] }) => readQuestions(data) },
)

export const cpraAgreement = defineRead<Asker, { content: string }>(
  'CPRA_AGREEMENT',
  requestFor(Endpoints.ACKNOWLEDGEMENT, Endpoints.CPRA_NTB_ACKNOWLEDGEMENT),
  { client, needsData: true },
)

export const cpraStatus = defineRead<Asker, RiskResult>(
  'WEALTH_CPRA_STATUS',
  (asker) => get(inMode(Endpoints.IB_CPRA_DETAILS, asker)),
  { needsData: false },
)

export const postCpra = defineOrder<Asker & { answers: PostedAnswer[] }, { data?: RiskResult }>(
  'POST_CPRA',
  ({ answers, ...asker }) =>
    asker.isNTB
      ? postAsNewcomer(inMode(Endpoints.CPRA_NTB_CONFIRM, asker), { ...asker.data, userQuestions: answers })
      : post(inMode(Endpoints.POST_CPRA_ANSWER, asker), answers),
  { client, whole: true, refreshes: [onBoardStatus, investorOverview] },
)

export const currencyList = defineRead<Asker, Currency[]>(
  'WEALTH_GET_CURRENCIES',
  (asker) => inOwnLanguage(get(inMode(Endpoints.GET_CURRENCIES, asker))),
  { needsData: true },
)

export const imaDocument = defineRead<Asker, MasterAgreement>(
  'IMA',
  requestFor(Endpoints.GET_IMA_FORM, Endpoints.IMA_NTB_DIGITAL_DOC),
  {
    client,
    needsData: true,
    lasts: true,
    response: ({ data }: { data?: MasterAgreement & { document?: MasterAgreement } }, { isNTB }) =>
      isNTB ? data?.document : data,
  },
)

export const account = defineOrder<
  { mode: string; data: { currencies: string[]; imaAccepted?: boolean } },
  OpenedAccounts
>('WEALTH_ACCOUNT', (order) => post(inMode(Endpoints.CREATE_IVT_ACCOUNTS, order), order.data), {
  needsBody: false,
  refreshes: [investorOverview, wealthOnboarding, accLoanDep],
})

/** The running journey. */
export const noClient = { apiMode: '', isCpraRenewal: false, isAddNewAccount: false, onboarding: false }
export type Client = typeof noClient
export const setClient = defineAction<Partial<Client>>('SET_CLIENT')

const clientReducer: Reducer<Client> = (state = noClient, action) =>
  setClient.match(action) ? { ...state, ...action.payload } : state

/** Replaces the previous choice. Adding to it would open accounts twice after going back and forth. */
export const setAccountCurrencies = defineAction<Currency[]>('WEALTH_SET_CURRENCIES')

const currencies: Reducer<Currency[]> = (state = [], action) =>
  setAccountCurrencies.match(action) ? action.payload : state

export const journeyRequests = [
  session,
  cpra,
  onBoardStatus,
  cpraAgreement,
  postCpra,
  currencyList,
  imaDocument,
  account,
  cpraStatus,
]

export const onboardingFields = {
  client: clientReducer,
  currencies,
  session: session.reducer,
  cpra: cpra.reducer,
  onBoardStatus: onBoardStatus.reducer,
  cpraAgreement: cpraAgreement.reducer,
  postCpra: postCpra.reducer,
  currencyList: currencyList.reducer,
  imaDocument: imaDocument.reducer,
  account: account.reducer,
  cpraStatus: cpraStatus.reducer,
}
