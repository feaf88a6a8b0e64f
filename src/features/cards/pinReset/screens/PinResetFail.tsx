import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { backToDashboard } from '@/core/navigation/navigationService'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Failed } from '../../shared/Outcome'

export default function PinResetFail({ navigation }: ScreenProps) {
  const text = useSegmentTexts('productCreditCard.creditCards.maintainence.pinReset')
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
