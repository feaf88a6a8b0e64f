import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_CARD_ACTIVATION, type ROUTE_CARD_ACTIVATION_FAIL } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Done, Failed } from '../../shared/Outcome'
import { PIN_FAILED } from '../state'

export default function ActivationFail({ navigation, route }: ScreenProps<typeof ROUTE_CARD_ACTIVATION_FAIL>) {
  const text = useSegmentTexts('productCreditCard.creditCards.maintainence.cardActivation.failed')
  const home = { label: text('backToDashboard'), onPress: backToDashboard }
  if (route.params.errorCode === PIN_FAILED)
    return <Done contact variant="warning" title={text('pinFailedTitle')} text={text('pinFailedDesc')} action={home} />
  if (route.params.isActive)
    return <Done contact variant="info" title={text('activeTitle')} text={text('activeDesc')} action={home} />
  return (
    <Failed
      contact
      title={text('activationFailedTitle')}
      text={text('activationFailedDesc')}
      secondary={home}
      action={{ label: text('tryAgain'), onPress: () => navigation.popTo(ROUTE_CARD_ACTIVATION) }}
    />
  )
}
