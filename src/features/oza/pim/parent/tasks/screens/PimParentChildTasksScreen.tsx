import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { AmountChip, EmptyState, ListRow, Loaded, Page, Section } from '@/core/components'
import { BellIcon, CashIcon, TasksIcon } from '@/core/components/icons/drawings'
import type { TextsOf, Translate } from '@/core/i18n/textKeys'
import { useTexts } from '@/core/i18n/useTexts'
import { Pills } from '@/core/journey/Pills'
import {
  ROUTE_PIMPARENT_CHALLENGE_ACTION_DETAILS_SCREEN,
  ROUTE_PIMPARENT_CHALLENGE_ACTION_SCREEN,
  type ROUTE_PIMPARENT_CHILD_TASKS,
  ROUTE_PIMPARENT_CHOOSE_TASK,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useFreshRead } from '@/core/state/useFreshRead'
import { daysUntil, getFormattedDate } from '@/core/utils/dates'
import {
  NoTaskViewTypes,
  OzaPimNotificationStatus,
  OzaPimUserType,
  TaskSearch,
  TaskStatusTypes,
} from '../../../shared/constants'
import type { Task } from '../../../shared/types'
import { EmptyPicture } from '../../components/EmptyPicture'
import { ozaPimChallenges } from '../../state'
import { getIconByTaskStatus } from '../getIconByTaskStatus'

const { IN_PROGRESS, COMPLETED, APPROVED, REJECTED } = TaskSearch
const tabs = [NoTaskViewTypes.ACTIVE, NoTaskViewTypes.COMPLETED]

const getTaskFeatures = (text: TextsOf<'codes.oza.pim.parent.tasks.list.noTasks'>) =>
  [TasksIcon, BellIcon, CashIcon].map((Drawing, at) => ({ icon: <Drawing />, title: text(`features.${at + 1}`) }))

/** Tasks that wait for the parent come first. */
function tasksOfTab(tasks: Task[], tab: NoTaskViewTypes) {
  const only = (...statuses: string[]) => tasks.filter(({ status }) => statuses.includes(status))
  return tab === NoTaskViewTypes.ACTIVE ? [...only(COMPLETED), ...only(IN_PROGRESS)] : only(APPROVED, REJECTED)
}

/** The status text of a task. Only an open task can be overdue. */
function infoOf({ status, createdOn, deadline }: Task, t: Translate) {
  if (status === TaskStatusTypes.COMPLETED) return t('codes.oza.pim.parent.tasks.taskInfo.waiting')
  if (status === TaskStatusTypes.IN_PROGRESS && daysUntil(deadline) < 0)
    return t('codes.oza.pim.parent.tasks.taskInfo.overdue', { date: getFormattedDate(deadline) })
  return createdOn ? t('codes.oza.pim.parent.tasks.taskInfo.addedOn', { date: getFormattedDate(createdOn) }) : ''
}

function ParentTaskRow({ onSelect, ...task }: Task & { onSelect: () => void }) {
  const { t } = useTranslation()
  return (
    <ListRow
      left={getIconByTaskStatus(task.status)}
      title={task.name}
      text={infoOf(task, t)}
      value={<AmountChip amount={task.reward} />}
      onPress={onSelect}
    />
  )
}

function NoTaskView({ type, name }: { type: NoTaskViewTypes; name: string }) {
  const text = useTexts('codes.oza.pim.parent.tasks.list.noTasks', { name })
  const picture = <EmptyPicture of="noChallenges" />
  if (type !== NoTaskViewTypes.BOTH) return <EmptyState picture={picture} title={text(type)} />
  return (
    <>
      <EmptyState picture={picture} title={text('heading')} text={text('message')} />
      <Section gap="none">
        {getTaskFeatures(text).map((row) => (
          <ListRow key={row.title} {...row} />
        ))}
      </Section>
    </>
  )
}

export default function PimParentChildTasksScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_PIMPARENT_CHILD_TASKS>) {
  const child = route.params
  const { t } = useTranslation()
  const [tab, setTab] = useState<NoTaskViewTypes>(NoTaskViewTypes.ACTIVE)
  const state = useFreshRead(
    ozaPimChallenges,
    {
      statusList: [IN_PROGRESS, COMPLETED, APPROVED, REJECTED],
      assignedTo: child.customerCif,
      userType: OzaPimUserType.PARENT,
      offset: 0,
      maxResult: 1000,
    },
    { hidesStale: true },
  )
  const title = t('codes.oza.pim.parent.tasks.list.header', { name: child.title })
  const shown = tasksOfTab(state.response ?? [], tab)

  const open = (task: Task) => {
    const { taskId: id, reward: amount, name, description, comment } = task
    if (task.status !== TaskStatusTypes.COMPLETED)
      return navigation.navigate(ROUTE_PIMPARENT_CHALLENGE_ACTION_DETAILS_SCREEN, { ...task, title: child.title })
    const type = OzaPimNotificationStatus.TASK
    navigation.navigate(ROUTE_PIMPARENT_CHALLENGE_ACTION_SCREEN, {
      id,
      type,
      amount,
      name,
      description,
      comment,
      child,
    })
  }

  return (
    <Page
      title={title}
      action={{
        label: t('codes.oza.pim.parent.tasks.list.noTasks.bottomCta'),
        onPress: () => navigation.navigate(ROUTE_PIMPARENT_CHOOSE_TASK, child),
      }}
    >
      {state.response?.length === 0 ? (
        <NoTaskView type={NoTaskViewTypes.BOTH} name={child.title} />
      ) : (
        <Loaded state={state}>
          {() => (
            <>
              <Pills
                label={title}
                options={tabs}
                textOf={(one) => t(`codes.oza.pim.parent.tasks.list.tabs.${one}`)}
                isChosen={(one) => one === tab}
                onChoose={setTab}
              />
              {shown.length === 0 && <NoTaskView type={tab} name={child.title} />}
              <Section gap="none">
                {shown.map((task) => (
                  <ParentTaskRow key={task.taskId} {...task} onSelect={() => open(task)} />
                ))}
              </Section>
            </>
          )}
        </Loaded>
      )}
    </Page>
  )
}
