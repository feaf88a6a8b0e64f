import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { DatePickerSheet, Icon } from '@/core/components'
import { SearchIcon } from '@/core/components/icons/drawings'
import { useShortScreen } from '@/core/components/layouts/useShortScreen'
import { DateRangeStrip, FromTo, type RangeEnd } from '@/core/components/pickers/DateRangeStrip'
import { Spacer, spacing } from '@/core/components/spacing/Spacer'
import { SearchField } from '@/core/lists/SearchField'
import { bankDay, getFormattedDate } from '@/core/utils/dates'
import type { Days } from '../transactionQuery'

type Props = {
  words: string
  onSearch: (words: string) => void
  days: Days
  onChangeDays: (changed: Partial<Days>) => void
  earliest: string
  today: string
  /** The chips, if the list has any. */
  children?: ReactNode
}

/** The search field, the period and the chips above a list of transactions. */
export function TransactionSearch({ words, onSearch, days, onChangeDays, earliest, today, children }: Props) {
  const { t } = useTranslation()
  const [edited, setEdited] = useState<RangeEnd>()
  /** A short screen has no room for search, dates and chips above the transactions. */
  const [isOpen, setOpen] = useState(Boolean(words))
  const isFolded = useShortScreen() && Boolean(children) && !isOpen

  if (isFolded)
    return (
      <View style={styles.folded}>
        <View style={styles.chips}>{children}</View>
        <Icon touchable aria-label={t('products.transactions.search')} onPress={() => setOpen(true)}>
          <SearchIcon />
        </Icon>
      </View>
    )
  const isFrom = edited === FromTo.FROM
  return (
    <View>
      <SearchField
        label={t('products.transactions.search')}
        value={words}
        onChangeText={onSearch}
        onClear={() => onSearch('')}
      />
      <Spacer size="md" />
      <DateRangeStrip
        startDate={getFormattedDate(days.from)}
        endDate={getFormattedDate(days.to)}
        changeDateRange={setEdited}
      />
      {children}
      {edited !== undefined && (
        <DatePickerSheet
          title={t(isFrom ? 'global.selectFromDate' : 'global.selectToDate')}
          date={isFrom ? days.from : days.to}
          // The usual period starts before a new account was opened.
          minimumDate={isFrom || days.from < earliest ? earliest : days.from}
          maximumDate={isFrom ? days.to : today}
          onSelectDate={(day) => {
            setEdited(undefined)
            onChangeDays({ [isFrom ? 'from' : 'to']: bankDay(day) })
          }}
          onDismiss={() => setEdited(undefined)}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  folded: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, marginTop: -spacing.md },
  chips: { flex: 1 },
})
