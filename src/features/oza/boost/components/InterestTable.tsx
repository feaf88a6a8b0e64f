import type { Translate } from '@/core/i18n/textKeys'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { LineSeparator, Text } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'
import { formatNumber } from '@/core/utils/amounts'
import { rateText } from '../rates'
import type { InterestSlab } from '../types'

const getOzaBoostInterestData = (t: Translate, slabs: InterestSlab[]) =>
  slabs.map(({ lowerLimit, upperLimit, interestRate }) => ({
    range: t('codes.oza.boost.dashboard.carousel.steps.step2.table.column1.cell', {
      lowerLimit: formatNumber(lowerLimit),
      upperLimit: formatNumber(upperLimit),
    }),
    rate: t('codes.oza.boost.dashboard.carousel.steps.step2.table.column2.cell', {
      interestRate: rateText(interestRate),
    }),
  }))

const getTableRow = (left: string, right: string, isHeader = false) => (
  <View key={left}>
    {!isHeader && <LineSeparator />}
    <View accessible style={styles.row}>
      <Text wrap variant={isHeader ? 'caption1' : 'paragraph4'}>
        {left}
      </Text>
      <Text variant="caption1">{right}</Text>
    </View>
  </View>
)

export function InterestTable({ slabs }: { slabs: InterestSlab[] }) {
  const { t } = useTranslation()
  return (
    <View>
      {getTableRow(
        t('codes.oza.boost.groupHistory.groupInterestSlab.tableHeader1'),
        t('codes.oza.boost.groupHistory.groupInterestSlab.tableHeader2'),
        true,
      )}
      {getOzaBoostInterestData(t, slabs).map(({ range, rate }) => getTableRow(range, rate))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.md, paddingVertical: spacing.sm },
})
