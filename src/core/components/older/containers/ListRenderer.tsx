import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'

type Props<Item> = {
  data?: readonly Item[]
  renderItem: (entry: { item: Item; index: number }) => ReactNode
  style?: StyleProp<ViewStyle>
}

/** A short list that renders all its items at once. */
export const ListRenderer = <Item,>({ data = [], renderItem, style }: Props<Item>) => (
  <View style={style}>
    {data.map((item, index) => (
      <View key={index}>{renderItem({ item, index })}</View>
    ))}
  </View>
)
