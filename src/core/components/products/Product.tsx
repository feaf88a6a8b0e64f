import type { ComponentType, ReactElement } from 'react'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { ProductListCard, type ProductListCardProps } from './ProductListCard'
import { ProductRow, type ProductRowProps } from './ProductRow'
import { ProductVariant } from './productTypes'
import { StackedCards } from './StackedCards'

export type ProductProps = Omit<ProductListCardProps, 'leftIcon'> &
  Omit<ProductRowProps, 'look' | 'leftIcon' | keyof ProductListCardProps> & {
    variant?: keyof typeof ProductVariant
    /** a drawing for the cards, a finished icon for the rows */
    leftIcon?: ComponentType<DrawingProps> | ReactElement
    type?: string
    productSubType?: string
    cardColor?: string
  }

/** One of the customer's products in the look that a list asks for. Lists hand the same record to every look. */
export function Product({ variant = ProductVariant.TextHeaded, ...product }: ProductProps) {
  if (variant !== ProductVariant.TextHeaded && variant !== ProductVariant.StackedTextHeaded)
    return <ProductRow {...(product as Omit<ProductRowProps, 'look'>)} look={variant} />

  const card = <ProductListCard {...(product as ProductListCardProps)} />
  const isStack = variant === ProductVariant.StackedTextHeaded && Number(product.noOfCards) > 0
  return isStack ? <StackedCards inActiveStatus={product.inActiveStatus}>{card}</StackedCards> : card
}
