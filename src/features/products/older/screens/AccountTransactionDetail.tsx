/*
 * Requests the transactions of the account in the product record and lists them from the Redux
 * store. An effect dispatches the fetch, and the component renders whatever transactionDetails
 * holds at that moment.
 */
import { useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { AppHeader, Layout, UIView } from '@/core/components'
import { useAppSelector } from '@/core/state/useAppSelector'
import { formattedNumber } from '@/core/utils/amounts'
import { fetchAccountTransactions } from '../../state'
import { descriptionOf, isCredit } from '../../transactions/transactionQuery'
import { useProductRecord } from '../useProductRecord'

export default function AccountTransactionDetail() {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { accountNumber = '' } = useProductRecord()
  // The card transaction screens read this same state, so it is not tied to one account.
  const { transactions, loading } = useAppSelector((state) => state.products.transactions.transactionDetails)
  // Runs after the first render and again when the account number changes; an empty number
  // requests nothing.
  useEffect(() => {
    if (accountNumber) dispatch(fetchAccountTransactions(accountNumber))
  }, [dispatch, accountNumber])
  // The sign comes from isCredit, not from the amount: a credit of 50 reads as "+ " followed by
  // the formatted 50, anything else starts with "- ". Absent transactions give an empty list.
  return (
    <Layout.Scrollable noAppBody header={<AppHeader hideRight />}>
      <UIView.TransactionDetail
        info={{ title: t('products.accountDetails.accountNumber'), desc: accountNumber }}
        transactions={(transactions ?? []).map((one) => ({
          description: descriptionOf(one),
          amount: `${isCredit(one) ? '+' : '-'} ${formattedNumber(one.amount)}`,
        }))}
        loading={loading}
      />
    </Layout.Scrollable>
  )
}
