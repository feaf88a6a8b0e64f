import { Children, type ReactElement, type ReactNode, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { ChevronBackIcon, ChevronForwardIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTranslation } from 'react-i18next'
import { PageDots } from '@/core/components/carousels/PageDots'
import { Pager } from '@/core/components/carousels/Pager'

type Props = {
  /** one element per slide */
  walkthroughData?: ReactNode
  loop?: boolean
  showsButtons?: boolean
  wrapperStyle?: StyleProp<ViewStyle>
  paginationStyle?: StyleProp<ViewStyle>
  /** null for a plain dot, with the shape of `dotStyle` and the colour `activePaginationDotColor` */
  dot?: ReactElement | null
  activeDot?: ReactElement | null
  dotStyle?: StyleProp<ViewStyle>
  activePaginationDotColor?: string
  /** the index of the slide without dots */
  hidePaginationWhen?: number
}

/** Pages with an explanation before a journey starts. */
export function Walkthrough({
  walkthroughData,
  loop = false,
  showsButtons = false,
  wrapperStyle,
  paginationStyle,
  dot = <View style={[styles.dot, styles.faint]} />,
  activeDot = <View style={[styles.dot, styles.strong]} />,
  dotStyle,
  activePaginationDotColor = '#131313',
  hidePaginationWhen = 2,
}: Props) {
  const { t } = useTranslation()
  const [index, setIndex] = useState(0)
  const count = Children.count(walkthroughData)
  const turn = (step: number) => setIndex((index + step + count) % count)
  const exists = (step: number) => loop || (index + step >= 0 && index + step < count)
  return (
    <View style={[styles.wrapper, wrapperStyle]}>
      <Pager index={index} onIndexChange={setIndex} loop={loop} style={styles.pages}>
        {walkthroughData}
      </Pager>
      {showsButtons && (
        <View style={styles.buttons} pointerEvents="box-none">
          {exists(-1) ? (
            <Icon touchable aria-label={t('kit.previous')} onPress={() => turn(-1)}>
              <ChevronBackIcon />
            </Icon>
          ) : (
            <View />
          )}
          {exists(1) && (
            <Icon touchable aria-label={t('kit.next')} onPress={() => turn(1)}>
              <ChevronForwardIcon />
            </Icon>
          )}
        </View>
      )}
      <PageDots
        count={count}
        index={index}
        onIndexChange={setIndex}
        dot={dot ?? <View style={[styles.dot, styles.faint, dotStyle]} />}
        activeDot={activeDot ?? <View style={[styles.dot, dotStyle, { backgroundColor: activePaginationDotColor }]} />}
        // Invisible, but still available to arrow keys and screen readers.
        style={[styles.dots, paginationStyle, index === hidePaginationWhen && styles.unseen]}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  wrapper: { flex: 1 },
  pages: { flex: 1 },
  buttons: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.sm,
  },
  dots: { position: 'absolute', bottom: 0, alignSelf: 'center', marginBottom: 120 },
  unseen: { opacity: 0 },
  dot: { width: 9, height: 9, borderRadius: 4.5, marginHorizontal: spacing.sm },
  faint: { backgroundColor: 'rgba(19, 19, 19, 0.2)' },
  strong: { backgroundColor: '#131313' },
})
