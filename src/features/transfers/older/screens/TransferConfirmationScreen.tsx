import { useTranslation } from 'react-i18next'
import { BottomNavs } from '@/core/navigation/bottomNavs'
import { finishJourney } from '@/core/navigation/navigationService'
import type { ROUTE_TRANSFERS_TRANSFER_REVIEW_CONFIRMATION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { TransferResultContent } from '../../flow/components/TransferResultContent'

export default function TransferConfirmationScreen({
  route,
}: ScreenProps<typeof ROUTE_TRANSFERS_TRANSFER_REVIEW_CONFIRMATION>) {
  const { t } = useTranslation()
  const { data, isLater } = route.params ?? {}
  return (
    <TransferResultContent
      data={data}
      successTitle={isLater ? t('transferSteps.scheduled') : undefined}
      backToTransfers={() => finishJourney(BottomNavs.Transfers)}
    />
  )
}
