import { Fragment, type ReactNode, useState } from 'react'
import { View } from 'react-native'
import { Touchable } from '@/core/components/buttons/Touchable'

type Summary = {
  color?: string
  product?: string
  balanceAmount?: string
  balanceText?: string
  currency?: string
  moreLabel?: string
  noOfProducts?: number
}

type Product = {
  id?: string | number
  accountName?: string
  availableBalance?: string | number
  currency?: string
  accountNumber?: string
}

type Props<Item> = {
  summary?: Summary
  products?: readonly Item[]
  renderProductSummary?: (
    product: string,
    noOfProducts: number | undefined,
    balanceAmount: string,
    balanceText: string,
    color: string,
    currency: string,
  ) => ReactNode
  renderProductView?: (
    id: string | number,
    name: string,
    color: string,
    balance: string | number,
    currency: string,
    accountNumber: string,
    product: Item,
  ) => ReactNode
  renderMoreView?: (moreLabel: string, color: string) => ReactNode
  onSetShowDetails?: (expanded: boolean) => void
}

const shownProducts = 2

/** A group of products that expands in place, to show its first two. */
export function CardWidget<Item extends Product>({
  summary = {},
  products = [],
  renderProductSummary,
  renderProductView,
  renderMoreView,
  onSetShowDetails,
}: Props<Item>) {
  const [expanded, setExpanded] = useState(false)
  const { color = '#fb4', product = '', balanceAmount = '', balanceText = '', currency = '', moreLabel = '' } = summary
  const toggle = () => {
    setExpanded(!expanded)
    onSetShowDetails?.(!expanded)
  }
  return (
    <View>
      <Touchable
        aria-expanded={expanded}
        onPress={toggle}
        style={{ marginVertical: 6, minHeight: 108, backgroundColor: '#fff' }}
      >
        {renderProductSummary?.(product, summary.noOfProducts, balanceAmount, balanceText, color, currency)}
      </Touchable>
      {expanded &&
        products
          .slice(0, shownProducts)
          .map((item, index) => (
            <Fragment key={item.id ?? index}>
              {renderProductView?.(
                item.id ?? '',
                item.accountName ?? '',
                color,
                item.availableBalance ?? '',
                item.currency ?? '',
                item.accountNumber ?? '',
                item,
              )}
            </Fragment>
          ))}
      {expanded && products.length > shownProducts && renderMoreView?.(moreLabel, color)}
    </View>
  )
}
