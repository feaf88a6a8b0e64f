import { ErrorState } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { usePrice } from '@/core/journey/usePrice'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_INSURANCE_PET_PAYMENT_SUMMARY,
  ROUTE_INSURANCE_PET_PDF,
  ROUTE_INSURANCE_PET_SUCCESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { AwaitedPrice, payerOf, type Payment, PaymentStep, paymentTelling } from '../../shared/components/PaymentStep'
import { Step } from '../../shared/components/Step'
import { Product } from '../../shared/constants'
import { formatPolicyEndDate, oicFormatDate } from '../../shared/formats'
import { petContent } from '../petInsuranceConstants'
import { describePlan } from '../plans'
import { petIssuePolicy, petPrice } from '../state'
import { usePetStep } from '../usePetStep'

export default function PetPaymentSummaryScreen({ navigation }: ScreenProps) {
  const w = useTexts('codes.insuranceOnboarding.petInsurance')
  const { pet, chosen, frame } = usePetStep(ROUTE_INSURANCE_PET_PAYMENT_SUMMARY, 0.95)
  const success = useTexts('codes.insuranceOnboarding.petInsurance.successScreen')
  const { plan: known, quoteId = '', promoCode } = chosen
  const priced = usePrice(
    petPrice,
    { quoteId, planId: known?.id ?? '', promoCode },
    ({ premium, vat, premiumIncVAT }) => [premium, vat, premiumIncVAT],
    { skip: !known, isPrice: true, chargesCurrentPrice: true },
  )
  const plan = known && { ...known, ...priced.response }
  const { sendWithCode } = useOrderWithCode(petIssuePolicy, {
    onSuccess: ({ policyNumber, transactionRefNo }) =>
      finishJourney(ROUTE_INSURANCE_PET_SUCCESS, {
        policyData: { product: Product.PET_INSURANCE, premium: plan?.premiumIncVAT },
        policyNumber,
        transactionReference: transactionRefNo,
        description1: success('description1', { petName: pet.name }),
        description2: success('description2'),
        animation: petContent.successScreen,
      }),
    ...paymentTelling(),
  })
  if (!plan)
    return (
      <Step frame={frame}>
        <ErrorState />
      </Step>
    )
  if (!priced.response) return <AwaitedPrice frame={frame} state={priced} />
  const pay = ({ source, startDate }: Payment) =>
    sendWithCode(
      {
        ...payerOf(source),
        quoteId,
        planId: plan.id,
        policyStartDate: oicFormatDate(startDate),
        isDisclaimerAgreed: true,
        isPaymentConfirmed: true,
      },
      { header: { progress: 0.95, headerText: frame.title } },
    )
  return (
    <PaymentStep
      frame={frame}
      price={{ ...plan, total: plan.premiumIncVAT }}
      priced={priced}
      rows={[{ label: w('inConclusion.plan'), value: describePlan(w, plan).planName, note: pet.name }]}
      period={{ about: pet.petId, endOf: formatPolicyEndDate }}
      disclaimer={() => navigation.navigate(ROUTE_INSURANCE_PET_PDF, { uri: petContent.tncUrl })}
      onPay={pay}
    />
  )
}
