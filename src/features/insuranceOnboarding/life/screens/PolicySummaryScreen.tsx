import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { Section } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewList } from '@/core/journey/ReviewList'
import { SourcePicker } from '@/core/journey/SourcePicker'
import { isCardSource } from '@/core/journey/sources'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_INSURANCE_ONBOARDING_TI_POLICY_SUMMARY } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { useToday } from '@/core/state/useToday'
import { getFormattedDate, nextDueDateMonthly, nextDueDateYearly } from '@/core/utils/dates'
import { AwaitedPrice, canPay, payerOf, paymentTelling, usePaymentSource } from '../../shared/components/PaymentStep'
import { Step } from '../../shared/components/Step'
import { CardType } from '../../shared/constants'
import { inDirhams, numberFormat } from '../../shared/formats'
import { buildTermProducts, getSubmitParams, lifeProducts } from '../application'
import { type PolicyBeneficiary, type PolicyData, submitRequest } from '../state'
import { usePremiumValues } from '../premiums'
import { useLifeFrame } from '../useLifeFrame'

export default function PolicySummaryScreen({
  route,
}: ScreenProps<typeof ROUTE_INSURANCE_ONBOARDING_TI_POLICY_SUMMARY>) {
  const w = useTexts('codes.insuranceOnboarding')
  const { addEventParam } = useJourneyAnalytics()
  const { policyData: chosen, beneficiaries = [] } = route.params
  const { productKey, isMonthly, term } = chosen
  const frame = useLifeFrame(productKey, 0.8)
  const { pricing, premiums } = usePremiumValues(chosen)
  const picker = usePaymentSource()
  const source = picker.value
  const { send, waiting } = useOrder(submitRequest, paymentTelling())
  if (!premiums) return <AwaitedPrice frame={frame} state={pricing} />

  const premium = isMonthly ? premiums.monthlyPremium : premiums.yearlyPremium
  const policyData = { ...chosen, premium }
  const submit = async () => {
    if (!source) return
    addEventParam('PaymentMethod', payerOf(source).transactionType)
    const outcome = await send(getSubmitParams(policyData, beneficiaries, source))
    if (!outcome.ok) return
    const { policyNumber, transactionRefNo: transactionReference } = outcome.response
    finishJourney(lifeProducts[productKey].routes.confirmation, {
      policyData,
      policyNumber,
      transactionReference,
      paymentOptionType: isCardSource(source) ? CardType.CARD : 'account',
    })
  }

  return (
    <Step
      frame={frame}
      heading={w('payment.heading')}
      label={w('payment.pay', { amount: inDirhams(premium) })}
      price={pricing}
      onNext={submit}
      loading={waiting}
      disabled={!canPay(source, premium)}
    >
      <ReviewList
        rows={[
          ...buildTermProducts(policyData).map(({ key, lifeCover }) => ({
            label: w(lifeProducts[key].title),
            value: numberFormat(lifeCover),
          })),
          { label: w('policyDetails.term'), value: term },
        ]}
      />
      <PremiumPaymentsSummary policyData={policyData} />
      <SourcePicker {...picker} needs={{ amount: premium, currency: 'AED' }} />
      {beneficiaries.length > 0 && <BeneficiarySummary beneficiaries={beneficiaries} />}
    </Step>
  )
}

function PremiumPaymentsSummary({ policyData: { premium, isMonthly } }: { policyData: PolicyData }) {
  const w = useTexts('codes.insuranceOnboarding.viewSummary')
  const today = useToday()
  const next = isMonthly ? nextDueDateMonthly(today) : nextDueDateYearly(today)
  return (
    <Section title={w('premiumPaymentsTitle')} gap="none">
      <ReviewList
        rows={[
          { label: w(isMonthly ? 'monthly' : 'yearly'), value: inDirhams(premium), strong: true },
          { label: w('firstPayment'), value: getFormattedDate(today) },
          { label: w('nextPayment'), value: getFormattedDate(next) },
        ]}
      />
    </Section>
  )
}

function BeneficiarySummary({ beneficiaries }: { beneficiaries: PolicyBeneficiary[] }) {
  const w = useTexts('codes.insuranceOnboarding')
  return (
    <Section title={w('viewSummary.beneficiaryDetailsTitle')} gap="none">
      <ReviewList
        rows={beneficiaries.map(({ name, relation, age, share }) => ({
          label: name,
          value: `${share}%`,
          note: w('viewSummary.relationAndAge', {
            relation: w(`beneficiary.relations.${relation}`, { defaultValue: relation }),
            age,
          }),
        }))}
      />
    </Section>
  )
}
