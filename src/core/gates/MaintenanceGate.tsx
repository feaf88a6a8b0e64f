import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { MaintenanceIllustration } from '@/core/components/messages/illustrations'
import { MaitenanceSeverity, useMaintenance } from '@/core/session/maintenance'
import { CoverPage } from './CoverPage'
import { MaintenanceMessageView } from './MaintenanceMessageView'

/** Closes the app while the bank's back end is under maintenance. Afterwards the app starts over. */
export function MaintenanceGate({ children }: { children: ReactNode }) {
  const { t } = useTranslation()
  const { maintenanceType, message } = useMaintenance()
  if (maintenanceType !== MaitenanceSeverity.WARNING) return children
  return (
    <CoverPage imageBgProps={{ showImageBackground: true }}>
      <MaintenanceMessageView title={t('workInProgress.maintenance')} description={message}>
        <MaintenanceIllustration width={280} />
      </MaintenanceMessageView>
    </CoverPage>
  )
}
