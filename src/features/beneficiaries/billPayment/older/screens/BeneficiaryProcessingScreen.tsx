import { useTranslation } from 'react-i18next'
import { ResultPage } from '@/core/components'
import { buildConfig } from '@/core/config/buildConfig'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_BENEFICIARY_ADD_SUCCESS_SCREEN, type ROUTE_PROCESSING_BENEFICIARY } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { openUrl } from '@/core/platform/openUrl'

export default function BeneficiaryProcessingScreen({ route }: ScreenProps<typeof ROUTE_PROCESSING_BENEFICIARY>) {
  const { t } = useTranslation()
  return (
    <ResultPage
      variant="inProgress"
      title={t('processingBeneficiary.processingBeneficiary')}
      text={t('processingBeneficiary.checkStatusMessage')}
      secondary={{
        label: t('processingBeneficiary.myBeneficiaries'),
        onPress: () => openUrl(`${buildConfig.PUBLIC_SITE_URL}my-beneficiaries`),
      }}
      action={{
        label: t('processingBeneficiary.done'),
        onPress: () => finishJourney(ROUTE_BENEFICIARY_ADD_SUCCESS_SCREEN, route.params),
      }}
    />
  )
}
