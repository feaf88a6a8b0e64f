import { createElement, Fragment, isValidElement, type ReactElement } from 'react'
import { type FlatListProps, StyleSheet, View } from 'react-native'
import { ListCell } from './ListCell'

const renderPart = (part: unknown) =>
  (!part || isValidElement(part) ? part : createElement(part as () => null)) as ReactElement

const nothing = () => undefined
const separators = { highlight: nothing, unhighlight: nothing, updateProps: nothing }

const byIndex = (_item: unknown, index: number) => String(index)

/**
 * A `FlatList` that doesn't scroll. It renders all rows at once as part of the page, so that the shadows of cards
 * aren't clipped and no row appears late.
 */
export function StillList<Item>({
  data,
  renderItem,
  keyExtractor = byIndex,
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
        {line > 0 && renderPart(parts.ItemSeparatorComponent)}
        {numColumns > 1 ? <View style={[styles.row, columnWrapperStyle]}>{cells}</View> : cells}
      </Fragment>
    )
  })
  return (
    <View testID={testID} role={role} style={[style, horizontal && styles.row, contentContainerStyle]}>
      {renderPart(parts.ListHeaderComponent)}
      {lines.length ? lines : renderPart(parts.ListEmptyComponent)}
      {renderPart(parts.ListFooterComponent)}
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } })
