import { multiplyFloats } from '../../../src/features/transfers/shared/vocabulary'
import { refuse } from '../../answering'
import type { Bank } from '../../bank/Bank'
import type { Account } from '../../bank/model'
import { bookable } from '../../bank/numbers'
import { freezeOf } from '../../bank/sources'
import { buyingRate, sellingRate } from '../transfers/prices'

type Deal = {
  amount: number
  currency: string
  /** For a sale or withdrawal: the maximum amount that the investment can pay out. */
  outOf?: number
  description: string
}

/** Books an investment order on the bank account, at the current rate, which may differ from the quoted one. */
export function settle(bank: Bank, account: Account, { amount, currency, outOf, description }: Deal) {
  const isCredit = outOf !== undefined
  const price = multiplyFloats(
    amount,
    (isCredit ? buyingRate : sellingRate)(currency, account.currency),
    account.currency,
  )
  if (!(price > 0) || bookable(amount, currency) !== amount) refuse('TN-4001', 'This amount cannot be dealt.')
  if (freezeOf(account)[isCredit ? 'credits' : 'debits']) refuse('TN-5001', 'The account is frozen.')
  if (!isCredit) return bank.pay(account, price, description)
  if (account.status !== 'ACTIVE') refuse('TN-4102', 'The account is not active.')
  if (amount > outOf) refuse('TN-4101', 'The investment does not hold so much.')
  return account.post({ description, amount: price })
}
