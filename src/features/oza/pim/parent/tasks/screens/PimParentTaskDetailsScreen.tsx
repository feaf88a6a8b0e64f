import { useTranslation } from 'react-i18next'
import { ListRow, Page, Section } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewList } from '@/core/journey/ReviewList'
import { ROUTE_PIMPARENT_CHALLENGE_ACTION_DETAILS_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { aed } from '@/core/utils/amounts'
import { getFormattedDate } from '@/core/utils/dates'
import { capitalizeFirstLetter } from '@/core/utils/texts'
import { OzaPimUserType, TaskStatusTypes } from '../../../shared/constants'
import type { Task } from '../../../shared/types'
import { getIconByTaskStatus } from '../getIconByTaskStatus'

function outcomeOf({ status, rejectedBy }: Task) {
  if (status === TaskStatusTypes.IN_PROGRESS) return 'challengeOpen'
  if (status === TaskStatusTypes.APPROVED) return 'challengeApproved'
  return rejectedBy === OzaPimUserType.TEEN ? 'challengeDeclined' : 'challengeRejected'
}

export default function PimParentTaskDetailsScreen({
  route,
}: ScreenProps<typeof ROUTE_PIMPARENT_CHALLENGE_ACTION_DETAILS_SCREEN>) {
  const { title, ...task } = route.params
  const { t } = useTranslation()
  const text = useTexts('codes.oza.pim.parent.tasks.taskAction', {
    name: title,
    date: getFormattedDate(task.updatedOn),
  })
  return (
    <Page title={text('header')} heading={capitalizeFirstLetter(task.name)}>
      <ReviewList
        rows={[
          { label: t('codes.oza.pim.parent.tasks.newTask.step3.field3'), value: aed(task.reward), strong: true },
          { label: text('addedOn'), value: getFormattedDate(task.createdOn) },
          { label: t('codes.oza.pim.parent.tasks.newTask.step3.field4'), value: getFormattedDate(task.deadline) },
          { label: text('description'), value: task.description },
          { label: text('comments'), value: task.comment },
        ]}
      />
      <Section title={text('taskStatus')}>
        <ListRow left={getIconByTaskStatus(task.status)} title={text(outcomeOf(task))} />
      </Section>
    </Page>
  )
}
