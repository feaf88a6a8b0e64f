/*
 * Confirms that a goal was completed or closed and names the amount that had been saved, with the
 * type choosing the texts and animation.
 */
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_PIMCHILD_COMPLETE_GOAL_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { aed } from '@/core/utils/amounts'
import { ChildResult } from '../../components/ChildResult'
import { BOW_SUCCESS_ANIMATION_URL, ROCKET_SUCCESS_ANIMATION_URL } from '../../pictures'
import { isCompleting } from '../goalActions'

export default function PimChildCompleteGoalSuccessScreen({
  route,
}: ScreenProps<typeof ROUTE_PIMCHILD_COMPLETE_GOAL_SUCCESS>) {
  // The amount arrives as a parameter and is not read from the goal here, so whoever opens this
  // screen has to supply it along with the type.
  const { type, saved } = route.params
  const text = useTexts(
    isCompleting(type)
      ? 'codes.oza.pim.child.goals.complete.success.complete'
      : 'codes.oza.pim.child.goals.complete.success.close',
  )
  return (
    <ChildResult
      animationUrl={isCompleting(type) ? BOW_SUCCESS_ANIMATION_URL : ROCKET_SUCCESS_ANIMATION_URL}
      title={text('heading')}
      text={text('message', { amount: aed(saved) })}
      homeLabel={text('primaryCta')}
    />
  )
}
