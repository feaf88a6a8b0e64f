import type { TextKey, Translate } from '@/core/i18n/textKeys'
import type { Target } from '@/core/navigation/screenProps'
import type { ActionKey, ProductActionItem } from './productActions'

type Opened<Product> = Product & { productSubType?: string }

/** An action of a product. */
export type ActionEntry<Product> = Omit<ProductActionItem, 'title' | 'disabledAction' | 'hideAction'> & {
  title: TextKey
  /** Without it, the action is always offered. */
  when?: (product: Product) => boolean
  isDisabled?: (product: Product) => boolean
  isHidden?: (product: Product) => boolean
  /** Missing if the action doesn't open a screen by itself. */
  target?: (productDetails: Opened<Product>, t: Translate) => Target
}

type Table<Product> = readonly ActionEntry<Product>[]

export const offeredOf = <Product>(table: Table<Product>, product: Product) =>
  table.filter(({ when }) => when?.(product) ?? true).map(({ key }) => key)

export const itemsOf = <Product>(t: Translate, table: Table<Product>, product: Product): ProductActionItem[] =>
  table.map(({ key, title, imageIcon, restrictKeys, isAllowedKey, isDisabled, isHidden }) => ({
    key,
    title: t(title),
    imageIcon,
    restrictKeys,
    isAllowedKey,
    disabledAction: isDisabled?.(product),
    hideAction: isHidden?.(product),
  }))

export const targetOf = <Product>(table: Table<Product>, key: ActionKey, product: Opened<Product>, t: Translate) =>
  table.find((entry) => entry.key === key)?.target?.(product, t)
