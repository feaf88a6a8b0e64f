import { StyleSheet, View } from 'react-native'
import { Text } from '@/core/components'
import { fitLine } from '@/core/components/cards/fitLine'
import { spacing } from '@/core/components/spacing/Spacer'
import { useSlab } from '@/core/journey/AccountSlab'
import type { ReviewRows } from '@/core/journey/summary'
import { useTheme } from '@/core/theme/theme'
import { aed } from '@/core/utils/amounts'
import { getFormattedDate } from '@/core/utils/dates'
import { type LoanText, useLoanTranslation } from '../../shared/useLoanTranslation'
import type { LoanFigures } from '../calculateLoan'
import type { Offer } from '../types'

export const percent = (rate: number | string) => `${Number(rate).toFixed(2)}%`

/** From the loan amount to the amount that reaches the account. */
export const breakdownRows = (
  lt: LoanText,
  { currentLoanOutstanding, debtBeingSettled }: Offer,
  loan: LoanFigures,
): ReviewRows => [
  { label: lt('configureLoanOffer.loanAmount'), value: aed(loan.totalLoanAmountIncludingFees) },
  { label: lt('configureLoanOffer.fees'), value: aed(loan.totalFee) },
  !!currentLoanOutstanding && { label: lt('configureLoanOffer.currentLoan'), value: aed(currentLoanOutstanding) },
  !!debtBeingSettled && { label: lt('configureLoanOffer.debtsSettled'), value: aed(debtBeingSettled) },
  { label: lt('configureLoanOffer.youReceive'), value: aed(Math.max(0, loan.balanceAmount)), strong: true },
]

/** A figure. With a promotion, the standard figure is shown struck through before it. */
function Figure({ standard, now, variant }: { standard: string; now: string; variant: string }) {
  const { colors } = useTheme()
  const isPromoted = standard !== now
  return (
    <View style={styles.figure}>
      {isPromoted && (
        <Text grey style={styles.struck}>
          {standard}
        </Text>
      )}
      <Text {...fitLine} wrap variant={variant} color={isPromoted ? colors.semantic.success : undefined}>
        {now}
      </Text>
    </View>
  )
}

export function SummaryPanel({
  loan,
  standard,
  showsDate,
}: {
  loan: LoanFigures
  standard: LoanFigures
  showsDate: boolean
}) {
  const lt = useLoanTranslation()
  const { slab } = useSlab()
  return (
    <View style={slab} testID="loanSummary">
      <Text grey>{lt('configureLoanOffer.monthlyInstallment')}</Text>
      <Figure variant="heading3" standard={aed(standard.approxEMI)} now={aed(loan.approxEMI)} />
      <View style={styles.figure}>
        <Text grey>{`${lt('configureLoanOffer.interestRate')} ${lt('configureLoanOffer.reducingRate')}`}</Text>
        <Figure variant="subtitle3" standard={percent(standard.interestRate)} now={percent(loan.interestRate)} />
      </View>
      {showsDate && (
        <View style={styles.figure}>
          <Text grey>{lt('configureLoanOffer.myfirstEMIDate')}</Text>
          <Text variant="subtitle3">{getFormattedDate(loan.startDate)}</Text>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  figure: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: spacing.xs },
  struck: { textDecorationLine: 'line-through' },
})
