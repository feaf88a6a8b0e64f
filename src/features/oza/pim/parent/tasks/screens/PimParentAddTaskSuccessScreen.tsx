import { ResultPage } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { useTexts } from '@/core/i18n/useTexts'
import { goToTopOfStack } from '@/core/navigation/navigationService'
import { ROUTE_PIMPARENT_ADD_NEW_TASK_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'

export default function PimParentAddTaskSuccessScreen({
  route,
}: ScreenProps<typeof ROUTE_PIMPARENT_ADD_NEW_TASK_SUCCESS>) {
  const text = useTexts('codes.oza.pim.parent.tasks')
  useBackKey(goToTopOfStack)
  return (
    <ResultPage
      title={text('newTask.success.title')}
      text={text('newTask.success.message', { name: route.params.name })}
      action={{ label: text('newTask.success.bottomCta'), onPress: goToTopOfStack }}
    />
  )
}
