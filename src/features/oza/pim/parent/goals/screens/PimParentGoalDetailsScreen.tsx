import { useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Layout, ProductType, Section } from '@/core/components'
import { PageHeader } from '@/core/components/layouts/Page'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewList, SummaryAmount } from '@/core/journey/ReviewList'
import { ROUTE_PIMPARENT_VIEW_GOALS_DETAILS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { aed } from '@/core/utils/amounts'
import { getFormattedDate } from '@/core/utils/dates'
import { getCustomerName } from '@/features/products/shared/productUtilities'
import { clearTransactions } from '@/features/products/state'
import { TransactionHistoryList } from '@/features/products/transactions/components/TransactionHistoryList'

export default function PimParentGoalDetailsScreen({ route }: ScreenProps<typeof ROUTE_PIMPARENT_VIEW_GOALS_DETAILS>) {
  const {
    goalName,
    goalAmount,
    availableBalance,
    number,
    customerName,
    customerCif,
    accountType,
    currency,
    creationDate,
    status,
    branch,
  } = route.params
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const text = useTexts('codes.oza.pim.parent.goals.list', { name: getCustomerName(customerName) })
  useEffect(() => () => void dispatch(clearTransactions()), [dispatch])
  const account = {
    customerName,
    customerCif,
    teenCif: customerCif,
    accountType: accountType?.accountType ?? '',
    currency,
    accountNumber: number,
    creationDate,
    status,
    branch,
  }
  const summary = (
    <Section>
      <SummaryAmount caption={text('totalSavingGoal')} amount={availableBalance} currency={currency} />
      <ReviewList
        rows={[
          { label: text('nameGoals'), value: goalName },
          { label: text('goalAmount'), value: aed(goalAmount) },
          { label: text('goalDate'), value: getFormattedDate(creationDate) },
        ]}
      />
      <Section title={t('codes.oza.pim.parent.dashboard.transactions')} />
    </Section>
  )
  return (
    <Layout.Base header={<PageHeader title={goalName} />} appbody={false}>
      <TransactionHistoryList
        productDetails={account}
        productType={ProductType.OzaPimAccounts}
        apiIdentifier={number}
        renderHeader={() => summary}
      />
    </Layout.Base>
  )
}
