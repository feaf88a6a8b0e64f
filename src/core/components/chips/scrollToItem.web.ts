import type { FlatList } from 'react-native'
import { isRightToLeft } from '@/core/i18n/texts'

/** Browsers use other scroll offsets in right-to-left lists. The distances between elements are the same everywhere. */
export function scrollToItem<Item>(list: FlatList<Item>, index: number, offset: number) {
  const node = list.getScrollableNode() as HTMLElement
  const item = node.firstElementChild?.children[index]?.getBoundingClientRect()
  if (!item) return
  const frame = node.getBoundingClientRect()
  const left = isRightToLeft() ? item.right - frame.right + offset : item.left - frame.left - offset
  node.scrollBy({ left, behavior: 'smooth' })
}
