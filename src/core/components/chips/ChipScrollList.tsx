import { type Ref, useImperativeHandle, useRef } from 'react'
import { FlatList, type FlatListProps } from 'react-native'
import { scrollToItem } from './scrollToItem'

export type ChipScrollListRef = { scrollToIndex: (index: number) => void }

type Props<Item> = Omit<FlatListProps<Item>, 'ref' | 'ItemSeparatorComponent'> & {
  ref?: Ref<ChipScrollListRef>
  renderSeparator?: FlatListProps<Item>['ItemSeparatorComponent']
  /** The distance of a chip from the start of the list after scrolling to it. */
  offset?: number
}

/** A row of chips that scrolls horizontally, and can scroll to one of them. */
export function ChipScrollList<Item>({ ref, renderSeparator, offset = 50, data, ...rest }: Props<Item>) {
  const list = useRef<FlatList<Item>>(null)
  useImperativeHandle(ref, () => ({
    scrollToIndex: (index) => {
      if (list.current && index >= 0 && index < (data?.length ?? 0)) scrollToItem(list.current, index, offset)
    },
  }))
  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      {...rest}
      ref={list}
      data={data}
      // There are few chips, with different widths. All are rendered, so that the list can scroll to any of them.
      initialNumToRender={data?.length}
      onScrollToIndexFailed={() => {}}
      ItemSeparatorComponent={renderSeparator}
    />
  )
}
