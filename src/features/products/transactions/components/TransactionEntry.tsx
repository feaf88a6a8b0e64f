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

/** Memoised by hand, because the list renders all rows again for each further page. */
export const TransactionEntry = memo(function TransactionEntry({ entry, currency, renderExtra }: Props) {
  const { t } = useTranslation()
  const extra = renderExtra?.(entry)
  const description = descriptionOf(entry)
  const category = bankWord(t, entry.category)
  return (
    <TransactionRow
      description={description || category}
      balance={signedAmount(entry, currency)}
      isCredit={isCredit(entry)}
      detail={description && category}
      chip={entry.isEpp ? t('products.cards.inInstalments') : undefined}
      extra={Boolean(extra)}
      renderExtra={() => extra}
    />
  )
})
