import { useTranslation } from 'react-i18next'
import { ThemedTag } from '@/core/components'
import { useTheme } from '@/core/theme/theme'
import '../../texts'

/** The colour of each status that the app has a text for. */
const QUICK_REMIT_TRANSACTION_STATUSES: Record<string, string | undefined> = {
  COMPLETED: 'semantic.success',
  HANDEDOFF: 'semantic.success',
  REJECTED: 'semantic.error',
  COMPL_REJECTED: 'semantic.error',
  PROCESSING: 'text',
  REVIEW: 'text',
  SCHEDULED: 'text',
  CANCELLED: 'text',
  ENDED: 'text',
}

export function StatusTag({ status = '' }: { status?: string }) {
  const { t } = useTranslation()
  const theme = useTheme()
  const colour = QUICK_REMIT_TRANSACTION_STATUSES[status]
  if (!colour) return null
  return (
    <ThemedTag bgColour={colour} textColor={theme.get(colour)}>
      {t(`transfers.statuses.${status}`, { defaultValue: status })}
    </ThemedTag>
  )
}
