import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  type ROUTE_CARD_PIN_RESET,
  ROUTE_CARD_PIN_RESET_FAIL,
  ROUTE_CARD_PIN_RESET_SUCCESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { PinSetForm } from '../../activation/components/PinSetForm'
import { pinReset } from '../../activation/state'
import { bodyOf } from '../../shared/card'

export default function PinReset({ navigation, route }: ScreenProps<typeof ROUTE_CARD_PIN_RESET>) {
  const text = useSegmentTexts('productCreditCard.creditCards.maintainence.pinReset')
  const headerText = text('pageTitle')
  const { sendWithCode } = useOrderWithCode(pinReset, {
    onSuccess: () => finishJourney(ROUTE_CARD_PIN_RESET_SUCCESS),
    onError: ({ errorCode }, { tell }) => (errorCode ? navigation.navigate(ROUTE_CARD_PIN_RESET_FAIL) : tell()),
    // No page can show whether the PIN was set, and setting it twice is harmless. So the customer tries again.
    lost: { closing: false, subHeading: text('lost'), btnText: text('tryAgainButton'), navTo: undefined },
  })
  return (
    <PinSetForm
      title={headerText}
      buttonLabel={headerText}
      handleSubmit={(pin) => sendWithCode({ ...bodyOf(route.params), pin }, { header: { headerText } })}
    />
  )
}
