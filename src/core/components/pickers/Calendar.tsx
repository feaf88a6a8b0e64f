import { useEffect, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View, type ViewInstance } from 'react-native'
import { Touchable } from '@/core/components/buttons/Touchable'
import { ChevronBackIcon, ChevronDownIcon, ChevronForwardIcon, ChevronUpIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { ICON_SIZE } from '@/core/components/icons/sizes'
import { radius, TOUCH_TARGET } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { isRightToLeft } from '@/core/i18n/texts'
import { makeStyles, useTheme } from '@/core/theme/theme'
import { getFormattedDate } from '@/core/utils/dates'
import { CalendarYears } from './CalendarYears'
import { addDays, addMonths, type Range, weeksOf, withinRange } from './calendarDays'

export type CalendarProps = Range & {
  value: Date
  onChange: (day: Date) => void
  /** Separates choosing from moving. `value` then only sets the visible month and the day with the keyboard focus. */
  choice?: { first?: Date; last?: Date; onChoose: (day: Date) => void; isClosed?: (day: Date) => boolean }
  /** Only changes what the page shows. */
  isFilter?: boolean
}

const isSameDay = (one: Date, other: Date) => one.getTime() === other.getTime()
const HEIGHT = 6 * TOUCH_TARGET + 32

/** A month to choose a day from. Its title opens the years, and arrow keys move by a day or a week. */
export function Calendar({ value, onChange, choice, isFilter, minimumDate, maximumDate }: CalendarProps) {
  const { t } = useTranslation()
  const styles = useStyles()
  const theme = useTheme()
  const [choosesYear, setChoosesYear] = useState(false)
  const range = { minimumDate, maximumDate }
  const choose = (day: Date) => onChange(withinRange(day, range))
  const canGo = (months: number) => {
    const month = addMonths(value, months)
    return months < 0
      ? !minimumDate || getFormattedDate(month, 'YYYY-MM') >= getFormattedDate(minimumDate, 'YYYY-MM')
      : !maximumDate || getFormattedDate(month, 'YYYY-MM') <= getFormattedDate(maximumDate, 'YYYY-MM')
  }
  return (
    <View>
      <View style={styles.head}>
        <Touchable
          aria-label={`${getFormattedDate(value, 'MMMM YYYY')}, ${t('forms.chooseYear')}`}
          aria-expanded={choosesYear}
          onPress={() => setChoosesYear(!choosesYear)}
          style={styles.title}
        >
          <Text variant="subtitle2">{getFormattedDate(value, 'MMMM YYYY')}</Text>
          <Icon size={ICON_SIZE.S} colour={theme.get('text')}>
            {choosesYear ? <ChevronUpIcon /> : <ChevronDownIcon />}
          </Icon>
        </Touchable>
        {[-1, 1].map((step) => (
          <Touchable
            key={step}
            aria-label={t(step < 0 ? 'forms.previousMonth' : 'forms.nextMonth')}
            disabled={!canGo(step)}
            onPress={() => choose(addMonths(value, step))}
            style={[styles.step, !canGo(step) && styles.out]}
          >
            <Icon colour={theme.get('text')}>{step < 0 ? <ChevronBackIcon /> : <ChevronForwardIcon />}</Icon>
          </Touchable>
        ))}
      </View>
      {choosesYear ? (
        <CalendarYears
          {...range}
          height={HEIGHT}
          value={value}
          onChange={(day) => {
            setChoosesYear(false)
            choose(day)
          }}
        />
      ) : (
        <View style={{ height: HEIGHT }}>
          <Weekdays />
          <Days {...range} {...{ value, choice, isFilter }} onChange={choose} />
        </View>
      )}
    </View>
  )
}

/** How many days each arrow key moves. Left and right follow the reading direction. */
const keys = (): Record<string, number> => {
  const forward = isRightToLeft() ? -1 : 1
  return { ArrowRight: forward, ArrowLeft: -forward, ArrowDown: 7, ArrowUp: -7 }
}

export function Weekdays() {
  const styles = useStyles()
  return (
    <View aria-hidden style={styles.week}>
      {Array.from({ length: 7 }, (_, at) => (
        <Text key={at} variant="paragraph5" grey align="center" style={styles.cell}>
          {getFormattedDate(addDays(new Date('2024-01-01T12:00:00Z'), at), 'dd')}
        </Text>
      ))}
    </View>
  )
}

/** The days of the month of `value`, with a week per row of height `TOUCH_TARGET`. */
export function Days({ value, onChange, choice, isFilter, minimumDate, maximumDate }: CalendarProps) {
  const { first, last = first } = choice ?? { first: value, last: value }
  const styles = useStyles()
  const chosen = useRef<ViewInstance>(null)
  const movedByKey = useRef(false)
  useEffect(() => {
    if (movedByKey.current) chosen.current?.focus()
    movedByKey.current = false
  }, [value])

  const weeks = weeksOf(value)
  const isOut = (day: Date) => !isSameDay(withinRange(day, { minimumDate, maximumDate }), day)
  const isClosed = (day: Date) => isOut(day) || Boolean(choice?.isClosed?.(day))
  const keysAt = (isClosed(value) && weeks.flat().find((day) => day && !isClosed(day))) || value

  const move = (event: { key: string; preventDefault: () => void }) => {
    const days = keys()[event.key]
    if (!days) return
    event.preventDefault()
    movedByKey.current = true
    // Closed days can't be focused, so the keys skip them.
    const ahead = Array.from({ length: 31 }, (_, at) => addDays(keysAt, days * (at + 1)))
    onChange(ahead.find((day) => isOut(day) || !isClosed(day)) ?? keysAt)
  }
  return (
    <View {...({ onKeyDown: move } as object)}>
      {weeks.map((week, row) => (
        <View key={row} style={styles.week}>
          {week.map((day, at) => {
            if (!day) return <View key={at} style={styles.cell} />
            const hasKeys = isSameDay(day, keysAt)
            const isWithin = Boolean(first && last && day >= first && day <= last)
            const [isFirst, isLast] = [first, last].map((end) => Boolean(end && isSameDay(day, end)))
            const isChosen = isFirst || isLast
            return (
              <Touchable
                key={at}
                ref={hasKeys ? chosen : undefined}
                tabIndex={hasKeys ? 0 : -1}
                role="radio"
                isFilter={isFilter}
                aria-checked={isWithin}
                aria-label={getFormattedDate(day, 'dddd D MMMM YYYY')}
                disabled={isClosed(day)}
                onPress={() => {
                  onChange(day)
                  choice?.onChoose(day)
                }}
                style={styles.cell}
              >
                {isWithin && <View style={[styles.band, isFirst && styles.opens, isLast && styles.closes]} />}
                <View style={[styles.day, isChosen && styles.chosen, isClosed(day) && styles.out]}>
                  <Text style={isChosen && styles.chosenText}>{day.getUTCDate()}</Text>
                </View>
              </Touchable>
            )
          })}
        </View>
      ))}
    </View>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    head: { flexDirection: 'row', alignItems: 'center' },
    title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.xs, minHeight: TOUCH_TARGET },
    step: { width: TOUCH_TARGET, height: TOUCH_TARGET, alignItems: 'center', justifyContent: 'center' },
    week: { flexDirection: 'row' },
    cell: { flex: 1, minHeight: 32, alignItems: 'center', justifyContent: 'center' },
    day: {
      width: 40,
      maxWidth: '100%',
      height: 40,
      marginVertical: spacing.xxs,
      borderRadius: radius.round,
      alignItems: 'center',
      justifyContent: 'center',
    },
    band: {
      position: 'absolute',
      top: spacing.xxs,
      bottom: spacing.xxs,
      start: 0,
      end: 0,
      backgroundColor: theme.get('neutral.200'),
    },
    opens: { start: '50%' },
    closes: { end: '50%' },
    chosen: { backgroundColor: theme.get('neutral.900') },
    chosenText: { color: theme.get('onPrimary') },
    out: { opacity: 0.3 },
  }),
)
