import { Endpoints } from '@/core/network/endpoints'
import { fillPath, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { accLoanDep } from '@/features/products/holdings/state'
import { ELIGIBILITY_TIMEOUT, type LoansBody, client, overSuccess } from '../requests'
import { loanDetails } from '@/features/products/state'

export type Postponement = {
  outcome?: 'ELIGIBLE' | 'DECLINED' | 'INSUFFICIENT_FUNDS'
  installmentAmount?: number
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
  { client, response: overSuccess<Postponement> },
)

/** It names the date and the fee that the customer saw. */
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
