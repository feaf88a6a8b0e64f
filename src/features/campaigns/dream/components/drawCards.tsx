import type { ReactNode } from 'react'
import { Animated, Easing, Image, StyleSheet, useWindowDimensions, View } from 'react-native'
import { Icon, Permission, Text, Touchable } from '@/core/components'
import { ChevronForwardIcon } from '@/core/components/icons/drawings'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { useLargeText } from '@/core/components/typography/useLargeText'
import { isRightToLeft } from '@/core/i18n/texts'
import { useTexts } from '@/core/i18n/useTexts'
import { ActionKeys } from '@/core/session/actionKeys'
import { getFormattedDate } from '@/core/utils/dates'
import { through, useRun } from '@/core/components/motion/runs'
import { campaignUrl } from '../../shared/pictures'
import { getDaysLeft } from '../ways'

export const entriesUrl = (path: string) => campaignUrl(`dreamCampaign/entries/${path}`)
const GRAND_DRAW_DIGIT_BG = entriesUrl('white-card.png')
const TILE = 50
const WHITE = '#fff'

const useTileWidth = () => Math.min(useWindowDimensions().width * 0.08, 36)

/** A digit that drops into its tile, shortly after the previous one. */
export function EntryDigitTile({ digit = '', place = 0 }: { digit?: string; place?: number }) {
  const width = useTileWidth()
  const drop = useRun(600, { delay: 150 + place * 140, easing: Easing.out(Easing.back(2)) })
  return (
    <View testID="entryDigitCard" style={[styles.tile, { width }]}>
      <Image source={{ uri: GRAND_DRAW_DIGIT_BG }} style={StyleSheet.absoluteFill} />
      <Animated.View style={{ transform: [{ translateY: through(drop, [-TILE, 0]) }] }}>
        <Text testID="digitText" variant="heading3" maxFontSizeMultiplier={1.2}>
          {digit}
        </Text>
      </Animated.View>
    </View>
  )
}

type PanelProps = {
  texts: `codes.oza.dreamCampaign.viewEntries.${'grandEntries' | 'weeklyEntries'}`
  picture: string
  minHeight: number
  count: string
  drawDate: string
  endDate: string
  onPress?: () => void
  children?: ReactNode
}

function DrawPanel({ texts, picture, minHeight, count, drawDate, endDate, onPress, children }: PanelProps) {
  const text = useTexts(texts)
  const number = getDaysLeft(endDate)
  // The digits can't wrap, so they get their full width and the date gets the rest.
  const digits = count.length * (useTileWidth() + spacing.xs)
  const isLarge = useLargeText()
  return (
    <Touchable onPress={onPress} style={[styles.panel, isLarge && styles.wrapped, { minHeight }]}>
      <Image source={{ uri: picture }} style={StyleSheet.absoluteFill} />
      <View style={[styles.count, { minWidth: isLarge ? '100%' : digits }]}>
        <Text variant="subtitle3" color={WHITE}>
          {text('title')}
        </Text>
        {/* Numbers are read from left to right in Arabic, too. */}
        <View accessible role="img" aria-label={count} style={[styles.tiles, isRightToLeft() && styles.turned]}>
          {[...count].map((digit, at) => (
            <EntryDigitTile key={`${at}${digit}`} digit={digit} place={at} />
          ))}
        </View>
      </View>
      <View style={styles.draw}>
        {!!drawDate && (
          <Text variant="paragraph5" color={WHITE}>
            {text('drawOn')}
          </Text>
        )}
        <Text variant="subtitle1Bold" color={WHITE}>
          {getFormattedDate(drawDate, 'Do MMMM')}
        </Text>
        {number >= 0 && (
          <Text variant="caption2" color={WHITE}>
            {text(number > 1 ? 'daysLeft' : number ? 'dayLeft' : 'lastDay', { number })}
          </Text>
        )}
      </View>
      {/* Without the view, a browser would show the drawing behind the picture. */}
      {children && <View>{children}</View>}
    </Touchable>
  )
}

export const GrandEntriesCard = ({
  segment = '',
  dreamType = '',
  totalGrandEntries = '',
  grandDrawDate = '',
  entriesEndDate = '',
}) => (
  <Permission restrictKeys={[ActionKeys.DREAMCAMPAIGN_GRAND_ENTRIES_CARD]}>
    <DrawPanel
      texts="codes.oza.dreamCampaign.viewEntries.grandEntries"
      picture={entriesUrl(`${segment}/banner/${dreamType}/grand.png`)}
      minHeight={150}
      count={totalGrandEntries}
      drawDate={grandDrawDate}
      endDate={entriesEndDate}
    />
  </Permission>
)

type WeeklyProps = {
  segment?: string
  currentWeekEntries?: string
  nextWeeklyDrawDate?: string
  weekEntriesEndDate?: string
  onClick?: () => void
}

export const WeeklyEntriesCard = ({
  segment = '',
  currentWeekEntries = '',
  nextWeeklyDrawDate = '',
  weekEntriesEndDate = '',
  onClick,
}: WeeklyProps) => (
  <Permission restrictKeys={[ActionKeys.DREAMCAMPAIGN_WEEKLY_ENTRIES_CARD]}>
    <DrawPanel
      texts="codes.oza.dreamCampaign.viewEntries.weeklyEntries"
      picture={entriesUrl(`${segment}/banner/weekly.png`)}
      minHeight={120}
      count={currentWeekEntries}
      drawDate={nextWeeklyDrawDate}
      endDate={weekEntriesEndDate}
      onPress={onClick}
    >
      {onClick && (
        <Icon size={20} colour={WHITE}>
          <ChevronForwardIcon />
        </Icon>
      )}
    </DrawPanel>
  </Permission>
)

const styles = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    padding: spacing.md,
    borderRadius: radius.lg,
    overflow: 'hidden',
    backgroundColor: '#16357f',
  },
  wrapped: { flexWrap: 'wrap' },
  count: { flex: 1, gap: spacing.sm, marginEnd: spacing.xs, alignItems: 'flex-start' },
  draw: { flexShrink: 1, gap: spacing.xxs },
  tiles: { flexDirection: 'row', gap: spacing.xs },
  turned: { flexDirection: 'row-reverse' },
  tile: {
    height: TILE,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: radius.xs,
    backgroundColor: WHITE,
  },
})
