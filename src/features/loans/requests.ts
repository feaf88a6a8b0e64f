import { ClientType } from '@/core/network/clientType'
import { API_STATUS_SUCCESS } from './loansConstants'

export const client = ClientType.LOANS
/** For an answer that is of no use without its data. */
export const withData = { client, needsData: true }
/** The credit bureau may take this long. */
export const ELIGIBILITY_TIMEOUT = 180_000

export type LoansBody<Data> = { status?: string; data?: Data }

/** Keeps the whole body, with a `status` in any case. */
export function overSuccess<Data>(body?: LoansBody<Data>) {
  if (!body?.data) throw { errorCode: 'Invalid data', message: 'Invalid data' }
  return { status: API_STATUS_SUCCESS, ...body }
}
