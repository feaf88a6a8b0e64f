import { StyleSheet, View } from 'react-native'
import { Page, Section, Text } from '@/core/components'
import { ROUTE_LOANS_LOAN_SCHEDULE } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { aed, formatNumber } from '@/core/utils/amounts'
import { getFormattedDate } from '@/core/utils/dates'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import type { ScheduleEntry } from '../types'

export default function LoanSchedule({ route }: ScreenProps<typeof ROUTE_LOANS_LOAN_SCHEDULE>) {
  const lt = useLoanTranslation()
  const { loanSchedule } = route.params
  const yearOf = ({ paymentDate }: ScheduleEntry) => paymentDate.slice(0, 4)
  return (
    <Page title={lt('schedule.title')} intro={lt('schedule.intro')}>
      {[...new Set(loanSchedule.map(yearOf))].map((year) => (
        <Section key={year} title={year}>
          {loanSchedule
            .filter((entry) => yearOf(entry) === year)
            .map(({ paymentDate, emi, principal, totalInterest, os }) => (
              <View key={paymentDate} accessible>
                <View style={styles.line}>
                  <Text>{getFormattedDate(paymentDate)}</Text>
                  <Text variant="subtitle3">{aed(emi)}</Text>
                </View>
                <Text variant="paragraph5" grey>
                  {lt('schedule.parts', {
                    principal: formatNumber(principal),
                    interest: formatNumber(totalInterest),
                    os: formatNumber(os),
                  })}
                </Text>
              </View>
            ))}
        </Section>
      ))}
    </Page>
  )
}

const styles = StyleSheet.create({ line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' } })
