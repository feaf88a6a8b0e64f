import { useTranslation } from 'react-i18next'
import { InfoMessageRow } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_PIMPARENT_ADD_NEW_TASK_REVIEW,
  ROUTE_PIMPARENT_ADD_NEW_TASK_SUCCESS,
  ROUTE_PIMPARENT_CHILD_TASKS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { getFormattedDate, inDays } from '@/core/utils/dates'
import { ozaPimAssignChallenges } from '../../state'

export default function PimParentAddTaskReviewScreen({
  route,
}: ScreenProps<typeof ROUTE_PIMPARENT_ADD_NEW_TASK_REVIEW>) {
  const { title, ...task } = route.params.taskData
  const { t } = useTranslation()
  const text = useTexts('codes.oza.pim.parent.tasks.newTask.step3')
  const { send, waiting } = useOrder(ozaPimAssignChallenges, {
    onSuccess: () => finishJourney(ROUTE_PIMPARENT_ADD_NEW_TASK_SUCCESS, { name: title }),
    lost: { subHeading: text('lost'), btnText: text('lostButton'), navTo: ROUTE_PIMPARENT_CHILD_TASKS },
  })
  const rows = [
    { label: t('lable.to'), value: title },
    { label: text('field1'), value: task.name },
    { label: text('field2'), value: task.description },
    { label: text('field4'), value: getFormattedDate(task.deadline) },
  ]
  return (
    <ReviewPage
      title={text('header')}
      progress={1}
      summary={{ caption: text('field3'), amount: task.reward, currency: 'AED', rows }}
      // The deadline itself is still in time.
      starts={task.deadline && inDays(1, task.deadline)}
      action={{ label: text('bottomCta'), onPress: () => send(task), loading: waiting }}
    >
      <InfoMessageRow infoMessage={text('title')} />
    </ReviewPage>
  )
}
