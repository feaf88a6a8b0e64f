import { ResultPage } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_ACCOUNT_ACTIVATION_SUCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'

export default function AccountActivationResultScreen({ route }: ScreenProps<typeof ROUTE_ACCOUNT_ACTIVATION_SUCESS>) {
  const text = useTexts('codes.casa.accountActivation')
  const { error } = route.params
  return (
    <ResultPage
      variant={error ? 'error' : 'success'}
      title={text(error ? 'error.errorMessage' : 'thankyouPage.thankyou')}
      text={text(error ? 'error.errorDetails' : 'thankyouPage.applicationInReview')}
      action={{ label: text('thankyouPage.submitLabel'), onPress: backToDashboard }}
    />
  )
}
