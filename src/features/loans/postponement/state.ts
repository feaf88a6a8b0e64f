import { Endpoints } from '@/core/network/endpoints'
import { fillPath, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { accLoanDep } from '@/features/products/holdings/state'
import { loanDetails } from '@/features/products/state'
import { client, ELIGIBILITY_TIMEOUT, type LoansBody } from '../shared/requests'

export type Postponement = {
  /** The account that pays the instalments and the fee. */
  primaryAccount?: string
  balance?: number
  applicationFees?: number
  previousDueDate?: string
  newDueDate?: string
  reasons?: string[]
}

export const getPostponementEligibility = defineRead<{ accountNumber: string }, LoansBody<Postponement>>(
  'GET_POSTPONEMENT_ELIGIBILITY',
  (body) => ({ ...post(Endpoints.LOANS_POSTPONEMNT_ELIGIBILITY, body), timeout: ELIGIBILITY_TIMEOUT }),
  { client, whole: true, needsData: true },
)

/** With `reasons` the postponement is declined. Otherwise the account must be able to pay the fee. */
export function postponementStepOf({ reasons = [], balance, applicationFees = 0 }: Postponement) {
  if (reasons.length) return 'decline'
  return balance !== undefined && balance < applicationFees ? 'funds' : 'apply'
}

/** Sends the date and the fee that the customer has seen. */
export const executePostponement = defineOrder<
  { accountNumber: string } & Pick<Postponement, 'newDueDate' | 'applicationFees'>
>(
  'POSTPONEMENT_EXECUTE',
  (body) => post(fillPath(Endpoints.LOANS_EXECUTE_POSTPONEMENT, { accountNumber: body.accountNumber }), body),
  { client, refreshes: [accLoanDep, loanDetails] },
)

export const postponementReducer = combineReducers({
  postponementEligibility: getPostponementEligibility.reducer,
  executePostponement: executePostponement.reducer,
})
