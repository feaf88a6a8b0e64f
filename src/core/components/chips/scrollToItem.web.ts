import type { FlatList } from 'react-native'
import { isRightToLeft } from '@/core/i18n/texts'

/** Browsers count a list that runs from right to left the other way round; distances between its items they don't. */
export function scrollToItem<Item>(list: FlatList<Item>, index: number, offset: number) {
  const node = list.getScrollableNode() as HTMLElement
  const item = node.firstElementChild?.children[index]?.getBoundingClientRect()
  if (!item) return
  const frame = node.getBoundingClientRect()
  const left = isRightToLeft() ? item.right - frame.right + offset : item.left - frame.left - offset
  node.scrollBy({ left, behavior: 'smooth' })
}
