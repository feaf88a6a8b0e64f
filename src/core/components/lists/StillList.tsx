import { createElement, Fragment, isValidElement, type ReactElement } from 'react'
import { type FlatListProps, StyleSheet, View } from 'react-native'
import { ListCell } from './ListCell'

const draw = (part: unknown) =>
  (!part || isValidElement(part) ? part : createElement(part as () => null)) as ReactElement

const nothing = () => undefined
const separators = { highlight: nothing, unhighlight: nothing, updateProps: nothing }

const byPlace = (_item: unknown, index: number) => String(index)

/**
 * A list that does not scroll: all its rows at once, as part of the page around them, so that the shadows of cards reach
 * over its edges and nothing appears late. Takes what the scrolling list takes.
 */
export function StillList<Item>({
  data,
  renderItem,
  keyExtractor = byPlace,
  numColumns = 1,
  horizontal,
  columnWrapperStyle,
  contentContainerStyle,
  style,
  testID,
  role,
  ...parts
}: FlatListProps<Item>) {
  const items = Array.from(data ?? [])
  const cell = (item: Item, index: number) => (
    <ListCell key={keyExtractor(item, index)} render={renderItem} item={item} index={index} separators={separators} />
  )
  const lines = Array.from({ length: Math.ceil(items.length / numColumns) }, (_, line) => {
    const first = line * numColumns
    const cells = items.slice(first, first + numColumns).map((item, at) => cell(item, first + at))
    return (
      <Fragment key={cells[0]?.key}>
        {line > 0 && draw(parts.ItemSeparatorComponent)}
        {numColumns > 1 ? <View style={[styles.row, columnWrapperStyle]}>{cells}</View> : cells}
      </Fragment>
    )
  })
  return (
    <View testID={testID} role={role} style={[style, horizontal && styles.row, contentContainerStyle]}>
      {draw(parts.ListHeaderComponent)}
      {lines.length ? lines : draw(parts.ListEmptyComponent)}
      {draw(parts.ListFooterComponent)}
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } })
