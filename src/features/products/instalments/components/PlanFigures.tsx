import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Balance, LineSeparator, Text } from '@/core/components'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { LiveView } from '@/core/components/typography/Announcement'
import { useSegmentBasedTranslation } from '@/core/i18n/useSegmentBasedTranslation'
import { useTheme } from '@/core/theme/theme'
import {
  customToFixed,
  formatCurrency,
  formattedNumber,
  getCurrencyFormattedString,
  sumAmounts,
} from '@/core/utils/amounts'
import type { InstalmentPlan } from '../state'
import { calculateEPPAmount } from '../calculateEPPAmount'
import { type EppSummary, EppSummaryRow } from './EppSummaryRow'
import { RangeSlider } from './RangeSlider'

export const eppTexts = 'productCreditCard.creditCards.epp'
const figures = 'productCreditCard.creditCards.maintainence.bookDeal.transactionDetails'

type Chosen = { amount: number; plan: InstalmentPlan }

/** What the customer pays each month, and for how long. */
export function MonthlyInstalment({ amount, plan }: Chosen) {
  const { t } = useTranslation()
  const segmentText = useSegmentBasedTranslation()
  const { EMI, tenure } = calculateEPPAmount(amount, plan)
  const label = segmentText(`${figures}.monthlyInstalmentLabel`)
  const months = t('products.epp.forMonths', { count: tenure })
  return (
    <LiveView
      accessible
      words={[label, months, getCurrencyFormattedString(EMI, 'AED')]}
      style={[styles.panel, { backgroundColor: useTheme().get('primary.50') }]}
    >
      <View style={styles.words}>
        <Text variant="paragraph5">{label}</Text>
        <Text variant="caption2">{months}</Text>
      </View>
      <Balance currency="AED" amount={EMI} varientAmount="heading4" />
    </LiveView>
  )
}

type SliderProps = { plans: InstalmentPlan[]; plan: InstalmentPlan; onChoose: (at: number) => void }

/** Selects a plan by its number of months, and shows its interest rate. */
export function PlanSlider({ plans, plan, onChoose }: SliderProps) {
  const { t } = useTranslation()
  const [start] = useState(() => plans.indexOf(plan))
  const count = plan.maxInstallmentsNumber
  return (
    <View>
      <View style={styles.line}>
        <Text variant="subtitle3">{t(`${eppTexts}.repayInLabel`)}</Text>
        <Text
          grey
          variant="paragraph5"
        >{`${formattedNumber(plan.interestRate)}% ${t('products.cards.perMonth')}`}</Text>
      </View>
      {plans.length > 1 && (
        <RangeSlider
          minValue={0}
          maxValue={plans.length - 1}
          defaultValue={start}
          step={1}
          startMark={false}
          endMark={false}
          showMarkLabel
          marksValue={(at) => String(plans[at]?.maxInstallmentsNumber ?? '')}
          displayLables={false}
          aria-label={t(`${eppTexts}.repayInLabel`)}
          valueText={t('products.epp.forMonths', { count })}
          onChange={(value) => onChoose(Math.round(value))}
        />
      )}
    </View>
  )
}

/** The total cost of a plan, in rows that add up. */
export function PlanCosts({ amount, plan }: Chosen) {
  const { t } = useTranslation()
  const segmentText = useSegmentBasedTranslation()
  const { totalInterest, finalProccessingFee, VAT, totalDealAmount } = calculateEPPAmount(amount, plan)
  const price = (value: number) =>
    segmentText(`${figures}.AEDPriceLabel`).replace('-price-', formatCurrency(value, 'AED'))
  // Sums the rounded amounts, so that the total matches the rows.
  const cost = sumAmounts([totalDealAmount, finalProccessingFee, VAT].map((part) => customToFixed(part)))
  const interest = segmentText(`${figures}.interestRateLabel`).replace('-interestRate-', String(plan.interestRate))

  const getEppSummaryRows = (): EppSummary[] => [
    {
      key: 'dealAmount',
      info: segmentText(`${figures}.totalDealAmountLabel`),
      detail: totalDealAmount ? price(totalDealAmount) : segmentText(`${figures}.placeholder`),
      note: `${interest}: ${getCurrencyFormattedString(totalInterest, 'AED')}`,
    },
    {
      key: 'processingFee',
      info: segmentText(`${figures}.oneTimeProcessingLabel`),
      detail: price(finalProccessingFee),
    },
    { key: 'vat', info: t('products.epp.vat'), detail: price(VAT) },
  ]
  return (
    <View style={styles.costs}>
      {getEppSummaryRows().map(({ key, ...row }) => (
        <EppSummaryRow key={key} {...row} />
      ))}
      <LineSeparator />
      <EppSummaryRow strong info={t('products.epp.cost')} detail={price(cost)} />
    </View>
  )
}

const styles = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: spacing.sm,
    padding: 12,
    borderRadius: radius.md,
  },
  words: { flexGrow: 1 },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: spacing.md,
  },
  costs: { gap: spacing.sm },
})
