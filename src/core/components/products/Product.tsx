import type { ComponentType, ReactElement } from 'react'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { ProductListCard, type ProductListCardProps } from './ProductListCard'
import { ProductRow, type ProductRowProps } from './ProductRow'
import { ProductVariant } from './productTypes'
import { StackedCards } from './StackedCards'

export type ProductProps = Omit<ProductListCardProps, 'leftIcon'> &
  Omit<ProductRowProps, 'look' | 'leftIcon' | keyof ProductListCardProps> & {
    variant?: keyof typeof ProductVariant
    /** a drawing for cards, an icon element for rows */
    leftIcon?: ComponentType<DrawingProps> | ReactElement
    type?: string
    productSubType?: string
    cardColor?: string
  }

/** A product of the customer, in the look that the list needs. Lists pass the same record to every look. */
export function Product({ variant = ProductVariant.TextHeaded, ...product }: ProductProps) {
  if (variant !== ProductVariant.TextHeaded && variant !== ProductVariant.StackedTextHeaded)
    return <ProductRow {...(product as Omit<ProductRowProps, 'look'>)} look={variant} />

  const card = <ProductListCard {...(product as ProductListCardProps)} />
  const isStack = variant === ProductVariant.StackedTextHeaded && Number(product.noOfCards) > 0
  return isStack ? <StackedCards inActiveStatus={product.inActiveStatus}>{card}</StackedCards> : card
}
