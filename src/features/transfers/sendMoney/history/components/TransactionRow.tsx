import { Text } from '@/core/components'
import { StatusTag } from '../../../tracking/components/StatusTag'
import { TransferRow } from '../../../tracking/components/TransferRow'
import { isPast, payeeNameOf } from '../rules'
import type { Transaction } from '../types'

type Props = {
  transaction: Transaction
  isStanding?: boolean
  lines?: (string | undefined)[]
  hint?: string
  onPress?: () => void
}

/** `hint` replaces the status and says what a press does. */
export const TransactionRow = ({
  transaction,
  isStanding,
  lines = [transaction.transactionDateString],
  hint,
  onPress,
}: Props) => (
  <TransferRow
    name={payeeNameOf(transaction)}
    lines={lines}
    amount={transaction.amount}
    currency={transaction.transactionCurrency}
    flagCurrency={transaction.transactionCurrency}
    tag={
      hint ? (
        <Text grey variant="paragraph5">
          {hint}
        </Text>
      ) : (
        <StatusTag status={isPast(transaction, isStanding) ? undefined : transaction.status} />
      )
    }
    onPress={onPress}
  />
)
