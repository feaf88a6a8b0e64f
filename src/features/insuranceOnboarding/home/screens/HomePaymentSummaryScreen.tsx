import { useTexts } from '@/core/i18n/useTexts'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_INSURANCE_HOME_CONFIRMATION } from '@/core/navigation/routeNames'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { AwaitedPrice, type Payment, PaymentStep, paymentTelling } from '../../shared/components/PaymentStep'
import { type Frame, Step } from '../../shared/components/Step'
import { Insurance_Disclaimer, INSURANCE_NAME } from '../../shared/constants'
import { NoPrice } from '../components/NoPrice'
import type { HomePrice, QuotedProps } from '../quoted'
import { type HomeQuote, issuePolicy } from '../state'
import { useHomeQuote } from '../useHomeQuoteRows'
import { useHomeQuoteFrame } from '../useHomeStep'

/** `latest` returns the latest quotation, as the ids of an earlier response may be invalid by now. */
function useHomePolicyPayment(latest: () => HomeQuote, price: HomePrice | undefined, frame: Frame) {
  const w = useTexts('codes.insuranceOnboarding.confirm.home')
  const { sendWithCode } = useOrderWithCode(issuePolicy, {
    onSuccess: ({ transactionRefNo }) =>
      finishJourney(ROUTE_INSURANCE_HOME_CONFIRMATION, {
        policyData: { product: INSURANCE_NAME.HOME_INSURANCE.toLowerCase(), premium: price?.total },
        transactionReference: transactionRefNo,
        description: w('description'),
        message: w('message'),
      }),
    ...paymentTelling(),
  })
  const moveToOTPScreen = ({ source }: Payment) => {
    const { quoteId, quotePremiums } = latest()
    sendWithCode(
      {
        fromAccount: source.accountNumber,
        fromAccountBranch: source.branch,
        isDisclaimerAgreed: true,
        isPaymentConfirmed: true,
        premiumId: quotePremiums?.[0]?.premiumId,
        quoteId,
      },
      { header: { progress: 0.9, headerText: frame.title } },
    )
  }
  return moveToOTPScreen
}

export default function HomePaymentSummaryScreen({ route: { params } }: QuotedProps) {
  const frame = useHomeQuoteFrame(0.9, params.quoteId)
  const { state, price, rows } = useHomeQuote(params)
  const moveToOTPScreen = useHomePolicyPayment(() => ({ ...params, ...state.latest().response }), price, frame)
  if (!state.response) return <AwaitedPrice frame={frame} state={state} />
  if (!price)
    return (
      <Step frame={frame}>
        <NoPrice onRetry={state.retry} />
      </Step>
    )
  return (
    <PaymentStep
      accountsOnly
      frame={frame}
      price={price}
      priced={state}
      rows={rows}
      disclaimer={Insurance_Disclaimer.Home}
      onPay={moveToOTPScreen}
    />
  )
}
