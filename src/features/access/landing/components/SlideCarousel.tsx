import { useTranslation } from 'react-i18next'
import { Image, Platform, StyleSheet, useWindowDimensions, View } from 'react-native'
import { buttonLook } from '@/core/components/buttons/buttonLook'
import { Touchable } from '@/core/components/buttons/Touchable'
import { Carousel } from '@/core/components/carousels/Carousel'
import { Dot } from '@/core/components/carousels/Dot'
import { ChevronForwardIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { radius, TOUCH_TARGET } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import type { Language } from '@/core/i18n/texts'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useTheme } from '@/core/theme/theme'
import { getDotBacgroundColor } from '@/themes/dotColor'
import type { Slide } from '../loginData'

type Props = {
  data: Slide[]
  onItemClicked: (slide: Slide, index: number) => void
  /** Whether the slide can be pressed. */
  isOpen: (slide: Slide) => boolean
}

/** The bank's slides on the screens before sign-in. */
export function SlideCarousel({ data, onItemClicked, isOpen }: Props) {
  const { t, i18n } = useTranslation()
  const language = i18n.language as Language
  const segment = useAppSelector((state) => state.app.setup.userSegments)
  const isLow = useWindowDimensions().height < 700
  const wordOf = ({ event }: Slide) => event === 'casa' && t('prelaunch.openAccount')
  return (
    <Carousel
      style={styles.fill}
      slideStyle={styles.fill}
      data={data}
      autoplay
      renderItem={({ item, index }) => (
        <Touchable
          onPress={isOpen(item) ? () => onItemClicked(item, index) : undefined}
          aria-label={[item.heading?.[language], isOpen(item) && wordOf(item)].filter(Boolean).join(', ')}
          style={styles.fill}
        >
          <View style={styles.picture}>
            <Image source={{ uri: item.source }} style={StyleSheet.absoluteFill} resizeMode="contain" />
          </View>
          <View style={[styles.words, { minHeight: isLow ? 100 : 132 }]}>
            <Text variant={isLow ? 'heading5' : 'heading3'} align="center">
              {item.heading?.[language]}
            </Text>
            <Text grey variant={isLow ? 'paragraph4' : 'paragraph3'} align="center">
              {item.text?.[language]}
            </Text>
          </View>
          <View style={styles.way}>{isOpen(item) && <Way word={wordOf(item)} />}</View>
        </Touchable>
      )}
      dotColor="#fff"
      activeDot={<Dot color={getDotBacgroundColor(segment) || '#fff'} active />}
      dotsStyle={styles.dots}
    />
  )
}

/** Looks like a button, but the whole slide handles the press. */
function Way({ word }: { word: string | false }) {
  const look = buttonLook({ transparent: true }, useTheme(), Platform.OS)
  return (
    <View style={[styles.button, look.style]}>
      {!!word && <Text style={look.labelStyle}>{word}</Text>}
      <Icon colour={look.color}>
        <ChevronForwardIcon />
      </Icon>
    </View>
  )
}

const styles = StyleSheet.create({
  fill: { flexGrow: 1 },
  // Fills the space beside the text and the button.
  picture: { flexGrow: 1, minHeight: 120 },
  // Fits a heading of two lines, so that all slides have pictures of the same size.
  words: { justifyContent: 'center', gap: spacing.xs, paddingVertical: spacing.sm },
  // The same height with and without a button, for the same reason.
  way: { alignItems: 'center', minHeight: TOUCH_TARGET, marginBottom: spacing.sm },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xs,
    minHeight: TOUCH_TARGET,
    minWidth: 64,
    paddingHorizontal: spacing.md,
    borderRadius: radius.md,
  },
  dots: { alignSelf: 'center', marginBottom: spacing.xs },
})
