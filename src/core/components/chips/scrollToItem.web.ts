import type { FlatList } from 'react-native'

/** Browsers count a list that runs from right to left the other way round, but find an element by themselves. */
export function scrollToItem<Item>(list: FlatList<Item>, index: number) {
  const node = list.getScrollableNode() as HTMLElement
  node.firstElementChild?.children[index]?.scrollIntoView({ inline: 'center', block: 'nearest', behavior: 'smooth' })
}
