import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { ROUTE_CARD_CANCELLATION_ENTRYPOINT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { backToOpener, Failed } from '../../shared/Outcome'

export default function CardCancellationFail({ navigation }: ScreenProps) {
  const text = useSegmentTexts('productCreditCard.creditCards.maintainence.cardCancellation')
  return (
    <Failed
      title={text('error.heading')}
      text={text('error.subHeading')}
      secondary={{ label: text('backBtnText'), testID: 'secondary-btn', onPress: backToOpener }}
      action={{
        label: text('tryAgainBtnText'),
        onPress: () => navigation.popTo(ROUTE_CARD_CANCELLATION_ENTRYPOINT),
      }}
    />
  )
}
