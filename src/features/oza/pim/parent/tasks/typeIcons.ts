import { BoltIcon, GraduationIcon, HomeIcon, SparklesIcon, TreesIcon } from '@/core/components/icons/drawings'

export const typeIcons = {
  HOUSEHOLD: HomeIcon,
  ACADEMICS: GraduationIcon,
  SPORTS: BoltIcon,
  OUTDOOR: TreesIcon,
  OTHERS: SparklesIcon,
}
