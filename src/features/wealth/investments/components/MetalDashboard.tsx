import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Layout, LogoLoader, ProductType, Spacer } from '@/core/components'
import { PageHeader } from '@/core/components/layouts/Page'
import type { ROUTE_INVESTMENT_GOLD_DASHBOARD } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { accountSummary } from '@/core/state/commonState'
import { useResumeCount } from '@/core/session/useResumeCount'
import { useRead } from '@/core/state/useRead'
import { aed, getCurrencyFormattedString } from '@/core/utils/amounts'
import { findProduct, identifierOf } from '@/features/products/holdings/investments'
import { useAccLoanDep } from '@/features/products/holdings/useProductSummary'
import { TransactionUi } from '@/features/products/transactions/components/TransactionUi'
import { CURRENCY, PRODUCT_TYPE, RATE_DHIRAM_TO_DOLLAR } from '../investmentConstants'
import type { Metal } from '../types'
import { DashboardTopContainer } from './DashboardTopContainer'
import { NoSuchAccount } from './NoSuchAccount'
import { Operations } from './Operations'

type Props = ScreenProps<typeof ROUTE_INVESTMENT_GOLD_DASHBOARD>

export function MetalDashboard({ id, route }: Props & { id: Metal }) {
  const { t } = useTranslation()
  const { investmentProducts, loading, error, fetchProductInfo } = useAccLoanDep()
  const product = findProduct(id, investmentProducts, route.params?.primaryProductDetails)
  const identifier = product ? identifierOf(product) : ''
  const summary = useRead(accountSummary, identifier, { skip: !product })

  const [visits, setVisits] = useState(0)
  useOnFocus(() => {
    if (visits || !product) fetchProductInfo()
    setVisits(visits + 1)
  }, useResumeCount())

  const title = t(`products.investmentDetails.${id}.headerTitle`)
  if (!product) return <NoSuchAccount title={title} loading={loading} error={error} retry={fetchProductInfo} />

  const { currency, availableBalance, accountValue } = product
  const inDollars = (Number(accountValue ?? 0) / RATE_DHIRAM_TO_DOLLAR).toFixed(2)
  const top = (
    <>
      <DashboardTopContainer
        caption={t(`products.investmentDetails.${id}.accountValue`)}
        amount={availableBalance}
        currency={currency}
        rows={[
          {
            label: t('products.investmentDetails.worth'),
            value: aed(accountValue),
            note: getCurrencyFormattedString(inDollars, CURRENCY),
          },
          { label: t(`products.investmentDetails.${id}.accountNumber`), value: identifier },
        ]}
      />
      <Operations product={product} balance={availableBalance} />
      <Spacer size="lg" />
    </>
  )
  return (
    <Layout.Base header={<PageHeader title={title} />} appbody={false}>
      {summary.loading ? (
        <LogoLoader />
      ) : (
        <TransactionUi
          primaryProductDetails={{ accountNo: identifier, currency, branch: summary.response?.branch }}
          productType={id === PRODUCT_TYPE.GOLD ? ProductType.Gold : ProductType.Silver}
          refreshList={Math.max(0, visits - 1)}
          renderHeader={() => top}
        />
      )}
    </Layout.Base>
  )
}
