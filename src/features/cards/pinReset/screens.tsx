import { backToDashboard, finishJourney } from '@/core/navigation/navigationService'
import {
  type ROUTE_CARD_PIN_RESET,
  ROUTE_CARD_PIN_RESET_FAIL,
  ROUTE_CARD_PIN_RESET_SUCCESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { PinSetForm } from '../activation/components/PinSetForm'
import { pinReset } from '../activation/state'
import { bodyOf } from '../shared/card'
import { useCardTexts } from '../shared/hooks'
import { backToOpener, Done, Failed } from '../shared/Outcome'
import './texts'

const section = 'creditCards.maintainence.pinReset'

export function PinReset({ navigation, route }: ScreenProps<typeof ROUTE_CARD_PIN_RESET>) {
  const headerText = useCardTexts(section)('pageTitle')
  const { sendWithCode } = useOrderWithCode(pinReset, {
    onSuccess: () => finishJourney(ROUTE_CARD_PIN_RESET_SUCCESS),
    onError: ({ errorCode }, { tell }) => (errorCode ? navigation.navigate(ROUTE_CARD_PIN_RESET_FAIL) : tell()),
  })
  return (
    <PinSetForm
      title={headerText}
      buttonLabel={headerText}
      handleSubmit={(pin) => sendWithCode({ ...bodyOf(route.params), pin }, { header: { headerText } })}
    />
  )
}

export function PinResetSuccess() {
  const text = useCardTexts(section)
  return (
    <Done
      title={text('successTitle')}
      text={text('sucessSubTitle')}
      action={{ label: text('sucessBtn'), onPress: backToOpener }}
    />
  )
}

export function PinResetFail({ navigation }: ScreenProps) {
  const text = useCardTexts(section)
  return (
    <Failed
      contact
      title={text('failTitle')}
      text={text('failDesc')}
      secondary={{ label: text('doneButton'), onPress: backToDashboard }}
      action={{ label: text('tryAgainButton'), onPress: () => navigation.goBack() }}
    />
  )
}
