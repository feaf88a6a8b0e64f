import { backToDashboard } from '@/core/navigation/navigationService'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Failed } from '../../shared/Outcome'
import { useCardTexts } from '../../shared/hooks'
import '../texts'

const section = 'creditCards.maintainence.blocking'

export default function BlockingFail({ navigation }: ScreenProps) {
  const text = useCardTexts(section)
  return (
    <Failed
      contact
      title={text('succesPage.errorTitle')}
      text={text('succesPage.errorDescription')}
      secondary={{ label: text('succesPage.doneLabel'), onPress: backToDashboard }}
      action={{ label: text('tryAgainLabel'), onPress: () => navigation.goBack() }}
    />
  )
}
