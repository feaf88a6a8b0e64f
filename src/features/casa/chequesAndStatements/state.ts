import { keepFile } from '@/core/files/files'
import { multipart } from '@/core/files/multipart'
import { Endpoints } from '@/core/network/endpoints'
import { get, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { type Receipt, settled } from '../shared/state'

export type ChequeBookOrder = { accountNumber: string; noOfChequebooks: number; noOfLeaves: number }
export type StatementOrder = { accountNumber: string; fromDate: string; toDate: string }

export const requestChequeBook = defineOrder<ChequeBookOrder, Receipt>(
  'REQUEST_CHEQUE_BOOK',
  (body) => post(Endpoints.REQUEST_CHEQUE_BOOK_ENDPOINT, body),
  settled,
)
/** Only `false` counts as "no signature". Anything else lets the customer order, and the bank decides. */
export const signExists = defineRead<void, { customerSignAvailable: boolean }>(
  'REQUEST_CHEQUE_BOOK_SIGN_EXISTS',
  () => get(Endpoints.REQUEST_CHEQUE_SIGN_EXISTS_BOOK_ENDPOINT),
  {
    response: ({ status, data }: { status?: string; data?: unknown }) => {
      if (status !== 'success') throw new Error('The signature was not looked up.')
      return { customerSignAvailable: data !== false }
    },
  },
)
export const uploadSign = defineOrder<string>(
  'REQUEST_CHEQUE_BOOK_UPLOAD_SIGN',
  async (data) =>
    post(
      Endpoints.REQUEST_CHEQUE_UPLOAD_SIGN_BOOK_ENDPOINT,
      multipart({ file: await keepFile({ name: 'signature', fileType: 'png', data }) }),
    ),
  settled,
)
export const requestPaperStatements = defineOrder<StatementOrder, Receipt>(
  'REQUEST_PAPER_STATEMENTS',
  (body) => post(Endpoints.REQUEST_PAPER_STATEMENTS_ENDPOINT, body),
  settled,
)

export const requestChequeBookReducer = combineReducers({
  requestChequeBook: requestChequeBook.reducer,
  signExists: signExists.reducer,
  uploadSign: uploadSign.reducer,
})
export const requestPaperStatementsReducer = combineReducers({ requestPaperStatements: requestPaperStatements.reducer })
