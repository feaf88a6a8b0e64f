import { ClientType } from '@/core/network/clientType'
import { API_STATUS_ERROR, API_STATUS_SUCCESS } from './loansConstants'

export const client = ClientType.LOANS
/** The credit bureau may take this long. */
export const ELIGIBILITY_TIMEOUT = 180_000

export type LoansBody<Data> = { status?: string; data?: Data }

/** The `data` of a refusal holds its reason, and must not pass for what was asked. */
export function dataOf<Data>({ status, data }: LoansBody<Data> = {}) {
  if (status === API_STATUS_ERROR) throw { errorCode: 'Invalid data', ...data }
  return data
}

/** For an answer that is of no use without its data. */
export const withData = { client, needsData: true, response: dataOf<never> }

/** Keeps the whole body, with a `status` in any case. */
export function overSuccess<Data>(body?: LoansBody<Data>) {
  if (!body?.data) throw { errorCode: 'Invalid data', message: 'Invalid data' }
  return { status: API_STATUS_SUCCESS, ...body }
}
