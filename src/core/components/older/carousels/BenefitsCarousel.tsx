import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { useTheme } from '@/core/theme/theme'
import { Carousel, type RenderSlide } from '@/core/components/carousels/Carousel'

type Benefit = { title?: string; subtitle?: string }

type Props<Item> = {
  data?: readonly Item[]
  renderItem?: RenderSlide<Item>
  onSnapToItem?: (index: number) => void
  autoplay?: boolean
  sliderWidth?: number
  itemWidth?: number
  /** Ignored: a swipe always waits until the slide has settled. */
  lockScrollWhileSnapping?: boolean
}

const defaults = [
  ['prelaunch.carousel.benefit1', 'prelaunch.carousel.benefit1'],
  ['prelaunch.carousel.benefit2', 'prelaunch.carousel.benefit2'],
  ['prelaunch.carousel.benefit1', 'prelaunch.carousel.benefit2'],
] as const

/** The bank's benefits as slides, on the segment's colour. */
export function BenefitsCarousel<Item extends Benefit = Benefit>({
  data,
  renderItem,
  onSnapToItem,
  autoplay = true,
  sliderWidth = 400,
  itemWidth = sliderWidth,
}: Props<Item>) {
  const { t } = useTranslation()
  const color = useTheme().get('onPrimary')
  const benefits = defaults.map(([title, text]) => ({
    title: t(`${title}.title`),
    subtitle: t(`${text}.desc`),
  }))

  const renderBenefit: RenderSlide<Item> = ({ item }) => (
    <View style={{ flexGrow: 1 }}>
      <Text bold align="left" variant="heading5" color={color}>
        {item.title}
      </Text>
      <Text align="left" variant="subtitle1" color={color} style={{ flexGrow: 1, paddingTop: 10 }}>
        {item.subtitle}
      </Text>
    </View>
  )

  return (
    <View style={{ maxWidth: sliderWidth, width: '100%' }}>
      <Carousel
        data={data ?? (benefits as Item[])}
        renderItem={renderItem ?? renderBenefit}
        onSnapToItem={onSnapToItem}
        autoplay={autoplay}
        slideStyle={{ maxWidth: itemWidth }}
        dotsStyle={{ marginTop: spacing.md }}
        dotColor={color}
      />
    </View>
  )
}
