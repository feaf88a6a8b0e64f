import { useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { AppHeader, Icon, Layout, UIView } from '@/core/components'
import { CardIcon, DocumentIcon, InfoIcon, MoreIcon, SendIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_DASH_ACCOUNT_INFO, ROUTE_DASH_ACCOUNT_TRASACTION_DETAIL } from '@/core/navigation/routeNames'
import type { Navigation, RouteName } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { fetchAccountTransactions } from '../../state'
import { formattedNumber, getCurrencyFormattedString } from '@/core/utils/amounts'
import { getProductName } from '@/core/utils/products'
import { descriptionOf, isCredit } from '../../transactions/transactionQuery'
import { InfoPage } from '../components/InfoPage'
import { useProductRecord } from '../useProductRecord'
import '../../accounts/texts'
import '../../texts'

type Props = { navigation: Navigation }

/** Every action leads to the account's information. */
const getRoute = (_actionLabel?: string): RouteName => ROUTE_DASH_ACCOUNT_INFO

const actionIcons = {
  accountInformation: <InfoIcon />,
  sendMoney: <SendIcon />,
  manageDebitCard: <CardIcon />,
  statements: <DocumentIcon />,
  others: <MoreIcon />,
}

export function AccountDetail({ navigation }: Props) {
  const { t } = useTranslation()
  const text = useTexts('products.accountDetails')
  const { accountType = '', accountNumber, ...account } = useProductRecord()
  const loading = useAppSelector((state) => state.products.account.accountDetails.loading)
  return (
    <Layout.Scrollable noAppBody header={<AppHeader hideRight />}>
      <UIView.AccountDetail
        info={{ ...account, title: getProductName(t, accountType) || accountType, desc: accountNumber }}
        labels={{ primaryLabel: text('currentBalance'), secondaryLabel: text('availableBalance') }}
        actions={Object.entries(actionIcons).map(([key, icon]) => ({
          actionLabel: text(key, { defaultValue: '' }),
          icon: <Icon>{icon}</Icon>,
        }))}
        loading={loading}
        onSelect={(action) => navigation.navigate(getRoute(action?.actionLabel))}
        onNavigate={() => navigation.navigate(ROUTE_DASH_ACCOUNT_TRASACTION_DETAIL)}
      />
    </Layout.Scrollable>
  )
}

export function TransactionDetail() {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { accountNumber = '' } = useProductRecord()
  const { transactions, loading } = useAppSelector((state) => state.products.transactions.transactionDetails)
  useEffect(() => {
    if (accountNumber) dispatch(fetchAccountTransactions(accountNumber))
  }, [dispatch, accountNumber])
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

export function AccountInfo() {
  const { t } = useTranslation()
  const text = useTexts('products.accountDetails')
  const { accountType = '', accountNumber, branchName, availableBalance, currency } = useProductRecord()
  return (
    <InfoPage
      title={text('accountInformation')}
      icon={<InfoIcon />}
      rows={[
        [text('accountType'), getProductName(t, accountType) || accountType],
        [text('accountNumber'), accountNumber],
        [text('branchName'), branchName],
        [text('availableBalance'), getCurrencyFormattedString(availableBalance, currency)],
      ]}
    />
  )
}
