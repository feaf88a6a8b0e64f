import { ClientType } from '@/core/network/clientType'
import { API_STATUS_ERROR, API_STATUS_SUCCESS } from './loansConstants'

export const client = ClientType.LOANS
/** In milliseconds. The credit bureau can take this long. */
export const ELIGIBILITY_TIMEOUT = 180_000

export type LoansBody<Data> = { status?: string; data?: Data }

/** After a refusal, `data` contains the reason instead of the expected data. */
export function dataOf<Data>({ status, data }: LoansBody<Data> = {}) {
  if (status === API_STATUS_ERROR) throw { errorCode: 'Invalid data', ...data }
  return data
}

/** For responses that are useless without data. */
export const withData = { client, needsData: true, response: dataOf<never> }

/** Returns the whole body, with a default `status`. */
export function overSuccess<Data>(body?: LoansBody<Data>) {
  if (!body?.data) throw { errorCode: 'Invalid data', message: 'Invalid data' }
  return { status: API_STATUS_SUCCESS, ...body }
}
