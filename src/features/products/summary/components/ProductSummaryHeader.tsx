import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { ActionItem, Balance, Icon, Skeleton, Spacer, Text } from '@/core/components'
import { ClockIcon } from '@/core/components/icons/drawings'
import type { ProductKind } from '@/core/components/products/productTypes'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { useSegmentBasedTranslation } from '@/core/i18n/useSegmentBasedTranslation'
import { useTheme } from '@/core/theme/theme'
import type { Amount } from '@/core/utils/amounts'
import { testProps } from '@/core/utils/testProps'
import type { ProductDetails } from '../../shared/types'
import { useIsInActivation } from '../../shared/useIsInActivation'
import { getSummaryInfo } from '../summaryInfo'

export type ProductSummaryProps = {
  product?: ProductDetails
  productType: ProductKind
  currentBalance?: Amount
  /** The bank has deactivated the product, e.g. an unused account. */
  isInActive?: boolean
  /** Missing amounts are still loading. */
  isAwaited?: boolean
  /** Missing amounts couldn't be loaded. They keep their place. */
  isUnknown?: boolean
}

const noProduct = {}

/** The product's main amounts, in large type at the centre of the page. */
export function ProductSummaryHeader({
  product = noProduct,
  productType,
  currentBalance,
  isInActive = false,
  isAwaited = false,
  isUnknown = false,
}: ProductSummaryProps) {
  const { t } = useTranslation()
  const segmentText = useSegmentBasedTranslation()
  const { heading, value, subHeading, subValue } = getSummaryInfo(product, productType, t, currentBalance, segmentText)
  return (
    <View>
      {isInActive && <InactiveNote product={product} />}
      {!!heading && (!!value || isAwaited || isUnknown) && (
        <View style={styles.headline}>
          <Text {...testProps('heading')} grey variant="paragraph4" align="center">
            {heading}
          </Text>
          <View {...testProps('value')} style={styles.value}>
            {value ? (
              <Balance centered size="page" amount={value} />
            ) : (
              <MissingAmount width={184} isAwaited={isAwaited}>
                <Balance size="page" amount="AED 0.00" />
              </MissingAmount>
            )}
          </View>
        </View>
      )}
      {!!subHeading && (!!subValue || isAwaited || isUnknown) && (
        <View style={styles.second}>
          <Text {...testProps('subHeading')} variant="paragraph5" grey>
            {subHeading}
          </Text>
          {subValue ? (
            <Text {...testProps('subValue')} variant="paragraph5" grey style={styles.figures}>
              {subValue}
            </Text>
          ) : (
            <MissingAmount width={88} isAwaited={isAwaited}>
              <Text variant="paragraph5">AED</Text>
            </MissingAmount>
          )}
        </View>
      )}
    </View>
  )
}

function InactiveNote({ product }: { product: ProductDetails }) {
  const { t } = useTranslation()
  const isInActivation = useIsInActivation(product)
  const theme = useTheme()
  return (
    <>
      <ActionItem
        {...testProps('errorTile')}
        size="sm"
        bgGreyVariant
        paddingHorizontal
        borderRadius={radius.md}
        left={
          <Icon chip colour="#ffffff" bgcolour={theme.get('semantic.error')}>
            <ClockIcon />
          </Icon>
        }
        middle={
          <>
            <Text {...testProps('dormantInfo')} variant="subtitle3">
              {t('products.accountDetails.dormantInfo')}
            </Text>
            <Text {...testProps('dormantDetail')} variant="caption2" grey>
              {t(`products.accountDetails.${isInActivation ? 'inActivation' : 'dormantDetail'}`)}
            </Text>
          </>
        }
      />
      <Spacer size="md" />
    </>
  )
}

type MissingProps = { width: number; isAwaited: boolean; children: ReactNode }

/** As high as an amount: a placeholder while it is loading, then a dash. */
const MissingAmount = ({ width, isAwaited, children }: MissingProps) => (
  <View style={{ width }}>
    <View aria-hidden style={styles.unseen}>
      {children}
    </View>
    {isAwaited ? (
      <Skeleton containerStyle={StyleSheet.absoluteFill} layout={[styles.bone]} />
    ) : (
      <View style={styles.dash}>
        <Text grey>–</Text>
      </View>
    )}
  </View>
)

const styles = StyleSheet.create({
  headline: { alignItems: 'center', marginTop: spacing.sm },
  value: { maxWidth: '100%' },
  unseen: { opacity: 0 },
  bone: { flex: 1, marginVertical: spacing.xs },
  dash: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  second: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: spacing.sm },
  figures: { fontVariant: ['tabular-nums'] },
})
