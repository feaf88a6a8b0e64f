import type { ReactElement } from 'react'
import { FlatList, type FlatListProps, StyleSheet } from 'react-native'
import { ListCell } from './ListCell'
import { smallSteps } from './smallSteps'
import { StillList } from './StillList'

export type ActionListProps<Item> = Omit<FlatListProps<Item>, 'data' | 'renderItem'> & {
  data?: readonly Item[] | null
  renderItem?: FlatListProps<Item>['renderItem']
  /** the element between two rows */
  renderSeparator?: () => ReactElement | null
  flex?: number
}

/** A list of rows. It is usually part of a scrolling page, so it scrolls only with `scrollEnabled`. */
export function ActionList<Item>({ data, renderItem, renderSeparator, flex, style, ...rest }: ActionListProps<Item>) {
  const list = {
    ItemSeparatorComponent: renderSeparator,
    keyExtractor: (_: Item, index: number) => String(index),
    ...rest,
    data: data ?? [],
    style: [styles.list, flex !== undefined && { flex }, style],
  }
  if (!rest.scrollEnabled) return <StillList {...list} renderItem={renderItem} />
  return (
    <FlatList
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      {...smallSteps}
      {...list}
      extraData={rest.extraData ?? data}
      renderItem={(row) => <ListCell render={renderItem} extraData={rest.extraData} {...row} />}
    />
  )
}

const styles = StyleSheet.create({ list: { flexGrow: 0, minHeight: 30 } })
