import { type ReactNode, useSyncExternalStore } from 'react'
import { useTranslation } from 'react-i18next'
import { MaintenanceIllustration } from '@/core/components/messages/illustrations'
import { isPageFree } from '@/core/navigation/navigationService'
import { subscribeToPageChanges } from '@/core/navigation/pageChanges'
import { MaitenanceSeverity, useMaintenance } from '@/core/session/maintenance'
import { CoverPage } from './CoverPage'
import { MaintenanceMessageView } from './MaintenanceMessageView'

/**
 * Replaces the app with a message during the bank's maintenance. It waits until a pending order has ended and its
 * outcome has been read. Afterwards all screens are mounted again.
 */
export function MaintenanceGate({ children }: { children: ReactNode }) {
  const { t } = useTranslation()
  const { maintenanceType, message } = useMaintenance()
  const isFree = useSyncExternalStore(subscribeToPageChanges, isPageFree)
  if (maintenanceType !== MaitenanceSeverity.WARNING || !isFree) return children
  return (
    <CoverPage imageBgProps={{ showImageBackground: true }}>
      <MaintenanceMessageView title={t('workInProgress.maintenance')} description={message}>
        <MaintenanceIllustration width={280} />
      </MaintenanceMessageView>
    </CoverPage>
  )
}
