import { backToDashboard } from '@/core/navigation/navigationService'
import { Done } from '../../shared/Outcome'
import { useCardTexts } from '../../shared/hooks'
import '../texts'

const section = 'creditCards.maintainence.cardCancellation'

export default function CancellationSuccess() {
  const text = useCardTexts(section)
  return (
    <Done
      title={text('success.heading')}
      text={text('success.desc')}
      action={{ label: text('success.home'), onPress: backToDashboard }}
    />
  )
}
