import { InfoMessageRow } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { describeSource } from '@/core/journey/sources'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_CARD_LIMIT_DECREASE_FAIL,
  ROUTE_CARD_LIMIT_DECREASE_REVIEW,
  ROUTE_CARD_LIMIT_DECREASE_SUCCESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { aed } from '../../shared/card'
import { decreaseCardLimitChange } from '../state'

export default function LimitDecreaseReview({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CARD_LIMIT_DECREASE_REVIEW>) {
  const text = useSegmentTexts('productCreditCard.creditCards.decreaseLimit')
  const { card, currentLimit, newLimit } = route.params.decreaseLimitParams
  const { send, waiting } = useOrder(decreaseCardLimitChange, {
    onSuccess: () => finishJourney(ROUTE_CARD_LIMIT_DECREASE_SUCCESS, route.params),
    onError: () => navigation.navigate(ROUTE_CARD_LIMIT_DECREASE_FAIL),
  })
  const { name, identifier } = describeSource(card)
  const rows = [
    { label: text('card'), value: name, note: identifier },
    { label: text('currentLimitLabel'), value: aed(currentLimit) },
  ]
  return (
    <ReviewPage
      summary={{ amount: newLimit, currency: 'AED', caption: text('newCreditLimitLabel'), rows }}
      action={{ onPress: () => send({ cardNumber: card.encryptedCardNumber, newLimit }), loading: waiting }}
    >
      <InfoMessageRow infoMessage={text('note')} />
    </ReviewPage>
  )
}
