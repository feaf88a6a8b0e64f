import { InfoMessageRow } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { useDebtCheck } from '@/core/journey/useDebtCheck'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_CARD_PAYMENT_SUCCESS, type ROUTE_CARD_PAYMENT_WITHIN_VELMORA_REVIEW } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { isLimitError } from '@/core/network/errors'
import { useOrder } from '@/core/state/useOrder'
import { isReplacedCard } from '@/features/products/cards/isReplacedCard'
import { cardCancellationInquiry } from '../../cancellation/state'
import { fetchSupLimit } from '../../control/state'
import { ccBookPayment } from '../state'
import { summaryOf } from '../summary'
import { CreditCardPaymentType } from '../types'

export default function PaymentReview({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CARD_PAYMENT_WITHIN_VELMORA_REVIEW>) {
  const text = useSegmentTexts('productCreditCard.creditCards.payments')
  const { paymentParams, owed, isSettling } = route.params
  const { send, waiting } = useOrder(ccBookPayment, {
    onSuccess: (response) => finishJourney(ROUTE_CARD_PAYMENT_SUCCESS, { paymentParams, response }),
    onError: (error, { tell }) =>
      isLimitError(error.errorCode ?? undefined)
        ? tell()
        : navigation.navigate(ROUTE_CARD_PAYMENT_SUCCESS, { paymentParams, error }),
  })
  const own = paymentParams.type === CreditCardPaymentType.WITHIN_OWN_CARDS
  const debt = useDebtCheck({
    // Both responses have an `outstandingBalance`.
    read: (isSettling ? cardCancellationInquiry : fetchSupLimit) as typeof fetchSupLimit,
    question: { cardNumber: own ? (paymentParams.cardForPayment.encryptedCardNumber ?? '') : '' },
    owedIn: ({ outstandingBalance }) => outstandingBalance,
    whyNot: (card) => isReplacedCard(card) && text('ownAccountDetails.replaced'),
    seen: owed,
    paying: paymentParams.payableAmount,
  })
  return (
    <ReviewPage
      summary={{ ...summaryOf(paymentParams), caption: text('youArePayingLabel') }}
      price={debt}
      action={{ label: text('payNow'), onPress: () => send(paymentParams), loading: waiting }}
    >
      {paymentParams.type === CreditCardPaymentType.OTHER_BANK_CARDS && (
        <InfoMessageRow infoMessage={text('otherBankTime')} />
      )}
    </ReviewPage>
  )
}
