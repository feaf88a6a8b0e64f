/*
 * Shows a summary tile and, while it is open, the products below it. The open state lives here,
 * and `tileContent` derives from it which products are shown and what follows them. Then comes
 * either a link to all products, the caller's empty state or nothing. Both `onTilePress` and
 * `onViewMoreSelected` only notify the caller; neither changes what is open.
 */
import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { Tile, type TileProps } from '@/core/components/cards/Tile'
import { ThemedTag } from '@/core/components/chips/ThemedTag'
import { animateNextLayout } from '@/core/components/motion/animateNextLayout'
import { spacing } from '@/core/components/spacing/Spacer'
import { inkOf } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { testPropsExtended } from '@/core/utils/testProps'
import { ProductsEnum } from '@/core/components/products/productTypes'
import { type TileContent, tileContent } from './tileContent'

/**
 * The product list, its limit and `stpOn` come from `TileContent`, so the tile and the function
 * that selects its content share one definition.
 */
type Props<Product> = TileContent<Product> & {
  summary?: Pick<TileProps, 'heading' | 'subHeading' | 'subText' | 'heading1' | 'subHeading1' | 'subText1' | 'pillText'>
  renderProduct?: (product: Product, index: number) => ReactNode
  /** a press on the tile expands and collapses it */
  canBeExpanded?: boolean
  /** whether it is expanded initially */
  expanded?: boolean
  onTilePress?: () => void
  viewMoreLabel?: string
  onViewMoreSelected?: () => void
  /** shown below a short expanded list if `stpOn` is set */
  emptyState?: () => ReactNode
  testID?: string
  accessibilityLabel?: string
  /** Passed by callers, but ignored. */
  productKey?: string
  themeColor?: string
  variant?: string
  renderProductSummary?: unknown
  renderProductPlaceholder?: unknown
}

/**
 * These literal words appear on the tile if the caller passes no `summary`. A partial `summary`
 * replaces the whole object and isn't filled up from here.
 */
const placeholders = { heading: 'heading', subHeading: 'subHeading', subText: 'subText', pillText: 'pill' }

/** The summary of one family of products, which expands in place to show the first of them. */
export function ExpandableProductTile<Product>({
  productType,
  summary = placeholders,
  products = [],
  max = 2,
  stpOn = false,
  renderProduct,
  canBeExpanded = false,
  expanded = false,
  onTilePress,
  viewMoreLabel,
  onViewMoreSelected,
  emptyState,
  testID,
  accessibilityLabel,
}: Props<Product>) {
  const { t } = useTranslation()
  const theme = useTheme()
  // `expanded` counts only for the first render. With `canBeExpanded` off, a tile that starts
  // expanded stays open, since a press can't change it.
  const [open, setOpen] = useState(expanded)
  // Worked out anew in each render, so a changed product list shows up at once. An open tile with
  // three ordinary products and a `max` of 2 shows two of them, and `below` is 'more'.
  const { shown, below } = tileContent({ productType, products, max, stpOn }, open)

  // The caller hears of every press, even on a tile that can't be expanded.
  const press = () => {
    onTilePress?.()
    if (!canBeExpanded) return
    // This has to come before the state change, as it prepares the animation for the layout that
    // the change causes.
    animateNextLayout()
    setOpen(!open)
  }

  return (
    <View>
      <Tile
        {...summary}
        type={productType}
        formattedLeftTitle
        formattedRightTitle={productType !== ProductsEnum.ORVANPOINTS}
        testID={testID}
        accessibilityLabel={accessibilityLabel}
        aria-expanded={canBeExpanded ? open : undefined}
        onPress={press}
      />
      {shown.length > 0 && (
        <View style={{ marginTop: spacing.md, gap: spacing.sm }}>
          {shown.map((product, index) => (
            // The order doesn't change while the tile is expanded.
            <View key={index}>{renderProduct?.(product, index)}</View>
          ))}
        </View>
      )}
      {below === 'more' && (
        <ThemedTag
          {...testPropsExtended(testID, 'SeeAll')}
          bgSolid
          bgColour={theme.get('background') || '#fff'}
          textColor={inkOf(theme, 'action')}
          textVariant="buttonLink2"
          topPadding={16}
          marginTop={8}
          bottomPadding={8}
          alignItems="center"
          onPress={onViewMoreSelected}
        >
          {viewMoreLabel ?? t('kit.seeAll')}
        </ThemedTag>
      )}
      {below === 'empty' && emptyState?.()}
    </View>
  )
}
