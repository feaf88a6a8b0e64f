import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Icon, ICON_SIZE, Permission, ProductType, Text, Touchable } from '@/core/components'
import { Balance } from '@/core/components/amounts/Balance'
import { ChevronDownIcon, ChevronForwardIcon, ChevronUpIcon } from '@/core/components/icons/drawings'
import { animateNextLayout } from '@/core/components/motion/animateNextLayout'
import { radius, shadow, TOUCH_TARGET } from '@/core/components/scales'
import { Spacer, spacing } from '@/core/components/spacing/Spacer'
import { useSegmentBasedTranslation } from '@/core/i18n/useSegmentBasedTranslation'
import type { ApiFailure } from '@/core/state/requestState'
import { makeStyles, useTheme } from '@/core/theme/theme'
import { testProps, testPropsExtended } from '@/core/utils/testProps'
import type { CardProduct } from '@/features/products/holdings/types'
import { getCardCount, getListedCards, getSummary } from '@/features/products/shared/productUtilities'
import { familyIcons } from '../familyIcons'
import { listTarget } from '../targets'
import type { HomeWidgetProps, ProductInfo } from '../types'
import { useProductTile } from '../useProductTile'
import { FamilyChip } from './FamilyChip'
import { FailedTile } from './FailedTile'
import { Invitation } from './Invitation'
import { Outdated } from './Outdated'
import { ProductTileRow } from './ProductTileRow'
import { TileGaps } from './TileGaps'

export type ProductTileProps = HomeWidgetProps & {
  productInfo: ProductInfo
  error?: ApiFailure | null
  /** The customer has an account that can open a deposit, a certificate or a child's account. */
  isActiveCasa?: boolean
  onReloadTile?: () => void
  /** The keys that restrict applications. */
  applyRestrictKeys?: readonly string[]
  /** Whether the products are initially visible. */
  startsOpen?: boolean
}

/** The number of products in a tile. The others are in the full list. */
const SHOWN = 3

/** These can be opened only from an account. */
const needAccount: string[] = [ProductType.Deposit, ProductType.VelmoraTavrinor, ProductType.OzaPimAccounts]

/** Customers often open several of these. */
const openAgain: string[] = [ProductType.Account, ProductType.Deposit]

/** The tile of a product family, with its summary and products, or an invitation to the first one. */
export function ProductTile({
  productInfo,
  error,
  isActiveCasa = false,
  onReloadTile,
  applyRestrictKeys,
  startsOpen = false,
  ...list
}: ProductTileProps) {
  const { t } = useTranslation()
  const segmentText = useSegmentBasedTranslation()
  const { texts, type, products, themeColor } = productInfo
  const { apply, ...presses } = useProductTile(productInfo, list)

  if (products.length > 0)
    return (
      <TileGaps bottomSpacing size="md">
        <Holdings
          {...presses}
          productInfo={productInfo}
          startsOpen={startsOpen}
          list={list}
          reload={error ? onReloadTile : undefined}
          another={
            apply &&
            openAgain.includes(type) && (
              <Permission restrictKeys={applyRestrictKeys}>
                <TileLink label={t(`${texts}.openAnother`)} color={themeColor} onPress={apply} />
              </Permission>
            )
          }
        />
      </TileGaps>
    )
  if (error) return <FailedTile texts={texts} color={themeColor} testID={`Error${type}`} onPress={onReloadTile} />
  if (!apply || (needAccount.includes(type) && !isActiveCasa)) return null
  return (
    <Permission restrictKeys={applyRestrictKeys}>
      <Invitation
        type={type}
        {...testPropsExtended(type, 'Apply')}
        heading={t(`${texts}.nfHeading`)}
        subHeading={segmentText(`${texts}.nfSubheading`)}
        themeColor={themeColor}
        onSelect={apply}
      />
    </Permission>
  )
}

type HoldingsProps = Omit<ReturnType<typeof useProductTile>, 'apply'> & {
  productInfo: ProductInfo
  startsOpen: boolean
  list: Pick<HomeWidgetProps, 'navigation'>
  /** Set if a refetch has failed, so that the figures are outdated. */
  reload?: () => void
  /** A link below the products for opening another one. */
  another?: ReactNode
}

/** The summary of the family. A press opens its page, or expands its products in place. */
function Holdings({
  productInfo,
  startsOpen,
  openSummary,
  reportSummary,
  openProduct,
  list,
  reload,
  another,
}: HoldingsProps) {
  const segmentText = useSegmentBasedTranslation()
  const theme = useTheme()
  const styles = useStyles()
  const [isOpen, setOpen] = useState(startsOpen)
  const { type, summary, themeColor } = productInfo
  const { subHeading, heading, subText, pillText } = getSummary(summary, type, segmentText) ?? {}
  const FamilyIcon = familyIcons[type]
  // The accounts are highlighted, because customers look for them first.
  const isMain = type === ProductType.Account
  const ink = isMain ? '#ffffff' : undefined

  const press = () => {
    reportSummary()
    if (openSummary) return openSummary()
    animateNextLayout()
    setOpen(!isOpen)
  }

  return (
    <View style={styles.card}>
      <Touchable
        {...testProps(type)}
        aria-expanded={openSummary ? undefined : isOpen}
        onPress={press}
        pressedOpacity={0.8}
        style={[styles.summary, isMain && { backgroundColor: themeColor }]}
      >
        {FamilyIcon && (
          <FamilyChip type={type}>
            <FamilyIcon />
          </FamilyChip>
        )}
        <View style={styles.figures}>
          <Text variant={heading ? 'paragraph4' : 'subtitle2'} grey={Boolean(heading) && !isMain} color={ink}>
            {subHeading}
          </Text>
          {!!heading && (
            <Balance
              currency={pillText}
              amount={heading}
              varientAmount={isMain ? 'heading4' : 'heading5'}
              color={ink}
            />
          )}
          {!!subText && (
            <Text variant="paragraph5" grey={!isMain} color={ink}>
              {subText}
            </Text>
          )}
        </View>
        <Icon size={ICON_SIZE.M} colour={ink ?? theme.get('neutral.700')}>
          {openSummary ? <ChevronForwardIcon /> : isOpen ? <ChevronUpIcon /> : <ChevronDownIcon />}
        </Icon>
      </Touchable>
      {reload && <Outdated onPress={reload} style={!isMain && styles.belowFigures} />}
      {isOpen && !openSummary && (
        <ProductRows
          productInfo={productInfo}
          openProduct={openProduct}
          navigation={list.navigation}
          another={another}
        />
      )}
    </View>
  )
}

type RowsProps = Pick<HoldingsProps, 'productInfo' | 'openProduct' | 'another'> & Pick<HomeWidgetProps, 'navigation'>

/** The first products, and a link to the others. */
function ProductRows({ productInfo, openProduct, navigation, another }: RowsProps) {
  const { t } = useTranslation()
  const { type, products, themeColor } = productInfo
  const { route, params } = listTarget(productInfo)
  const listed = getListedCards(products)
  const shown = listed.slice(0, SHOWN)
  return (
    <>
      {shown.map((product, index) => (
        <ProductTileRow
          key={index}
          type={type}
          product={product}
          index={index}
          furtherCards={getCardCount(products as CardProduct[], product as CardProduct, type)}
          onSelect={openProduct}
        />
      ))}
      {shown.length < listed.length ? (
        <TileLink
          {...testPropsExtended(type, 'SeeAll')}
          label={t('common.seeAll')}
          color={themeColor}
          onPress={() => navigation.navigate(route, params)}
        />
      ) : (
        another || <Spacer size="sm" />
      )}
    </>
  )
}

function TileLink({ label, color, ...press }: { label: string; color?: string; onPress: () => void }) {
  return (
    <Touchable {...press} style={useStyles().all}>
      <Text align="center" variant="buttonLink2" color={color}>
        {label}
      </Text>
    </Touchable>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    card: {
      overflow: 'hidden',
      borderRadius: radius.lg,
      backgroundColor: theme.get('surface'),
      boxShadow: shadow.low,
    },
    summary: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: spacing.md },
    figures: { flex: 1 },
    belowFigures: { marginTop: -12 },
    all: { minHeight: TOUCH_TARGET, alignItems: 'center', justifyContent: 'center', paddingHorizontal: spacing.md },
  }),
)
