import { useTranslation } from 'react-i18next'
import { ResultPage } from '@/core/components'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_BENEFICIARY_ADD_SUCCESS_SCREEN, type ROUTE_PROCESSING_BENEFICIARY } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { openOutside } from '@/core/platform/openOutside'
import { pageUrl } from '@/core/utils/pageUrl'

export default function BeneficiaryProcessingScreen({ route }: ScreenProps<typeof ROUTE_PROCESSING_BENEFICIARY>) {
  const { t } = useTranslation()
  return (
    <ResultPage
      variant="inProgress"
      title={t('processingBeneficiary.processingBeneficiary')}
      text={t('processingBeneficiary.checkStatusMessage')}
      secondary={{
        label: t('processingBeneficiary.myBeneficiaries'),
        onPress: () => openOutside(pageUrl('MY_BENEFICIARIES_URL')),
      }}
      action={{
        label: t('processingBeneficiary.done'),
        onPress: () => finishJourney(ROUTE_BENEFICIARY_ADD_SUCCESS_SCREEN, route.params),
      }}
    />
  )
}
