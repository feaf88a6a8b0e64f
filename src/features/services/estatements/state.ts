import { Endpoints } from '@/core/network/endpoints'
import { get, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { bareTypes } from '@/core/state/requestState'

export const EStatementType = { CONSOLIDATEDRELATION: 'consolidatedRelation', CREDITCARD: 'creditCard' } as const
export type StatementKind = (typeof EStatementType)[keyof typeof EStatementType]

export const frequencies = ['MONTHLY', 'QUARTERLY'] as const

/** Without a subscription, all fields are missing. */
export type Subscription = { frequency?: string; email?: string; secondaryEmail?: string }

export type Statement = {
  generatedOn: string
  sentOn?: string
  email?: string
  accountNumber?: string
  creditCardNo?: string
}

export const fetchSubscriptionDetails = defineRead<void, Subscription>(
  'FETCH_SUBSCRIPTION_DETAILS',
  () => get(Endpoints.FETCH_ESTATEMENT_SUBSCRIPTION_DETAILS),
  { types: bareTypes('FETCH_SUBSCRIPTION_DETAILS'), response: ({ data }: { data?: Subscription }) => data ?? {} },
)

export const sendSubscriptionData = defineOrder<Subscription>(
  'SEND_SUBSCRIPTION_DATA',
  (subscription) => post(Endpoints.SEND_ESTATEMENT_SUBSCRIPTION_DATA, subscription),
  { types: bareTypes('SEND_SUBSCRIPTION_DATA'), refreshes: [fetchSubscriptionDetails] },
)

export const sendUnsubscriptionRequest = defineOrder(
  'SEND_UNSUBSCRIPTION_REQUEST',
  () => post(Endpoints.SEND_UNSUBSCRIPTION_REQUEST, {}),
  { types: bareTypes('SEND_UNSUBSCRIPTION_REQUEST'), refreshes: [fetchSubscriptionDetails] },
)

export const fetchEStatment = defineRead<void, Partial<Record<StatementKind, Statement[]>>>('ESTATEMET_LIST', () =>
  get(Endpoints.FETCH_ESTATEMENT_ENDPOINT),
)

/** Returns the PDF in Base64. */
export const requestDownloadEStatement = defineRead<Statement, string>('ESTATEMET_DOWNLOAD', (statement) =>
  post(Endpoints.DOWNLOAD_ESTATEMENT_ENDPOINT, statement),
)

export const estatementsReducer = combineReducers({
  details: fetchSubscriptionDetails.reducer,
  subscription: sendSubscriptionData.reducer,
  unsubscription: sendUnsubscriptionRequest.reducer,
  list: fetchEStatment.reducer,
})
