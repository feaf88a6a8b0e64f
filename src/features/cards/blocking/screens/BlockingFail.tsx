import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { backToDashboard } from '@/core/navigation/navigationService'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Failed } from '../../shared/Outcome'

export default function BlockingFail({ navigation }: ScreenProps) {
  const text = useSegmentTexts('productCreditCard.creditCards.maintainence.blocking')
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
