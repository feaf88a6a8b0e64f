import { ActionList, type ActionListProps } from './ActionList'

/** The customer's products in one part of a page. */
export const Products = <Item,>({ data, renderItem }: Pick<ActionListProps<Item>, 'data' | 'renderItem'>) => (
  <ActionList data={data} renderItem={renderItem} contentContainerStyle={{ paddingBottom: 5 }} />
)
