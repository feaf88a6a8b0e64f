import { accLoanDep, cards } from '../holdings/state'
import { accountDetails, cardDetails, transactionsPage } from '../state'

/** The reads that are refetched after every transfer. */
export const transferReads: { request: { type: string } }[] = [
  accLoanDep,
  cards,
  accountDetails,
  cardDetails,
  transactionsPage,
]

/** Refetches a read after every transfer, in any journey. */
export function followsTransfers<Read extends (typeof transferReads)[number]>(read: Read) {
  transferReads.push(read)
  return read
}
