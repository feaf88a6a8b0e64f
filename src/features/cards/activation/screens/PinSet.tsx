import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_CARD_ACTIVATION_FAIL,
  ROUTE_CARD_ACTIVATION_SUCCESS,
  ROUTE_CARD_PIN_SET,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { bodyOf } from '../../shared/card'
import { PinSetForm } from '../components/PinSetForm'
import { activation } from '../state'

export default function PinSet({ navigation, route }: ScreenProps<typeof ROUTE_CARD_PIN_SET>) {
  const text = useSegmentTexts('productCreditCard.creditCards.maintainence.cardActivation.validateExpiry')
  const headerText = text('headerText')
  const { expiryMonth, expiryYear, ...card } = route.params
  const { sendWithCode } = useOrderWithCode(activation, {
    onSuccess: () => finishJourney(ROUTE_CARD_ACTIVATION_SUCCESS, { isChildCard: card.isChildCard }),
    onError: ({ errorCode }) => navigation.navigate(ROUTE_CARD_ACTIVATION_FAIL, { errorCode: errorCode || '-1' }),
  })
  return (
    <PinSetForm
      title={headerText}
      progress={2 / 3}
      handleSubmit={(pin) =>
        sendWithCode({ ...bodyOf(card), expiryMonth, expiryYear, pin }, { header: { headerText } })
      }
    />
  )
}
