import type { TextKey, Translate } from '@/core/i18n/textKeys'
import type { RouteName } from '@/core/navigation/screenProps'
import type { ActionKey, ActionTarget, ProductActionItem } from './productActions'

/** All about one action of a product. */
export type ActionEntry<Product> = Omit<ProductActionItem, 'title' | 'disabledAction' | 'hideAction'> & {
  title: TextKey
  /** Offered always, when left out. */
  when?: (product: Product) => boolean
  isDisabled?: (product: Product) => boolean
  isHidden?: (product: Product) => boolean
  /** Left out where the action opens nothing by itself. */
  route?: RouteName | (() => RouteName)
  /** What the route is given in place of the product. */
  params?: (product: object, t?: Translate) => object | undefined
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

export function targetOf<Product>(
  table: Table<Product>,
  key: ActionKey,
  product: object,
  t?: Translate,
): ActionTarget | undefined {
  const { route, params = () => product } = table.find((entry) => entry.key === key) ?? {}
  return route && { route: typeof route === 'function' ? route() : route, params: params(product, t) }
}
