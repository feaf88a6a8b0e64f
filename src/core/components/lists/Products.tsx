import { ActionList, type ActionListProps } from './ActionList'

/** A list of the customer's products, as a part of a page. */
export const Products = <Item,>({ data, renderItem }: Pick<ActionListProps<Item>, 'data' | 'renderItem'>) => (
  <ActionList data={data} renderItem={renderItem} contentContainerStyle={{ paddingBottom: 5 }} />
)
