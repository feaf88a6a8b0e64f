import { useState } from 'react'
import { Spacer } from '@/core/components/spacing/Spacer'
import { MaitenanceSeverity, useMaintenance } from '@/core/session/maintenance'
import { MaintenanceNoticeCard } from './MaintenanceNoticeCard'

/** The bank's maintenance notice, until it is closed. A new notice is shown again. */
export function MaintenanceNotice() {
  const { maintenanceType, message } = useMaintenance()
  const [closed, setClosed] = useState('')
  if (maintenanceType !== MaitenanceSeverity.INFO || !message || message === closed) return null
  return (
    <>
      <MaintenanceNoticeCard message={message} onCloseMessage={() => setClosed(message)} />
      <Spacer size="md" />
    </>
  )
}
