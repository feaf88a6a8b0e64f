import { useTranslation } from 'react-i18next'
import { Film } from '@/features/campaigns/shared/pictures'
import { ChildGoalCategories } from './constants'
import { getNewGoalTypes } from './goalProgress'

export function GoalPicture({ category = ChildGoalCategories.OTHERS, size }: { category?: string; size: number }) {
  const kind = getNewGoalTypes(useTranslation().t).find(({ type }) => type === category)
  return kind && <Film url={kind.url} loop={false} width={size} height={size} />
}
