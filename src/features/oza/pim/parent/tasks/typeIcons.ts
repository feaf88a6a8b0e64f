import { BoltIcon, GraduationIcon, HomeIcon, RoadIcon, SparklesIcon } from '@/core/components/icons/drawings'

export const typeIcons = {
  HOUSEHOLD: HomeIcon,
  ACADEMICS: GraduationIcon,
  SPORTS: BoltIcon,
  OUTDOOR: RoadIcon,
  OTHERS: SparklesIcon,
}
