import type { Source } from '@/core/journey/sources'
import { Endpoints } from '@/core/network/endpoints'
import { fillPath, get, post } from '@/core/network/requests'
import { ActionKeys } from '@/core/session/actionKeys'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { transferReads } from '@/features/products/shared/transferReads'
import { OTP_REQUIRED_ERROR_CODE } from '@/features/transfers/shared/vocabulary'

export type Charity = {
  id?: string
  accountNumber?: string
  currencyCode?: string
  serviceType?: string
  serviceTypeCode?: string
  organization?: string
  /** The URL of the picture, if a banner has opened the journey. */
  backgroundSource?: string
}
export type ListedOrganisation = { organization: string; beneficiaries?: Charity[]; restrictKeys?: string[] }

export const CharityOrganisation = { DUBAI_CARE: 'Dubai Cares', AHSEN: 'Ahsen' } as const

/** The restriction keys of each organisation. */
export const organisationKeys: Record<string, string[]> = {
  [CharityOrganisation.DUBAI_CARE]: [ActionKeys.MONEYTRANSFERS_DUBAICARES_CHARITY_VIEW],
  [CharityOrganisation.AHSEN]: [ActionKeys.MONEYTRANSFERS_AHSEN_CHARITY_VIEW],
}

const withKeys = (one: ListedOrganisation) =>
  organisationKeys[one.organization] ? { ...one, restrictKeys: organisationKeys[one.organization] } : one

export const charityList = defineRead<void, ListedOrganisation[]>(
  'CHARITIES',
  () => get(Endpoints.CHARITIES_ENDPOINT),
  { response: ({ data = [] }: { data?: ListedOrganisation[] }) => data.map(withKeys), handleInlineError: true },
)
export const requestCharitiesList = charityList.request

/** The customer's total donations to a charity. */
export const charityPaid = defineRead<Pick<Charity, 'serviceTypeCode'>, { paidAmount?: number }>(
  'CHARITIES_PAID',
  ({ serviceTypeCode = '' }) => get(fillPath(Endpoints.CHARITY_PAID_ENDPOINT, { serviceTypeCode })),
)

/** A charity's target amount, and the amount raised so far. */
export const charityGoal = defineRead<Pick<Charity, 'accountNumber'>, { goalAmount?: number; raisedAmount?: number }>(
  'CHARITIES_GOAL',
  ({ accountNumber = '' }) => get(fillPath(Endpoints.CHARITY_GOAL_ENDPOINT, { charityAccountNumber: accountNumber })),
)

type SourcesAnswer = {
  data?: { source?: { accounts?: Source[]; suggestedAccount?: Source }; financialTxnNumber?: string }
}

/**
 * The accounts to donate from, and a transaction number that is valid for one donation. They are those of a transfer
 * within the bank.
 */
export const charityAccounts = defineRead<void, { accounts?: Source[]; suggestedAccount?: Source; finTxnNo?: string }>(
  'CHARITY_ACCOUNTS',
  () => get(fillPath(Endpoints.MONEY_TRANSFER_SOURCE_ENDPOINT, { type: 'wava' })),
  {
    response: ({ data }: SourcesAnswer) => data && { ...data.source, finTxnNo: data.financialTxnNumber },
    needsData: true,
    showsMoney: true,
  },
)

export type Donation = Record<
  'fromAccount' | 'toAccount' | 'currency' | 'serviceType' | 'finTxnNo' | 'beneficiaryId',
  string
> & {
  amount: number
}

/** A donation is a transfer to the charity's account. */
export const donation = defineOrder<Donation, { mwReferenceNo?: string }>(
  'CHARITY_DONATION',
  (request) => post(Endpoints.MONEY_TRANSFER_INITIATE_TRANSFER_ENDPOINT, request),
  { codes: [OTP_REQUIRED_ERROR_CODE], refreshes: [charityPaid, charityGoal, ...transferReads] },
)

export const charitiesReducer = combineReducers({
  charityList: charityList.reducer,
  charityPaid: charityPaid.reducer,
  charityGoal: charityGoal.reducer,
})
