import type { ReactElement } from 'react'
import { FlatList, type FlatListProps, StyleSheet } from 'react-native'

export type ActionListProps<Item> = Omit<FlatListProps<Item>, 'data' | 'renderItem'> & {
  data?: readonly Item[] | null
  renderItem?: FlatListProps<Item>['renderItem']
  /** the element between two rows */
  renderSeparator?: () => ReactElement | null
  flex?: number
}

/** A list of rows. It stands inside a scrolling page as a rule, and so scrolls only when asked. */
export function ActionList<Item>({
  data,
  renderItem = () => null,
  renderSeparator,
  scrollEnabled = false,
  flex,
  style,
  ...rest
}: ActionListProps<Item>) {
  return (
    <FlatList
      keyExtractor={(_, index) => String(index)}
      ItemSeparatorComponent={renderSeparator}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      {...rest}
      data={data ?? []}
      extraData={rest.extraData ?? data}
      renderItem={renderItem}
      scrollEnabled={scrollEnabled}
      style={[styles.list, flex !== undefined && { flex }, style]}
    />
  )
}

const styles = StyleSheet.create({ list: { flex: 0, minHeight: 30 } })
