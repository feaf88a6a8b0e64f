import { useState } from 'react'
import { Page } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_PIM_CHILD_ERROR,
  type ROUTE_PIMCHILD_COMPLETE_TASK,
  ROUTE_PIMCHILD_COMPLETE_TASK_SUCCESS,
  ROUTE_PIMCHILD_TASKS_VIEW,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { TaskStatusTypes } from '../../../shared/constants'
import { isNoteLongEnough, NoteField } from '../../components/NoteField'
import { pimChildUpdateTask } from '../../state'

export default function PimChildCompleteTaskScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_PIMCHILD_COMPLETE_TASK>) {
  const { reject = false, taskId, reward = 0 } = route.params
  const text = useTexts(reject ? 'codes.oza.pim.child.tasks.reject' : 'codes.oza.pim.child.tasks.success')
  const listText = useTexts('codes.oza.pim.child.tasks.list')
  const [comments, setComments] = useState('')
  const { send, waiting } = useOrder(pimChildUpdateTask, {
    onSuccess: () => finishJourney(ROUTE_PIMCHILD_COMPLETE_TASK_SUCCESS, { reject, reward }),
    onError: ({ errorCode }) => navigation.navigate(ROUTE_PIM_CHILD_ERROR, { errorCode: errorCode ?? '' }),
    lost: { navTo: ROUTE_PIMCHILD_TASKS_VIEW, subHeading: listText('lost'), btnText: listText('title') },
  })
  const status = reject ? TaskStatusTypes.REJECTED : TaskStatusTypes.COMPLETED
  return (
    <Page
      title={text('title')}
      heading={text('heading')}
      intro={text('subHeading')}
      action={{
        label: text('button'),
        onPress: () => send({ taskId, status, comments: comments.trim() }),
        disabled: !isNoteLongEnough(comments),
        loading: waiting,
      }}
    >
      <NoteField
        label={listText('comment')}
        value={comments}
        onChangeText={setComments}
        tooShort={text('commentsError')}
        tipOf={(characters) => text('characters', { characters })}
      />
    </Page>
  )
}
