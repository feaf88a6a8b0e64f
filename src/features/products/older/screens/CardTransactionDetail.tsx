/*
 * Requests the transactions of the card in the product record and lists what the Redux store holds
 * for them.
 */
import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { AppHeader, Layout, UIView } from '@/core/components'
import { useAppSelector } from '@/core/state/useAppSelector'
import { fetchCCTransactions } from '../../state'
import { descriptionOf } from '../../transactions/transactionQuery'
import { useProductRecord } from '../useProductRecord'

export default function CardTransactionDetail() {
  const dispatch = useDispatch()
  const { encryptedCardNumber, cardNo } = useProductRecord()
  const { transactions } = useAppSelector((state) => state.products.transactions.transactionDetails)
  // The fetch starts after the first render, so entries already in the store can be shown before
  // its result arrives. Without an encrypted number nothing is requested.
  useEffect(() => {
    if (encryptedCardNumber) dispatch(fetchCCTransactions(encryptedCardNumber))
  }, [dispatch, encryptedCardNumber])
  // cardNo 1234 gives "...1234", and a missing one gives an empty text. Each amount goes to the
  // view as stored, with no sign added.
  return (
    <Layout.Scrollable noAppBody header={<AppHeader hideRight />}>
      <UIView.TransactionDetail
        info={{ title: '', desc: cardNo ? `...${cardNo}` : '' }}
        transactions={(transactions ?? []).map((one) => ({ description: descriptionOf(one), amount: one.amount }))}
      />
    </Layout.Scrollable>
  )
}
