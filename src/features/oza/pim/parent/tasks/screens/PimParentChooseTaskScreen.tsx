import { useState } from 'react'
import { Icon, Page, RadioField } from '@/core/components'
import type { TextsOf } from '@/core/i18n/textKeys'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_PIMPARENT_ADD_NEW_TASK, type ROUTE_PIMPARENT_CHOOSE_TASK } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { TaskTypes } from '../../../shared/constants'
import { typeIcons } from '../typeIcons'

const getTaskList = (text: TextsOf<'codes.oza.pim.parent.tasks'>) =>
  Object.values(TaskTypes).map((value) => {
    const Drawing = typeIcons[value]
    return {
      value,
      label: text(`types.${value}`),
      icon: (
        <Icon chip>
          <Drawing />
        </Icon>
      ),
    }
  })

export default function PimParentChooseTaskScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_PIMPARENT_CHOOSE_TASK>) {
  const text = useTexts('codes.oza.pim.parent.tasks')
  const [taskType, setTaskType] = useState<TaskTypes>()
  return (
    <Page
      title={text('newTask.header')}
      progress={1 / 3}
      heading={text('newTask.step1.title', { name: route.params.title })}
      action={{
        label: text('newTask.step1.bottomCta'),
        disabled: !taskType,
        onPress: () => taskType && navigation.navigate(ROUTE_PIMPARENT_ADD_NEW_TASK, { ...route.params, taskType }),
      }}
    >
      <RadioField options={getTaskList(text)} value={taskType} onChange={setTaskType} />
    </Page>
  )
}
