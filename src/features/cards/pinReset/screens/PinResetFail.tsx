import { backToDashboard } from '@/core/navigation/navigationService'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Failed } from '../../shared/Outcome'
import { useCardTexts } from '../../shared/hooks'
import '../texts'

const section = 'creditCards.maintainence.pinReset'

export default function PinResetFail({ navigation }: ScreenProps) {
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
