import type { KeyIn, Translate } from '@/core/i18n/textKeys'
import { pictureUrl } from '@/core/utils/pictureUrl'
import { sumAmounts } from '@/core/utils/amounts'
import { ChildGoalCategories } from './constants'
import './texts'

export const GOAL_COMPLETION_STATUS = {
  ZERO: 'zero',
  LESS_THAN_33: 'less-than-33',
  LESS_THAN_67: 'less-than-67',
  LESS_THAN_99: 'less-than-99',
  COMPLETE: 'complete',
} as const
type Band = (typeof GOAL_COMPLETION_STATUS)[keyof typeof GOAL_COMPLETION_STATUS]

/** The progress of a goal with an encouraging text. */
export function getGoalInfo(t: Translate, saved: number, target: number): { text: string; status: Band } {
  const band = (status: Band, key: KeyIn<'codes.oza.pim.child.goals.view'>) => ({
    status,
    text: t(`codes.oza.pim.child.goals.view.${key}`),
  })
  const share = (saved * 100) / target
  if (share === 0) return band(GOAL_COMPLETION_STATUS.ZERO, 'feedMePls')
  if (share < 34) return band(GOAL_COMPLETION_STATUS.LESS_THAN_33, 'feedMePls')
  if (share < 67) return band(GOAL_COMPLETION_STATUS.LESS_THAN_67, 'boostSavings')
  if (saved < target) return band(GOAL_COMPLETION_STATUS.LESS_THAN_99, 'yourAreClose')
  if (!Number.isNaN(share)) return band(GOAL_COMPLETION_STATUS.COMPLETE, 'completed')
  return { text: '', status: GOAL_COMPLETION_STATUS.ZERO }
}

/** The progress for a bar, from 0 to 1. */
export const progressOf = (saved: number, target: number) => (target > 0 ? Math.min(1, saved / target) : 0)

/** The missing amount, exact to the fils. */
export const remainingOf = (saved: number, target: number) => Math.max(0, sumAmounts([target, -saved]))

/** The animation of a stage, and the picture for sharing it. */
export function getGoalStatusUrls(folder: string, status: Band) {
  const base = pictureUrl(`oza/AE/mobile/pim/child/goals/status/${folder}`)
  return { animationUrl: `${base}/${status}.json`, shareUrl: `${base}/share/${status}.jpg` }
}

/** The kinds of goals, each with its animation and the tile's background. */
export const getNewGoalTypes = (t: Translate) =>
  Object.values(ChildGoalCategories).map((type, id) => {
    const base = pictureUrl(`oza/AE/mobile/pim/child/goals/types/${type.toLowerCase()}`)
    return {
      id,
      type,
      text: t(`codes.oza.pim.child.goals.types.${type}`),
      url: `${base}.json`,
      bgUrl: `${base}-bg.png`,
    }
  })
