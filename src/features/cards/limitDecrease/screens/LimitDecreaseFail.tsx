import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_CARD_LIMIT_DECREASE } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Failed } from '../../shared/Outcome'

export default function LimitDecreaseFail({ navigation }: ScreenProps) {
  const text = useSegmentTexts('productCreditCard.creditCards.decreaseLimit')
  return (
    <Failed
      variant="error"
      title={text('errorTitle')}
      text={text('errorDesc')}
      secondary={{ label: text('doneBtn'), onPress: backToDashboard }}
      action={{ label: text('tryAgainBtn'), onPress: () => navigation.navigate(ROUTE_CARD_LIMIT_DECREASE) }}
    />
  )
}
