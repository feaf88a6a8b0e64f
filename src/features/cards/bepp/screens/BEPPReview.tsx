import { rules, useForm } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { describeSource } from '@/core/journey/sources'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_CARD_BEPP_BOOK_FAIL,
  ROUTE_CARD_BEPP_BOOKING_SUCCESS,
  ROUTE_CARD_BEPP_REVIEW,
  ROUTE_CARD_BEPP_TNC,
  ROUTE_CARD_YOUR_DEALS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { usePlanRows } from '../../plans/components/PlanPieces'
import { useOfferedPlan } from '../../plans/useOfferedPlan'
import { beppBooking, beppEnquiry } from '../state'

export default function BEPPReview({ navigation, route }: ScreenProps<typeof ROUTE_CARD_BEPP_REVIEW>) {
  const text = useSegmentTexts('productCreditCard.creditCards.bepp')
  const { beppAmount, repaymentItem: chosen, creditCard } = route.params.beppParams
  const cardNumber = creditCard.encryptedCardNumber ?? ''
  const { plan: repaymentItem, problem, price } = useOfferedPlan(beppEnquiry, { cardNumber }, chosen, beppAmount)
  const rows = usePlanRows(beppAmount, repaymentItem, true)
  const form = useForm({ agreed: false }, { agreed: rules.required(text('mustAgree')) }, { keeps: false })
  const { send, waiting } = useOrder(beppBooking, {
    onSuccess: ({ referenceNo }, beppParams) =>
      finishJourney(ROUTE_CARD_BEPP_BOOKING_SUCCESS, { beppParams, referenceNo }),
    onError: () => navigation.navigate(ROUTE_CARD_BEPP_BOOK_FAIL),
    lost: {
      navTo: ROUTE_CARD_YOUR_DEALS,
      navData: { cardNumber },
      btnText: text('seeDeals'),
    },
  })
  const { name, identifier } = describeSource(creditCard)
  return (
    <ReviewPage
      summary={{
        amount: beppAmount,
        currency: 'AED',
        caption: text('youAreConvertingTitle'),
        rows: [...rows, { label: text('card'), value: name, note: identifier }],
      }}
      problem={problem}
      price={price}
      submit={form.submit}
      footer={
        <ConsentLine {...form.choice('agreed')} links={{ terms: () => navigation.navigate(ROUTE_CARD_BEPP_TNC) }} />
      }
      action={{ onPress: () => send({ beppAmount, repaymentItem, creditCard }), loading: waiting }}
    />
  )
}
