import { ListPage, ListRow, useUserSegment } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { ReviewList } from '@/core/journey/ReviewList'
import type { ReviewRows } from '@/core/journey/summary'
import { useNavigation } from '@/core/navigation/screenProps'
import { customToFixed, sumAmounts } from '@/core/utils/amounts'
import { isIslamic } from '@/core/utils/segments'
import { calculateDealAmount, type DealOption, isRevolving } from '@/features/products/instalments/dealAmounts'
import { aed } from '../../shared/card'
import { CardSelectFieldItem } from '../../shared/fields'
import '../texts'

/** Shows a dash for a figure that can't be calculated yet. */
const price = (amount: number) => (Number.isFinite(amount) ? aed(amount) : '–')

function useInstalment() {
  const text = useSegmentTexts('productCreditCard.creditCards.bepp')
  return (amount: string, plan: DealOption) =>
    isRevolving(plan) ? text('revolvingEMI') : price(calculateDealAmount(amount, plan).EMI)
}

/** The costs of a plan, in rows that add up to the last one. */
export function usePlanRows(amount: string, plan: DealOption | undefined, showAll = false): ReviewRows {
  const text = useSegmentTexts('productCreditCard.creditCards.bepp')
  const instalmentOf = useInstalment()
  const hasProfit = isIslamic(useUserSegment().userSegments)
  if (!plan) return []
  const { totalInterest, totalDealAmount, finalProccessingFee, VAT, interestRate, tenure } = calculateDealAmount(
    amount,
    plan,
  )
  const cost = sumAmounts([totalDealAmount, finalProccessingFee, VAT].map((part) => customToFixed(part)))
  return [
    { label: text('monthlyInstalmentLabel'), value: instalmentOf(amount, plan), strong: true },
    showAll && { label: text('repaymentPeriodLabel'), value: text('months', { count: tenure }) },
    { label: text(hasProfit ? 'profitLabel' : 'totalInterestLabel', { interestRate }), value: price(totalInterest) },
    { label: text('totalAmountInfoLabel'), value: price(totalDealAmount) },
    { label: text('feeLabel'), value: price(finalProccessingFee) },
    showAll && { label: text('vatInfoLabel'), value: price(VAT) },
    showAll && { label: text('costLabel'), value: price(cost), strong: true },
  ]
}

export type PlanChoice = { repaymentPeriod: DealOption[]; onRepaySelect: (plan: DealOption) => void }

/** The plans with their monthly instalments. */
export function PlanListPage({ amount, repaymentPeriod, onRepaySelect }: PlanChoice & { amount: string }) {
  const text = useSegmentTexts('productCreditCard.creditCards.bepp')
  const navigation = useNavigation()
  const instalmentOf = useInstalment()
  const choose = (plan: DealOption) => {
    onRepaySelect(plan)
    navigation.goBack()
  }
  return (
    <ListPage
      title={text('repaymentHeading')}
      intro={text('repaymentIntro')}
      state={{ response: repaymentPeriod }}
      row={(plan) => (
        <ListRow
          title={text('months', { count: plan.tenure })}
          text={isRevolving(plan) ? undefined : text('rate', { interestRate: plan.interestRate })}
          value={instalmentOf(amount, plan)}
          onPress={() => choose(plan)}
        />
      )}
    />
  )
}

/** The chosen plan with its costs. */
export function PlanField({ amount, plan, onSelect }: { amount: string; plan?: DealOption; onSelect: () => void }) {
  const text = useSegmentTexts('productCreditCard.creditCards.bepp')
  const rows = usePlanRows(amount, plan)
  const name =
    plan &&
    [text('months', { count: plan.tenure }), isRevolving(plan) && text('revolvingEMI')].filter(Boolean).join(' · ')
  return (
    <>
      <CardSelectFieldItem title={text('repaymentPeriodLabel')} descText={name} onSelect={onSelect} />
      {Number(amount) > 0 && plan && <ReviewList rows={rows} />}
    </>
  )
}
