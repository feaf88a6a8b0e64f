import { ErrorState } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { usePrice } from '@/core/journey/usePrice'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_INSURANCE_ONBOARDING_CONFIRM_MOTOR } from '@/core/navigation/routeNames'
import { useSession } from '@/core/session/useSession'
import type { ApiFailure } from '@/core/state/requestState'
import { showFailure } from '@/core/state/showFailure'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { AwaitedPrice, payerOf, type Payment, PaymentStep, paymentTelling } from '../../shared/components/PaymentStep'
import { Step } from '../../shared/components/Step'
import { Insurance_Disclaimer, INSURANCE_NAME } from '../../shared/constants'
import { formatDisclaimerDate } from '../../shared/formats'
import type { Confirmation } from '../../shared/routes'
import type { IssuedPolicy } from '../../shared/state'
import { termOf } from '../../shared/terms'
import { useInBackground } from '../../shared/useInBackground'
import { carOf, type PolicyRequest, priceOf } from '../quoting'
import { INITIAL_SUCCESS_CODE, motorPrice, type MotorQuote, motorSubmit, renewalPaid, renewalRefused } from '../state'
import { useMotorJourney, useQuotedFrame } from '../useMotorJourney'
import '../../shared/texts'

type Props = { leave?: () => void; requestOf: (quote: MotorQuote, startDate: Date) => PolicyRequest }

/** Pays for the chosen plan of a new policy or a renewal. */
export function MotorPayment({ leave, requestOf }: Props) {
  const w = useTexts('codes.insuranceOnboarding')
  const { hashedCif: customer = '' } = useSession().sessionInfo
  const { quote, code, car } = useMotorJourney()
  const { quoteId = '', renews, renewalStartDate, mayBePaid } = quote ?? {}
  const renewal = renews && renewalStartDate ? { customer, renews, renewalStartDate } : undefined
  const savePaid = useInBackground(renewalPaid)
  const saveRefused = useInBackground(renewalRefused)
  const frame = useQuotedFrame(0.9, quote?.quoteId, leave)
  const plan = quote?.plans?.[0]
  const priced = usePrice(
    motorPrice,
    { quoteId, planId: plan?.planId ?? '', code, renews },
    (now) => plan && priceOf(now.plan ?? plan, now.promotion),
    { skip: !plan, isPrice: true, chargesCurrentPrice: true },
  )
  const price = plan && priced.response && priceOf(priced.response.plan ?? plan, priced.response.promotion)

  const finish = (outcome: Partial<Confirmation>) =>
    finishJourney(ROUTE_INSURANCE_ONBOARDING_CONFIRM_MOTOR, {
      policyData: { product: INSURANCE_NAME.MOTOR_INSURANCE.toLowerCase(), premium: price?.total },
      description: w('confirm.description_motor'),
      ...outcome,
    })
  /** The bank lists a renewal as due until the policy is issued. */
  const noteRenewalPaid = () => renewal && savePaid(renewal)
  /** If an earlier payment may have gone through, the warning stays. */
  const noteRenewalRefused = () => renewal && !mayBePaid && saveRefused(renewal)
  const onMotorPaymentSuccess = ({ policyNumber, transactionRefNo }: IssuedPolicy) => {
    noteRenewalPaid()
    finish({ policyNumber, transactionReference: transactionRefNo, message: w('confirm.note_motor') })
  }
  const onMotorPaymentError = (error: ApiFailure, { tell }: { tell: () => void }) => {
    if (error.errorCode !== INITIAL_SUCCESS_CODE) {
      noteRenewalRefused()
      return tell()
    }
    // Without a reference, it is unclear whether the payment succeeded.
    if (!error.errorDetails) return showFailure({ ...error, isLost: true }, paymentTelling())
    noteRenewalPaid()
    finish({ transactionReference: String(error.errorDetails), message: w('confirm.message_motor') })
  }
  const { sendWithCode } = useOrderWithCode(motorSubmit, {
    onSuccess: onMotorPaymentSuccess,
    onError: onMotorPaymentError,
    ...paymentTelling(),
  })

  if (!plan)
    return (
      <Step frame={frame}>
        <ErrorState />
      </Step>
    )
  if (!price) return <AwaitedPrice frame={frame} state={priced} />
  const startMotorPaymentOtp = ({ source, startDate }: Payment) =>
    sendWithCode(
      { ...requestOf(quote, startDate), ...payerOf(source), renewal },
      { header: { progress: 0.95, headerText: frame.title }, onOtherRefusal: noteRenewalRefused },
    )
  return (
    <PaymentStep
      frame={frame}
      price={price}
      priced={priced}
      rows={[{ label: w('payment.cover'), value: termOf(plan.name), note: carOf(quote) }]}
      period={{ about: car, earliest: renewalStartDate, endOf: formatDisclaimerDate }}
      disclaimer={Insurance_Disclaimer.Motor}
      onPay={startMotorPaymentOtp}
    />
  )
}
