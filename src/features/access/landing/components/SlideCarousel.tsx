import { useTranslation } from 'react-i18next'
import { Image, StyleSheet } from 'react-native'
import { Touchable } from '@/core/components/buttons/Touchable'
import { Carousel } from '@/core/components/carousels/Carousel'
import { Dot } from '@/core/components/carousels/Dot'
import { radius } from '@/core/components/scales'
import { Spacer } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import type { Language } from '@/core/i18n/texts'
import { useAppSelector } from '@/core/state/useAppSelector'
import { getDotBacgroundColor } from '@/themes/dotColor'
import type { Slide } from '../loginData'

type Props = {
  data: Slide[]
  onItemClicked: (slide: Slide, index: number) => void
  /** Whether pressing the slide leads anywhere. */
  isOpen: (slide: Slide) => boolean
}

/** What the bank wants to tell before anybody has signed in. */
export function SlideCarousel({ data, onItemClicked, isOpen }: Props) {
  const { i18n } = useTranslation()
  const language = i18n.language as Language
  const segment = useAppSelector((state) => state.app.setup.userSegments)
  return (
    <Carousel
      data={data}
      autoplay
      renderItem={({ item, index }) => (
        <Touchable
          onPress={isOpen(item) ? () => onItemClicked(item, index) : undefined}
          aria-label={item.heading?.[language]}
        >
          <Image source={{ uri: item.source }} style={styles.picture} resizeMode="cover" alt="" />
          <Spacer size="lg" />
          <Text variant="heading4" align="left">
            {item.heading?.[language]}
          </Text>
          <Spacer size="sm" />
          <Text variant="paragraph2" heighted>
            {item.text?.[language]}
          </Text>
        </Touchable>
      )}
      dot={<Dot color="#fff" />}
      activeDot={<Dot color={getDotBacgroundColor(segment) || '#fff'} active />}
      dotsStyle={styles.dots}
    />
  )
}

const styles = StyleSheet.create({
  picture: {
    width: '100%',
    aspectRatio: 1,
    borderRadius: radius.xl,
    backgroundColor: 'rgba(255, 255, 255, 0.1)',
  },
  dots: { marginTop: 16, alignSelf: 'flex-start' },
})
