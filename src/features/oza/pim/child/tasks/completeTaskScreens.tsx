import { useState } from 'react'
import { Page } from '@/core/components'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  type ROUTE_PIMCHILD_COMPLETE_TASK,
  ROUTE_PIMCHILD_COMPLETE_TASK_SUCCESS,
  ROUTE_PIMCHILD_TASKS_VIEW,
  ROUTE_PIM_CHILD_ERROR,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { aed } from '@/core/utils/amounts'
import { TaskStatusTypes } from '../../shared/constants'
import { ChildResult } from '../components/ChildResult'
import { isNoteLongEnough, NoteField } from '../components/NoteField'
import { WEIGHT_LIFTING_BROKEN_ANIMATION_URL, WEIGHT_LIFTING_SUCCESS_ANIMATION_URL } from '../pictures'
import { pimChildUpdateTask } from '../state'
import { useChildText } from '../useChildText'

const endingOf = (reject: boolean) => (reject ? 'reject' : 'success')

export function PimChildCompleteTaskScreen({ navigation, route }: ScreenProps<typeof ROUTE_PIMCHILD_COMPLETE_TASK>) {
  const { reject = false, taskId, reward = 0 } = route.params
  const text = useChildText(`tasks.${endingOf(reject)}`)
  const listText = useChildText('tasks.list')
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

export function PimChildCompleteTaskSuccessScreen({ route }: ScreenProps<typeof ROUTE_PIMCHILD_COMPLETE_TASK_SUCCESS>) {
  const { reject = false, reward = 0 } = route.params
  const text = useChildText(`tasks.${endingOf(reject)}.screen`)
  return (
    <ChildResult
      animationUrl={reject ? WEIGHT_LIFTING_BROKEN_ANIMATION_URL : WEIGHT_LIFTING_SUCCESS_ANIMATION_URL}
      title={text('heading', { amount: aed(reward) })}
      text={text('subHeading')}
      homeLabel={text('primaryButton')}
    />
  )
}
