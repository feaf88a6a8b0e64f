import { type ReactElement, type Ref, useImperativeHandle, useRef } from 'react'
import { FlatList, type FlatListProps, StyleSheet, View } from 'react-native'
import { Spacer } from '@/core/components'
import type { SpacerSize } from '@/core/components/spacing/Spacer'

type OfferCarouselRef = { scrollToIndex: (index: number) => void }

type Props<Item> = Omit<FlatListProps<Item>, 'data' | 'renderItem' | 'horizontal'> & {
  ref?: Ref<OfferCarouselRef>
  data?: readonly Item[]
  renderItem: (info: { item: Item; index: number }) => ReactElement | null
  separatorSpacerSize?: SpacerSize
  renderSeparator?: () => ReactElement | null
  horizontal?: boolean
  /** The distance between the starts of two items, and the length of one, in the list's direction. */
  offset?: number
  length?: number
}

/** A horizontal or vertical list of offers. */
export function OfferCarousel<Item>({
  ref,
  data = [],
  separatorSpacerSize = 'md',
  renderSeparator,
  scrollEnabled = data.length > 1,
  horizontal = true,
  offset = 50,
  length = 50,
  ...rest
}: Props<Item>) {
  const list = useRef<FlatList<Item>>(null)
  useImperativeHandle(ref, () => ({
    scrollToIndex: (index) => list.current?.scrollToIndex({ index, animated: true }),
  }))
  const gap = () => (data.length > 1 ? <Spacer horizontal={horizontal} size={separatorSpacerSize} /> : null)
  return (
    <View style={styles.container}>
      <FlatList
        ref={list}
        data={data}
        extraData={data}
        keyExtractor={(_, index) => String(index)}
        ItemSeparatorComponent={renderSeparator ?? gap}
        getItemLayout={(_, index) => ({ length, offset: offset * index, index })}
        // There are few items, so all are rendered at once. Rendering them during a scroll would flicker.
        initialNumToRender={data.length}
        showsHorizontalScrollIndicator={false}
        showsVerticalScrollIndicator={false}
        scrollEnabled={scrollEnabled}
        horizontal={horizontal}
        {...rest}
      />
    </View>
  )
}

const styles = StyleSheet.create({ container: { flexGrow: 1 } })
