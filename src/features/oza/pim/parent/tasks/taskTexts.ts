import { useTranslation } from 'react-i18next'
import { BoltIcon, GraduationIcon, HomeIcon, RoadIcon, SparklesIcon } from '@/core/components/icons/drawings'
import type { TextsOf } from '@/core/i18n/textKeys'
import '../texts'

export const typeIcons = {
  HOUSEHOLD: HomeIcon,
  ACADEMICS: GraduationIcon,
  SPORTS: BoltIcon,
  OUTDOOR: RoadIcon,
  OTHERS: SparklesIcon,
}

export function useTaskTexts(name?: string): TextsOf<'codes.oza.pim.parent.tasks'> {
  const { t } = useTranslation()
  return (key: string) => t(`codes.oza.pim.parent.tasks.${key}`, { name })
}
