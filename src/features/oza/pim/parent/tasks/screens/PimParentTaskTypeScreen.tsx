import { ListRow, Page, Section } from '@/core/components'
import { EditIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_PIMPARENT_ADD_NEW_TASK_DETAILS, ROUTE_PIMPARENT_ADD_NEW_TASK_TYPE } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import type { TaskWords } from '../../routes'
import { typeIcons } from '../typeIcons'

const IDEAS = [1, 2, 3]

export default function PimParentTaskTypeScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_PIMPARENT_ADD_NEW_TASK_TYPE>) {
  const { taskType, chosen, onSave } = route.params
  const text = useTexts('codes.oza.pim.parent.tasks')
  const Drawing = typeIcons[taskType]
  const take = (words: TaskWords) => {
    onSave(words)
    navigation.goBack()
  }
  return (
    <Page title={text('newTask.header')} heading={text('newTask.step2.choose')}>
      <Section gap="none">
        {IDEAS.map((idea) => {
          const taskName = text(`ideas.${taskType}.${idea}`)
          return (
            <ListRow
              key={idea}
              icon={<Drawing />}
              title={taskName}
              onPress={() => take({ taskName, taskDetails: '' })}
            />
          )
        })}
        <ListRow
          icon={<EditIcon />}
          title={text('newTask.step2.own')}
          onPress={() => navigation.navigate(ROUTE_PIMPARENT_ADD_NEW_TASK_DETAILS, { chosen, onSave })}
        />
      </Section>
    </Page>
  )
}
