import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { backToDashboard } from '@/core/navigation/navigationService'
import { Done } from '../../shared/Outcome'

export default function CardCancellationSuccess() {
  const text = useSegmentTexts('productCreditCard.creditCards.maintainence.cardCancellation')
  return (
    <Done
      title={text('success.heading')}
      text={text('success.desc')}
      action={{ label: text('success.home'), onPress: backToDashboard }}
    />
  )
}
