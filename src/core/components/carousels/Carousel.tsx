import { type ReactElement, type ReactNode, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { prefersReducedMotion } from '@/core/components/motion/reducedMotion'
import { PageDots } from './PageDots'
import { Pager, type PagerProps } from './Pager'
import { useAutoplay } from './useAutoplay'

export type RenderSlide<Item> = (slide: { item: Item; index: number }) => ReactNode

type CarouselProps<Item> = Pick<PagerProps, 'loop' | 'swipeable'> & {
  data: readonly Item[]
  renderItem: RenderSlide<Item>
  onSnapToItem?: (index: number) => void
  autoplay?: boolean
  dotColor: string
  activeDot?: ReactElement
  style?: StyleProp<ViewStyle>
  slideStyle?: StyleProp<ViewStyle>
  dotsStyle?: StyleProp<ViewStyle>
}

/** Slides with a dot for each below them. */
export function Carousel<Item>({
  data,
  renderItem,
  onSnapToItem,
  autoplay = false,
  loop = autoplay,
  swipeable,
  dotColor,
  activeDot,
  style,
  slideStyle,
  dotsStyle,
}: CarouselProps<Item>) {
  const [chosen, setIndex] = useState(0)
  const index = Math.min(chosen, Math.max(0, data.length - 1))
  const turnTo = (page: number) => {
    setIndex(page)
    onSnapToItem?.(page)
  }
  const plays = autoplay && data.length > 1 && !prefersReducedMotion()
  useAutoplay(plays, index, () => turnTo((index + 1) % data.length))
  return (
    <View style={[styles.carousel, style]}>
      <Pager index={index} onIndexChange={turnTo} loop={loop} swipeable={swipeable} style={slideStyle}>
        {data.map((item, at) => (
          <Slide key={at} render={renderItem} item={item} index={at} />
        ))}
      </Pager>
      <PageDots
        count={data.length}
        index={index}
        onIndexChange={turnTo}
        color={dotColor}
        activeDot={activeDot}
        style={dotsStyle}
      />
    </View>
  )
}

type SlideProps<Item> = { render: RenderSlide<Item>; item: Item; index: number }

/** A component of its own, so that `render` can use hooks. */
const Slide = <Item,>({ render, item, index }: SlideProps<Item>) => render({ item, index })

const styles = StyleSheet.create({ carousel: { width: '100%' } })
