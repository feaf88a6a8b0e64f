/*
 * Draws events as rows that each hold a time, a mark with a piece of line below it, and the
 * details. The line has no element of its own: it is made up of the pieces, each of which grows to
 * the height of its row. `renderEvent` decides the sides and the end of the line, and calls `mark`
 * for what goes inside the circle. Colours and line width can be set per event, with the list's
 * values as a fallback.
 */
import type { ReactElement, ReactNode } from 'react'
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native'
import { CheckIcon } from '@/core/components/icons/drawings'
import { ActionList, type ActionListProps } from '@/core/components/lists/ActionList'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text, type TextProps } from '@/core/components/typography/Text'

export const COLUMN_FORMAT = {
  SINGLE_COLUMN_LEFT: 'single-column-left',
  SINGLE_COLUMN_RIGHT: 'single-column-right',
  TWO_COLUMN: 'two-column',
} as const

/** The content of a circle on the line. */
export const CIRCLE_TYPE = { ICON: 'icon', DOT: 'dot', ELEMENT: 'element' } as const

/**
 * An event can't have a `circleSize` of its own: the size of the tick and the offset of the texts
 * are worked out from the one size for the whole list.
 */
type Circle = { circleSize?: number; circleColor?: string; lineWidth?: number; lineColor?: string }

export type TimeLineEvent = Omit<Circle, 'circleSize'> & {
  title?: string
  description?: string
  time?: string
  /** an element, or one of `CIRCLE_TYPE` */
  innerCircle?: ReactElement | string
  icon?: ReactNode
  /** ends the line */
  isLast?: boolean
}

type Props = Circle & {
  data?: readonly TimeLineEvent[]
  /**
   * The default for events without an `innerCircle`. The initial 'none' matches no drawn type and
   * leaves the circle plain.
   */
  innerCircle?: string
  dotSize?: number
  dotColor?: string
  columnFormat?: (typeof COLUMN_FORMAT)[keyof typeof COLUMN_FORMAT]
  separator?: boolean
  /** continues the line below the last event */
  renderFullLine?: boolean
  /**
   * Removes the whole time column, not just its text, so the marks move to the edge.
   */
  showTime?: boolean
  isAllowFontScaling?: boolean
  /** properties of the list */
  options?: Partial<ActionListProps<TimeLineEvent>>
  descriptionProps?: Partial<TextProps>
  titleProps?: Partial<TextProps>
  timeProps?: Partial<TextProps>
  listViewStyle?: StyleProp<ViewStyle>
  listViewContainerStyle?: StyleProp<ViewStyle>
  eventContainerStyle?: StyleProp<ViewStyle>
  eventDetailStyle?: StyleProp<ViewStyle>
  /** Passed by callers, but ignored. */
  journey?: string
}

/** A column of events on a line, each with a mark. */
export function TimeLine({
  data = [],
  innerCircle = 'none',
  circleSize = 16,
  circleColor = '#007AFF',
  lineWidth = 2,
  lineColor = '#007AFF',
  dotSize = 8,
  dotColor = '#fff',
  columnFormat = COLUMN_FORMAT.SINGLE_COLUMN_LEFT,
  separator = false,
  renderFullLine = false,
  showTime = true,
  isAllowFontScaling = true,
  options,
  ...look
}: Props) {
  // Only a font scale above 1 widens the time column: 1.5 gives 67.5, while 0.85 keeps 45. With
  // font scaling off, it is 45 for any scale.
  const { fontScale } = useWindowDimensions()
  // The same width for events without a time, so that all marks are aligned.
  const timeWidth = { minWidth: isAllowFontScaling ? 45 * Math.max(1, fontScale) : 45 }

  const mark = (event: TimeLineEvent) => {
    const inner = event.innerCircle ?? innerCircle
    // An element is drawn as it is, without being fitted to the circle.
    if (typeof inner !== 'string') return inner
    if (inner === CIRCLE_TYPE.DOT)
      return <View style={{ width: dotSize, height: dotSize, borderRadius: dotSize / 2, backgroundColor: dotColor }} />
    // Without an icon of its own, the event gets a tick at 60% of the circle, which is 9.6 for the
    // default size of 16.
    if (inner === CIRCLE_TYPE.ICON)
      return event.icon ?? <CheckIcon width={circleSize * 0.6} height={circleSize * 0.6} fill="#fff" />
    // Any other string ends up here, including 'element', and gives an empty circle.
    return null
  }

  // The texts move down by half the circle less 11, but never up: a circle of 40 gives 20 - 11 =
  // 9, and the default of 16 gives -3, which becomes 0.
  const renderEvent = (event: TimeLineEvent, index: number) => {
    // `isLast` takes precedence over the position: true ends the line in the middle of the list,
    // and false continues it below the final event. `renderFullLine` overrides both.
    const last = !renderFullLine && (event.isLast ?? index === data.length - 1)
    const twoColumns = columnFormat === COLUMN_FORMAT.TWO_COLUMN
    // Reversing the row swaps the time and the details around the mark. With two columns this
    // happens to every second event: index 0 has its details on one side, index 1 on the other.
    const turned = columnFormat === COLUMN_FORMAT.SINGLE_COLUMN_RIGHT || (twoColumns && index % 2 === 1)
    const text = { allowFontScaling: isAllowFontScaling }
    // Aligns the first line of text with the middle of a large circle.
    const besideCircle = { paddingTop: Math.max(0, circleSize / 2 - 11) }
    return (
      <View style={[styles.event, turned && styles.turned, look.eventContainerStyle]}>
        {showTime && (
          <View style={[timeWidth, besideCircle, twoColumns && styles.half]}>
            <Text {...text} variant="caption2" align="right" {...look.timeProps}>
              {event.time}
            </Text>
          </View>
        )}
        <View style={styles.marks}>
          <View
            style={[
              styles.circle,
              {
                width: circleSize,
                height: circleSize,
                borderRadius: circleSize / 2,
                backgroundColor: event.circleColor ?? circleColor,
              },
            ]}
          >
            {mark(event)}
          </View>
          {!last && (
            <View
              style={{
                flexGrow: 1,
                width: event.lineWidth ?? lineWidth,
                backgroundColor: event.lineColor ?? lineColor,
              }}
            />
          )}
        </View>
        <View style={[styles.details, besideCircle, look.eventDetailStyle]}>
          {!!event.title && (
            <Text {...text} variant="subtitle3" {...look.titleProps}>
              {event.title}
            </Text>
          )}
          {!!event.description && (
            <Text {...text} variant="paragraph4" {...look.descriptionProps}>
              {event.description}
            </Text>
          )}
          {separator && <View style={styles.separator} />}
        </View>
      </View>
    )
  }

  // `options` comes first, so it can add properties to the list but can't replace the data, the
  // rows or the style given here.
  return (
    <View style={look.listViewContainerStyle}>
      <ActionList
        {...options}
        data={data}
        renderItem={({ item, index }) => renderEvent(item, index)}
        style={look.listViewStyle}
      />
    </View>
  )
}

/**
 * `half` and `details` both have `flex: 1`. In the two-column format with times shown, they share
 * the width equally, which keeps the line in the middle when a row is turned. The padding below
 * `details` makes the row taller, and the line spans this gap to the next mark.
 */
const styles = StyleSheet.create({
  event: { flexDirection: 'row', gap: spacing.md },
  turned: { flexDirection: 'row-reverse' },
  half: { flex: 1 },
  marks: { alignItems: 'center' },
  circle: { alignItems: 'center', justifyContent: 'center' },
  details: { flex: 1, gap: 10, paddingBottom: spacing.lg },
  separator: { height: 1, backgroundColor: '#D7D7D7', marginVertical: 10 },
})
