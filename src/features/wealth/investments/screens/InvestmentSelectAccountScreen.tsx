import { useTranslation } from 'react-i18next'
import { ListRow, Page, SkeletonRows, Text } from '@/core/components'
import { ChartIcon, RefreshIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { useTexts } from '@/core/i18n/useTexts'
import { AccountSlab } from '@/core/journey/AccountSlab'
import { SourcePicker } from '@/core/journey/SourcePicker'
import { useSource } from '@/core/journey/useSource'
import type { ROUTE_INVESTMENT_GOLD_SELECT_ACCOUNT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useFreshRead } from '@/core/state/useFreshRead'
import { investmentProducts } from '@/features/products/holdings/investments'
import { useAccLoanDep } from '@/features/products/holdings/useProductSummary'
import { CurrencyFlag } from '@/features/transfers/shared/CurrencyFlag'
import { LiveRateView } from '../components/LiveRateView'
import { checkAccountValid, getCurrentAccountNumber, textsOf } from '../investmentHelpers'
import { sourceAccounts } from '../state'
import type { BankAccount } from '../types'
import { useLiveRate } from '../useLiveRate'
import { useNewestTransfer } from '../useNewest'

/** The first step of every transfer: choosing the bank account that pays or receives the money, with its rate. */
export default function InvestmentSelectAccountScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_INVESTMENT_GOLD_SELECT_ACCOUNT>) {
  const { t } = useTranslation()
  const investmentProductDetails = useNewestTransfer(route.params.investmentProductDetails)
  const { id, type, investmentAccount } = investmentProductDetails
  const text = useTexts(textsOf({ id, type }))

  const listing = useFreshRead(sourceAccounts, id)
  const accounts = listing.response?.source?.accounts?.filter(
    (one): one is BankAccount => Boolean(one.accountNumber) && checkAccountValid(one, id),
  )
  const usual = getCurrentAccountNumber(useAccLoanDep().accountProducts)
  const [account, setAccount] = useSource(accounts, {
    suggested: accounts?.find(({ accountNumber }) => accountNumber === usual) ?? accounts?.[0],
  })
  const { rate, loading, retry } = useLiveRate(investmentProductDetails, account)

  const goOn = () => {
    if (!account || !rate) return
    navigation.navigate(investmentProducts[id].nextRoute, {
      investmentProductDetails,
      selectedAccount: { ...account, liveRate: rate, financialNumber: listing.response?.financialTxnNumber },
    })
  }
  const drawRate = ({ currency }: BankAccount) => {
    if (rate) return <LiveRateView rate={rate} currency={investmentAccount.currency} accountCurrency={currency} />
    if (loading) return <SkeletonRows count={1} />
    return (
      <ListRow
        icon={<RefreshIcon />}
        title={t('products.investmentDetails.rateFailed')}
        text={t('global.tapToRefresh')}
        onPress={retry}
      />
    )
  }
  const icon =
    id === 'trading' ? (
      <Icon chip chipSize={40}>
        <ChartIcon />
      </Icon>
    ) : (
      <CurrencyFlag code={investmentAccount.currency} />
    )

  return (
    <Page
      title={text('header')}
      progress={0.25}
      action={{ label: t('common.continue'), onPress: goOn, disabled: !account || !rate }}
    >
      <Text variant="subtitle3">{text('topAccountDes')}</Text>
      <AccountSlab
        icon={icon}
        itemTitle={t(`lable.${id}`)}
        accountNumber={investmentAccount.identifier}
        balance={investmentAccount.available}
        currency={investmentAccount.currency}
      />
      <SourcePicker
        label={text('wantToBuy')}
        state={listing}
        sources={accounts}
        value={account}
        onChange={setAccount}
        empty={t(id === 'trading' ? 'products.investmentDetails.noAccount' : 'products.investmentDetails.noAedAccount')}
      />
      {account && drawRate(account)}
    </Page>
  )
}
