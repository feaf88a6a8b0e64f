import { memo, type ReactElement } from 'react'
import { useTranslation } from 'react-i18next'
import { bankWord } from '../../shared/bankWord'
import type { Transaction } from '../../shared/types'
import { descriptionOf, isCredit, signedAmount } from '../transactionQuery'
import { TransactionRow } from './TransactionRow'

type Props = {
  entry: Transaction
  currency?: string
  /** Adds something under the entry. */
  renderExtra?: (transaction: Transaction) => ReactElement | null
}

/** Remembered by hand, as a list draws all its rows anew whenever a further page arrives. */
export const TransactionEntry = memo(function TransactionEntry({ entry, currency, renderExtra }: Props) {
  const { t } = useTranslation()
  const extra = renderExtra?.(entry)
  return (
    <TransactionRow
      description={descriptionOf(entry)}
      balance={signedAmount(entry, currency)}
      isCredit={isCredit(entry)}
      detail={bankWord(t, entry.category)}
      chip={entry.isEpp ? t('products.cards.inInstalments') : undefined}
      extra={Boolean(extra)}
      renderExtra={() => extra}
    />
  )
})
