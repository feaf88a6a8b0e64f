import { useState } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { Touchable } from '@/core/components/buttons/Touchable'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { makeStyles } from '@/core/theme/theme'
import { bankToday, readDate } from '@/core/utils/dates'
import { addMonths, type Range } from './calendarDays'

type Props = Range & { value: Date; onChange: (day: Date) => void; height: number }

const ROW = 48

/** The years to choose from. `onChange` gets the same day in the chosen year. */
export function CalendarYears({ value, onChange, minimumDate, maximumDate, height }: Props) {
  const styles = useStyles()
  const [now] = useState(() => readDate(bankToday()).year())
  const first = minimumDate?.getUTCFullYear() ?? now - 100
  const last = maximumDate?.getUTCFullYear() ?? now + 20
  const rows = Array.from({ length: Math.ceil((last - first + 1) / 4) }, (_, row) =>
    Array.from({ length: 4 }, (_, at) => first + row * 4 + at),
  )
  return (
    <FlatList
      role="radiogroup"
      data={rows}
      keyExtractor={([year]) => String(year)}
      style={{ height }}
      getItemLayout={(_, index) => ({ length: ROW, offset: ROW * index, index })}
      initialScrollIndex={Math.max(0, Math.floor((value.getUTCFullYear() - first) / 4) - 2)}
      renderItem={({ item }) => (
        <View style={styles.row}>
          {item.map((year) => {
            const isChosen = year === value.getUTCFullYear()
            if (year > last) return <View key={year} style={styles.year} />
            return (
              <Touchable
                key={year}
                role="radio"
                isFilter
                aria-checked={isChosen}
                onPress={() => onChange(addMonths(value, 12 * (year - value.getUTCFullYear())))}
                style={styles.year}
              >
                <View style={[styles.yearMark, isChosen && styles.chosen]}>
                  <Text style={isChosen && styles.chosenText}>{year}</Text>
                </View>
              </Touchable>
            )
          })}
        </View>
      )}
    />
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row' },
    year: { flex: 1, height: ROW, alignItems: 'center', justifyContent: 'center' },
    yearMark: { paddingHorizontal: 14, paddingVertical: spacing.sm, borderRadius: radius.round },
    chosen: { backgroundColor: theme.get('neutral.900') },
    chosenText: { color: theme.get('onPrimary') },
  }),
)
