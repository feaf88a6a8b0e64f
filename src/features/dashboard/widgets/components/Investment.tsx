import { useTranslation } from 'react-i18next'
import { Permission, ProductType, Text } from '@/core/components'
import { InvestmentIcon } from '@/core/components/icons/drawings'
import { useSegmentBasedTranslation } from '@/core/i18n/useSegmentBasedTranslation'
import { ActionKeys } from '@/core/session/actionKeys'
import { testProps } from '@/core/utils/testProps'
import { useAccLoanDep } from '@/features/products/holdings/useProductSummary'
import { ColorTile } from './ColorTile'
import { FailedTile } from './FailedTile'
import { Invitation } from './Invitation'
import { applyTarget, listTarget } from '../targets'
import { ProductLoading } from './ProductTileContainer'
import { TileGaps } from './TileGaps'
import type { HomeWidgetProps, ProductInfo } from '../types'

/** Opens the customer's investments, or offers the first one. */
export const Investment = (props: HomeWidgetProps) => (
  <Permission restrictKeys={[ActionKeys.INVESTMENTS_VIEW, ActionKeys.INVESTMENTS_APPLY]}>
    <InvestmentTile {...props} />
  </Permission>
)

function InvestmentTile({ themeColor, navigation }: HomeWidgetProps) {
  const { t } = useTranslation()
  const segmentText = useSegmentBasedTranslation()
  const { investmentProducts, globalTrading, localTrading, wealthProducts, loading, error, fetchProductInfo } =
    useAccLoanDep()
  const family: ProductInfo = {
    key: 'investmentDetails',
    texts: 'products.investmentDetails',
    summary: {},
    products: [],
    themeColor,
    type: ProductType.Investment,
  }

  // Investments and accounts share a response. If the first request fails, the accounts' tile shows that.
  if (!investmentProducts) return loading ? <ProductLoading /> : null
  if (error)
    return (
      <FailedTile
        texts="products.investmentDetails"
        color={themeColor}
        testID="ErrorInvestmentTile"
        onPress={fetchProductInfo}
      />
    )

  const invests = globalTrading || localTrading || wealthProducts || investmentProducts.length > 0
  const first = invests ? undefined : applyTarget(family)
  // The list includes offers for missing products, e.g. the gold account.
  const target = first ?? listTarget(family)
  const open = () => navigation.navigate(target.route, target.params)
  if (!invests)
    return (
      <Invitation
        type={family.type}
        {...testProps('EmptyTile')}
        heading={t('products.investmentDetails.nfHeading')}
        subHeading={segmentText('products.investmentDetails.nfSubheading')}
        themeColor={themeColor}
        onSelect={open}
      />
    )
  return (
    <TileGaps bottomSpacing size="md">
      <ColorTile
        type={family.type}
        testID="StaticInvestmentTile"
        color={themeColor}
        icon={<InvestmentIcon />}
        onPress={open}
      >
        <Text variant="subtitle3" color="#ffffff">
          {t('products.investmentDetails.investmentStaticTileHeading')}
        </Text>
        <Text variant="paragraph5" color="#ffffff">
          {t('products.investmentDetails.investmentStaticTileSubH')}
        </Text>
      </ColorTile>
    </TileGaps>
  )
}
