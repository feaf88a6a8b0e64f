import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_PIMCHILD_COMPLETE_TASK_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { aed } from '@/core/utils/amounts'
import { ChildResult } from '../../components/ChildResult'
import { WEIGHT_LIFTING_BROKEN_ANIMATION_URL, WEIGHT_LIFTING_SUCCESS_ANIMATION_URL } from '../../pictures'

export default function PimChildCompleteTaskSuccessScreen({
  route,
}: ScreenProps<typeof ROUTE_PIMCHILD_COMPLETE_TASK_SUCCESS>) {
  const { reject = false, reward = 0 } = route.params
  const text = useTexts(reject ? 'codes.oza.pim.child.tasks.reject.screen' : 'codes.oza.pim.child.tasks.success.screen')
  return (
    <ChildResult
      animationUrl={reject ? WEIGHT_LIFTING_BROKEN_ANIMATION_URL : WEIGHT_LIFTING_SUCCESS_ANIMATION_URL}
      title={text('heading', { amount: aed(reward) })}
      text={text('subHeading')}
      homeLabel={text('primaryButton')}
    />
  )
}
