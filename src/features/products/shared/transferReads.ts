import { accLoanDep, cards } from '../holdings/state'
import { accountDetails, cardDetails, transactionsPage } from '../state'

/** The reads whose answers a transfer changes. */
export const transferReads: { request: { type: string } }[] = [
  accLoanDep,
  cards,
  accountDetails,
  cardDetails,
  transactionsPage,
]

/** Has a read asked again after every transfer, whichever journey made it. */
export function followsTransfers<Read extends (typeof transferReads)[number]>(read: Read) {
  transferReads.push(read)
  return read
}
