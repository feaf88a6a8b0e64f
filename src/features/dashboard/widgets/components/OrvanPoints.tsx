import { useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { Permission, ProductType, Text } from '@/core/components'
import { GiftIcon } from '@/core/components/icons/drawings'
import { animateNextLayout } from '@/core/components/motion/animateNextLayout'
import { ActionKeys } from '@/core/session/actionKeys'
import { formatNumber } from '@/core/utils/amounts'
import { useOrvanPoints } from '@/features/products/holdings/useProductSummary'
import { ColorTile } from './ColorTile'
import { FailedTile } from './FailedTile'
import { ProductLoading } from './ProductTileContainer'
import { TileGaps } from './TileGaps'
import type { HomeWidgetProps } from '../types'
import { useProductTile } from '../useProductTile'

/** The customer's reward points. */
export const OrvanPoints = (props: HomeWidgetProps) => (
  <Permission restrictKeys={[ActionKeys.ORVANAREWARDS_VIEW]}>
    <PointsTile {...props} />
  </Permission>
)

function PointsTile({ themeColor, navigation, theme }: HomeWidgetProps) {
  const { t } = useTranslation()
  const { orvanSummary, orvanProducts, loading, error, fetchProductInfo } = useOrvanPoints(true)
  const { orvanPoints } = orvanSummary
  const isKnown = Object.keys(orvanSummary).length > 0
  const key = 'orvanPointsDetails'
  const { openSummary, reportSummary } = useProductTile(
    {
      key,
      texts: 'products.orvanPointsDetails',
      summary: { count: isKnown ? 1 : 0, ...orvanSummary },
      products: orvanProducts,
      themeColor,
      type: ProductType.OrvanPoints,
    },
    { navigation },
  )
  useEffect(animateNextLayout, [loading])

  if (loading && !isKnown) return <ProductLoading />
  if (error) return <FailedTile texts="products.orvanPointsDetails" color={themeColor} onPress={fetchProductInfo} />
  const ink = theme.get('onPrimary')
  const open =
    openSummary &&
    (() => {
      reportSummary()
      openSummary()
    })
  return (
    <TileGaps bottomSpacing size="md">
      <ColorTile type={ProductType.OrvanPoints} testID={key} color={themeColor} icon={<GiftIcon />} onPress={open}>
        <Text variant="paragraph5" color={ink}>
          {t('dashboard.rewards.orvanTitle')}
        </Text>
        {orvanPoints !== undefined && (
          <Text variant="subtitle1Bold" color={ink}>
            {t('dashboard.rewards.orvanSubTitle', { count: orvanPoints, points: formatNumber(orvanPoints) })}
          </Text>
        )}
      </ColorTile>
    </TileGaps>
  )
}
