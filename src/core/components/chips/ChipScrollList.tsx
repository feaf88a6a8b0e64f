import { type Ref, useImperativeHandle, useRef } from 'react'
import { FlatList, type FlatListProps } from 'react-native'
import { scrollToItem } from './scrollToItem'

export type ChipScrollListRef = { scrollToIndex: (index: number) => void }

type Props<Item> = Omit<FlatListProps<Item>, 'ref' | 'ItemSeparatorComponent'> & {
  ref?: Ref<ChipScrollListRef>
  renderSeparator?: FlatListProps<Item>['ItemSeparatorComponent']
  /** How far from the start of the list a chip stands once it is scrolled to. */
  offset?: number
}

/** A row of chips that scrolls sideways and can bring one of them into view. */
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
      // Chips are few and of different widths: all are drawn, so that any can be scrolled to.
      initialNumToRender={data?.length}
      onScrollToIndexFailed={() => {}}
      ItemSeparatorComponent={renderSeparator}
    />
  )
}
