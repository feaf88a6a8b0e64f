import { useState } from 'react'
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native'
import { TOUCH_TARGET } from '@/core/components/scales'
import { Text } from '@/core/components/typography/Text'
import { getFormattedDate } from '@/core/utils/dates'
import { type CalendarProps, Days, Weekdays } from './Calendar'
import { addDays, addMonths, weeksOf, withinRange } from './calendarDays'

type Props = Required<Pick<CalendarProps, 'choice' | 'minimumDate' | 'maximumDate'>>

/** The months of a range in one list, to choose days that are far apart. */
export function CalendarMonths({ choice, minimumDate, maximumDate }: Props) {
  const { height } = useWindowDimensions()
  const [start] = useState(choice.first)
  const months: { first: Date; offset: number; length: number }[] = []
  for (let first = firstOf(minimumDate), offset = 0; first <= maximumDate; first = addMonths(first, 1)) {
    const length = (weeksOf(first).length + 1) * TOUCH_TARGET
    months.push({ first, offset, length })
    offset += length
  }
  return (
    <View>
      <Weekdays />
      <FlatList
        data={months}
        keyExtractor={({ offset }) => String(offset)}
        nestedScrollEnabled
        // Cuts a month off, which shows that there is more below.
        style={{ height: Math.min(8.5 * TOUCH_TARGET, height / 2) }}
        getItemLayout={(_, index) => ({ index, offset: months[index]!.offset, length: months[index]!.length })}
        initialScrollIndex={Math.max(
          0,
          months.findIndex(({ first }) => start && +first === +firstOf(start)),
        )}
        initialNumToRender={2}
        renderItem={({ item: { first } }) => (
          <Month
            choice={choice}
            minimumDate={withinRange(first, { minimumDate })}
            maximumDate={withinRange(addDays(addMonths(first, 1), -1), { maximumDate })}
          />
        )}
      />
    </View>
  )
}

const firstOf = (day: Date) => addDays(day, 1 - day.getUTCDate())

function Month({ choice, ...range }: Props) {
  const [value, setValue] = useState(range.minimumDate)
  return (
    <View>
      <Text variant="subtitle2" role="heading" style={styles.title}>
        {getFormattedDate(value, 'MMMM YYYY')}
      </Text>
      <Days {...range} value={value} onChange={(day) => setValue(withinRange(day, range))} choice={choice} />
    </View>
  )
}

const styles = StyleSheet.create({ title: { height: TOUCH_TARGET, lineHeight: TOUCH_TARGET } })
