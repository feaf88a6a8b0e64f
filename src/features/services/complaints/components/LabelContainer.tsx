import { useTranslation } from 'react-i18next'
import { ColourTag } from '@/core/components'
import { useTheme } from '@/core/theme/theme'
import type { Case } from '../state'

const colours: Record<string, string | undefined> = {
  OPEN: 'semantic.warning',
  RESOLVED: 'semantic.success',
  ESCALATED: 'semantic.warning',
  DECLINED: 'semantic.error',
}

export function LabelContainer({ status }: Pick<Case, 'status'>) {
  const { t } = useTranslation()
  const theme = useTheme()
  if (!status) return null
  return (
    <ColourTag
      text={t(`global.contactForm.track.statuses.${status}`, { defaultValue: status })}
      tagColor={theme.get(colours[status] ?? colours.OPEN)}
    />
  )
}
