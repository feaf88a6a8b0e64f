import { useState } from 'react'
import { Spacer } from '@/core/components/spacing/Spacer'
import { useMaintenance } from '@/core/session/maintenance'
import { MaintenanceNoticeCard } from './MaintenanceNoticeCard'

/** The bank's notice, until the customer has closed it; another one shows again. */
export function MaintenanceNotice() {
  const { message } = useMaintenance()
  const [closed, setClosed] = useState('')
  if (!message || message === closed) return null
  return (
    <>
      <MaintenanceNoticeCard message={message} onCloseMessage={() => setClosed(message)} />
      <Spacer size="md" />
    </>
  )
}
