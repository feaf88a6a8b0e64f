import { ResultPage } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { goToTopOfStack } from '@/core/navigation/navigationService'
import { ROUTE_PIMPARENT_ADD_NEW_TASK_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import '../../texts'
import { useTaskTexts } from '../taskTexts'

export default function PimParentAddTaskSuccessScreen({
  route,
}: ScreenProps<typeof ROUTE_PIMPARENT_ADD_NEW_TASK_SUCCESS>) {
  const text = useTaskTexts(route.params.name)
  useBackKey(goToTopOfStack)
  return (
    <ResultPage
      title={text('newTask.success.title')}
      text={text('newTask.success.message')}
      action={{ label: text('newTask.success.bottomCta'), onPress: goToTopOfStack }}
    />
  )
}
