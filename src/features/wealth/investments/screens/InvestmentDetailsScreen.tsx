import { useTranslation } from 'react-i18next'
import { Page, ProductStatus, Section } from '@/core/components'
import { type ROUTE_INVESTMENT_DETAILS_SCREEN, ROUTE_SECURITIES_LIST } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { investmentProductMapper } from '@/features/products/shared/productInfo'
import { DashboardTopContainer } from '../components/DashboardTopContainer'
import { CURRENCY, CURRENCY_AED } from '../investmentConstants'
import { HoldingRow } from '../securities/components/HoldingRow'
import { holdingKinds } from '../securities/holdings'

const kinds: Record<string, keyof typeof holdingKinds | undefined> = {
  [ProductStatus.BONDS]: 'bonds',
  [ProductStatus.EQUITIES]: 'equityLocal',
  [ProductStatus.LOCALTRADING]: 'localTrading',
}
const kindOf = (status: string) => holdingKinds[kinds[status] ?? 'mutualFunds']

/** The customer's funds, bonds or shares of one kind. */
export default function InvestmentDetailsScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_INVESTMENT_DETAILS_SCREEN>) {
  const { t } = useTranslation()
  const product = route.params?.primaryProductDetails ?? { currency: '' }
  const { totalAmout, totalAmoutInAed, investments = [] } = product
  const [inDollars, inDirhams] = [
    { amount: totalAmout, currency: CURRENCY },
    { amount: totalAmoutInAed, currency: CURRENCY_AED },
  ]
  const [own, other] = product.currency === ProductStatus.LOCALTRADING ? [inDirhams, inDollars] : [inDollars, inDirhams]
  return (
    <Page
      title={investmentProductMapper(product, t).name}
      action={{
        label: t('products.investmentDetails.allHoldings'),
        onPress: () => navigation.navigate(ROUTE_SECURITIES_LIST),
      }}
    >
      <DashboardTopContainer
        caption={t('velmoraSecurities.equityLocalDetail.marketValue')}
        {...own}
        rows={[
          {
            label: t('products.investmentDetails.worthIn', { currency: other.currency }),
            value: getCurrencyFormattedString(other.amount, other.currency),
          },
        ]}
      />
      {investments.length > 0 && (
        <Section title={t('products.investmentDetails.holdings')} gap="none">
          {investments.map((item, at) => (
            <HoldingRow key={at} item={item} {...kindOf(product.currency)} />
          ))}
        </Section>
      )}
    </Page>
  )
}
