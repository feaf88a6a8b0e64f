import { ROUTE_PIMCHILD_COMPLETE_GOAL_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { ChildResult } from '../../components/ChildResult'
import { BOW_SUCCESS_ANIMATION_URL, ROCKET_SUCCESS_ANIMATION_URL } from '../../pictures'
import { useChildText } from '../../useChildText'
import { isCompleting, suffixOf } from '../goalActions'

export default function PimChildCompleteGoalSuccessScreen({
  route,
}: ScreenProps<typeof ROUTE_PIMCHILD_COMPLETE_GOAL_SUCCESS>) {
  const { type } = route.params
  const text = useChildText(`goals.complete.success.${suffixOf(type)}`)
  return (
    <ChildResult
      animationUrl={isCompleting(type) ? BOW_SUCCESS_ANIMATION_URL : ROCKET_SUCCESS_ANIMATION_URL}
      title={text('heading')}
      text={text('message')}
      homeLabel={text('primaryCta')}
    />
  )
}
