import { ROUTE_CARD_CANCELLATION_ENTRYPOINT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { backToOpener, Failed } from '../../shared/Outcome'
import { useCardTexts } from '../../shared/hooks'
import '../texts'

const section = 'creditCards.maintainence.cardCancellation'

export default function CancellationError({ navigation }: ScreenProps) {
  const text = useCardTexts(section)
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
