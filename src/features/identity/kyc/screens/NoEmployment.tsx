import { useTranslation } from 'react-i18next'
import { ROUTE_KYC_UNKNOWN_EMPLOYMENT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { KycQuestionLayout } from '../components/KycQuestionLayout'
import { useKycStep } from '../useKycStep'

export default function NoEmployment({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const { next } = useKycStep('employment')
  return (
    <KycQuestionLayout
      step="employment"
      title={t('codes.kyc.employment.title')}
      heading={t('codes.kyc.employment.employer.unemployedQuestion')}
      intro={t('codes.kyc.banners.whyAskingAnswer')}
      action={{ label: t('codes.kyc.employment.employer.buttonYes'), onPress: () => next({ newStatus: undefined }) }}
      secondary={{
        label: t('codes.kyc.employment.employer.buttonNo'),
        onPress: () => navigation.navigate(ROUTE_KYC_UNKNOWN_EMPLOYMENT),
      }}
    />
  )
}
