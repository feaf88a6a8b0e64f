import { Endpoints } from '@/core/network/endpoints'
import { ERROR_TYPES } from '@/core/network/errors'
import { post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { type ApiFailure, defineAction } from '@/core/state/requestState'
import { isRecord } from '@/core/utils/records'
import { accLoanDep, cards } from '@/features/products/holdings/state'
import { accountDetails } from '@/features/products/state'
import { JourniesErrorsCodes } from '../shared/casaConstants'
import { lastOf, type Receipt, settled } from '../shared/state'

/** What can prevent a closure, in the order in which it is shown. */
export const BLOCKING_CONDITIONS = [
  'isBlockedAmount',
  'isLinkedAccounts',
  'isActiveContracts',
  'isSettlementsInstructions',
  'isStandingInstructions',
  'isDirectDebits',
  'isODlimits',
  'isTrackReceivables',
  'isChequebookIssued',
  'isMiscellaneous',
  'isNoDebitForCompliance',
  'isJointAccount',
] as const
export type PreCheckErrors = Partial<Record<(typeof BLOCKING_CONDITIONS)[number], boolean>>

export type CheckAnswer = { status?: string; data?: PreCheckErrors & { hasCreditCard?: boolean; errorId?: string } }

export const internalChecks = defineRead<{ accountNumber: string }, { hasCreditCard?: boolean }>(
  'INTERNAL_CHECKS',
  (body) => post(Endpoints.PRE_CLOSURE_CHECK_ENDPOINT, body),
  {
    response: ({ status, data }: CheckAnswer) => {
      if (status === 'success') return { hasCreditCard: data?.hasCreditCard }
      throw { errorCode: data?.errorId, errorType: ERROR_TYPES.API_ERROR, data }
    },
  },
)

/** What prevents the closure, or undefined when the checks failed for another reason. */
export const obstaclesIn = ({ errorCode, reportedType, data }: ApiFailure): PreCheckErrors | undefined =>
  !errorCode && reportedType === ERROR_TYPES.API_ERROR && isRecord(data) ? data : undefined

export type Reason = { title: string; value: string }
export const setClosureReason = defineAction<{ item: Reason }>('SET_CLOSURE_REASON')
export const clearClosureReason = defineAction('CLEAR_CLOSURE_REASON')

const closing = { ...settled, refreshes: [accLoanDep, accountDetails, cards] }
export const accountClosure = defineOrder<{ accountNumber: string; reasonCode: string; reason: string }, Receipt>(
  'ACCOUNT_CLOSURE',
  (body) => post(Endpoints.CLOSE_CASA_ACCOUNT, body),
  // Despite its name, this code is a refusal: something still prevents the closure, and the account stays open.
  { ...closing, codes: [...closing.codes, JourniesErrorsCodes.accountClosureInternalError] },
)
export const closeWispSaverAccount = defineOrder<
  { accountNumber: string; reasonCode: string; wispSaverAccountNumber: string },
  Receipt
>('CLOSE_WISP_SAVER_ACCOUNT', (body) => post(Endpoints.COLSE_WISP_SAVER_ACCOUNT_ENDPOINT, body), closing)

export const closureReducers = {
  closeWispSaver: combineReducers({ closeWispSaverAccount: closeWispSaverAccount.reducer }),
  accountClosureReducer: combineReducers({ closeAccount: internalChecks.reducer }),
  closeReasonReducer: combineReducers({
    closeReason: lastOf<{ item?: Reason }>(setClosureReason, {}, clearClosureReason),
  }),
  casaCloseAccountReducer: combineReducers({ casaCloseAccount: accountClosure.reducer }),
}
