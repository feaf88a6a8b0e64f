import { useTranslation } from 'react-i18next'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { CardOnboardingMessageView, WriteToUs } from '../../onboarding/components/CardOnboardingMessageView'

/** The steps below it stay open with their input. */
export default function GenericError({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const text = useSegmentTexts('productCreditCard.suppOnboarding.genericError')
  return (
    <CardOnboardingMessageView
      variant="warning"
      title={text('title')}
      text={text('desc')}
      retry={{ label: t('common.tryAgain'), onPress: () => navigation.goBack() }}
    >
      <WriteToUs />
    </CardOnboardingMessageView>
  )
}
