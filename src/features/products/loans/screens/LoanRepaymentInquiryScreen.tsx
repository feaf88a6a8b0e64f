import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { FlatList, StyleSheet, View } from 'react-native'
import { AppTitledHeader, Layout, LineSeparator, LogoLoader, Spacer, Text } from '@/core/components'
import { smallSteps } from '@/core/components/lists/smallSteps'
import { GUTTER } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { useSegmentBasedTranslation } from '@/core/i18n/useSegmentBasedTranslation'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { bankDay, bankToday, type DateInput, getFormattedDate, readDate } from '@/core/utils/dates'
import { useSelectedProduct } from '../../page/useSelectedProduct'
import type { LoanDetails, LoanRepayment } from '../../shared/types'
import { ProductDataItemList } from '../../summary/components/ProductDataItemList'
import { NoTransactionsNotice } from '../../transactions/components/NoTransactionsNotice'
import { TransactionLoadError } from '../../transactions/components/TransactionLoadError'
import { earliestDay } from '../../transactions/transactionQuery'
import { DateRangePicker } from '../components/DateRangePicker'
import { loanRepaymentEntry } from '../loanProductActions'
import { getRequestsFilteredByDate } from '../requestFilters'
import { useLoanRepayment } from '../useLoanRepayment'

/** From the day the loan was paid out until now, or until it was closed. */
function termOf({ bookDate, loanClosureDate }: LoanDetails): Record<'startDate' | 'endDate', DateInput> {
  const [closed, today] = [readDate(loanClosureDate), readDate(bankToday())]
  return { startDate: bookDate || earliestDay(undefined), endDate: closed.isBefore(today) ? closed : today }
}

/** What the customer has repaid of a loan. */
export default function LoanRepaymentInquiryScreen(props: ScreenProps) {
  const segmentText = useSegmentBasedTranslation()
  const loan = useSelectedProduct()?.productDetails ?? {}
  const [term] = useState(() => termOf(loan))
  const [range, setRange] = useState(term)
  const { loading, error, response, retry } = useLoanRepayment({
    accountNumber: loan.loanAccNo ?? '',
    branch: loan.branchId ?? '',
    loanType: 'HOME_LOAN',
    fromDate: bankDay(term.startDate),
    toDate: bankDay(term.endDate),
  })

  const repayments = response?.transactions ?? []
  const shown = getRequestsFilteredByDate(repayments, range.startDate, readDate(range.endDate).endOf('day'))
  return (
    <Layout.Base
      appbody={false}
      header={
        <AppTitledHeader
          hideRight
          title={segmentText('global.loanRepaymentInquiry')}
          handleLeft={() => props.navigation.goBack()}
        />
      }
    >
      <FlatList
        {...smallSteps}
        style={styles.list}
        contentContainerStyle={styles.content}
        data={shown}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <Repayment {...item} />}
        ItemSeparatorComponent={LineSeparator}
        ListHeaderComponent={
          <>
            <ProductDataItemList
              {...props}
              productDataItems={loanRepaymentEntry(segmentText, loan)}
              productDetails={loan}
            />
            <Spacer size="md" />
            {repayments.length > 0 && (
              <DateRangePicker {...range} updatedDates={(startDate, endDate) => setRange({ startDate, endDate })} />
            )}
            {shown.length > 0 && <Columns />}
          </>
        }
        ListEmptyComponent={
          <View>
            {error && <TransactionLoadError onSelect={retry} />}
            {repayments.length > 0 && <NoTransactionsNotice />}
          </View>
        }
      />
      {loading && <LogoLoader />}
    </Layout.Base>
  )
}

/** The column headings above the payments. */
function Columns() {
  const { t } = useTranslation()
  return (
    <View style={[styles.line, styles.columns]}>
      <Text grey variant="caption2">
        {t('loanRepayment.initiatedDate')}
      </Text>
      <Text grey variant="caption2">
        {t('loanRepayment.repaidAmount')}
      </Text>
    </View>
  )
}

const Repayment = ({ transactionDate, summedAmount, currency = 'AED' }: LoanRepayment) => (
  <View accessible style={[styles.line, styles.repayment]}>
    <Text variant="paragraph4">{getFormattedDate(transactionDate)}</Text>
    <Text variant="subtitle3">{getCurrencyFormattedString(summedAmount, currency)}</Text>
  </View>
)

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingHorizontal: GUTTER, paddingBottom: spacing.xl },
  columns: { paddingTop: spacing.md },
  repayment: { paddingVertical: spacing.md },
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: spacing.md },
})
