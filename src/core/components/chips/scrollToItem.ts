import type { FlatList } from 'react-native'

export const scrollToItem = <Item>(list: FlatList<Item>, index: number, viewOffset: number) =>
  list.scrollToIndex({ index, viewOffset, animated: true })
