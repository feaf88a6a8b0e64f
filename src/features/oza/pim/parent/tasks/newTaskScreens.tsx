import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import {
  DateField,
  FieldBox,
  Icon,
  InfoMessageRow,
  ListRow,
  Page,
  RadioField,
  ResultPage,
  rules,
  Section,
  TextField,
  useForm,
} from '@/core/components'
import { ChoiceField, chevronForward } from '@/core/components/forms/ChoiceField'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { BoltIcon, EditIcon, GraduationIcon, HomeIcon, RoadIcon, SparklesIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import type { TextsOf } from '@/core/i18n/textKeys'
import { AmountField } from '@/core/journey/AmountField'
import { validAmount } from '@/core/journey/amountRules'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { finishJourney, goToTopOfStack } from '@/core/navigation/navigationService'
import {
  ROUTE_PIMPARENT_ADD_NEW_TASK,
  ROUTE_PIMPARENT_ADD_NEW_TASK_DETAILS,
  ROUTE_PIMPARENT_ADD_NEW_TASK_REVIEW,
  ROUTE_PIMPARENT_ADD_NEW_TASK_SUCCESS,
  ROUTE_PIMPARENT_ADD_NEW_TASK_TYPE,
  ROUTE_PIMPARENT_CHILD_TASKS,
  type ROUTE_PIMPARENT_CHOOSE_TASK,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { bankDay, getFormattedDate } from '@/core/utils/dates'
import { TaskTypes } from '../../shared/constants'
import type { TaskWords } from '../routes'
import { ozaPimAssignChallenges } from '../state'
import '../texts'

const typeIcons = {
  HOUSEHOLD: HomeIcon,
  ACADEMICS: GraduationIcon,
  SPORTS: BoltIcon,
  OUTDOOR: RoadIcon,
  OTHERS: SparklesIcon,
}
const IDEAS = [1, 2, 3]
const rewardLimits = { currency: 'AED', min: 1, max: 1000 }

function useTaskTexts(name?: string): TextsOf<'codes.oza.pim.parent.tasks'> {
  const { t } = useTranslation()
  return (key: string) => t(`codes.oza.pim.parent.tasks.${key}`, { name })
}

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

export function PimParentChooseTaskScreen({ navigation, route }: ScreenProps<typeof ROUTE_PIMPARENT_CHOOSE_TASK>) {
  const text = useTaskTexts(route.params.title)
  const [taskType, setTaskType] = useState<TaskTypes>()
  return (
    <Page
      title={text('newTask.header')}
      progress={1 / 3}
      heading={text('newTask.step1.title')}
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

export function PimParentAddTaskScreen({ navigation, route }: ScreenProps<typeof ROUTE_PIMPARENT_ADD_NEW_TASK>) {
  const { title, customerCif: assignedTo, taskType } = route.params
  const text = useTaskTexts()
  const [today] = useState(() => new Date())
  const form = useForm(
    { words: undefined as TaskWords | undefined, reward: '', deadline: undefined as Date | undefined },
    { words: rules.required(), reward: validAmount(rewardLimits) },
  )
  const { value: chosen, onChange: onSave, ...box } = form.choice('words')
  const review = form.submit(({ words, reward, deadline }) =>
    navigation.navigate(ROUTE_PIMPARENT_ADD_NEW_TASK_REVIEW, {
      taskData: {
        title,
        assignedTo,
        taskType,
        name: words?.taskName ?? '',
        description: words?.taskDetails ?? '',
        reward: Number(reward),
        deadline: bankDay(deadline),
      },
    }),
  )
  return (
    <Page
      title={text('newTask.header')}
      progress={2 / 3}
      heading={text('newTask.step2.title')}
      action={{ label: text('newTask.step2.bottomCta'), onPress: review }}
    >
      <FieldBox {...box}>
        <ChoiceField
          label={text('newTask.step3.field1')}
          value={chosen?.taskName}
          desc={chosen?.taskDetails}
          state={box.error ? 'error' : undefined}
          right={chevronForward}
          onPress={() => navigation.navigate(ROUTE_PIMPARENT_ADD_NEW_TASK_TYPE, { taskType, chosen, onSave })}
        />
      </FieldBox>
      <AmountField
        label={text('newTask.step3.field3')}
        {...rewardLimits}
        {...form.text('reward')}
        suggestions={[10, 25, 50]}
      />
      <DateField label={text('newTask.step2.deadline')} minimumDate={today} {...form.choice('deadline')} />
    </Page>
  )
}

export function PimParentTaskIdeasScreen({ navigation, route }: ScreenProps<typeof ROUTE_PIMPARENT_ADD_NEW_TASK_TYPE>) {
  const { taskType, chosen, onSave } = route.params
  const text = useTaskTexts()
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

export function PimParentCustomTaskScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_PIMPARENT_ADD_NEW_TASK_DETAILS>) {
  const { chosen = { taskName: '', taskDetails: '' }, onSave } = route.params
  const { t } = useTranslation()
  const text = useTexts('codes.oza.pim.parent.tasks.newTask.step2.customTask')
  const form = useForm(chosen, { taskName: rules.required() })
  const save = form.submit(({ taskName, taskDetails }) => {
    onSave({ taskName: taskName.trim(), taskDetails: taskDetails.trim() })
    navigation.popTo(ROUTE_PIMPARENT_ADD_NEW_TASK)
  })
  return (
    <Page
      title={t('codes.oza.pim.parent.tasks.newTask.header')}
      action={{ label: text('bottomCta'), onPress: save, disabled: !form.isValid }}
    >
      <TextField
        autoFocus
        label={text('title1')}
        placeholder={text('placeholder1')}
        maxLength={50}
        returnKeyType="done"
        {...form.text('taskName')}
      />
      <TextField
        multiline
        label={`${text('title2')} (${t('codes.oza.pim.optional')})`}
        placeholder={text('placeholder2')}
        maxLength={200}
        {...form.text('taskDetails')}
      />
    </Page>
  )
}

export function PimParentAddTaskReviewScreen({ route }: ScreenProps<typeof ROUTE_PIMPARENT_ADD_NEW_TASK_REVIEW>) {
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
      action={{ label: text('bottomCta'), onPress: () => send(task), loading: waiting }}
    >
      <InfoMessageRow infoMessage={text('title')} />
    </ReviewPage>
  )
}

export function PimParentAddTaskSuccessScreen({ route }: ScreenProps<typeof ROUTE_PIMPARENT_ADD_NEW_TASK_SUCCESS>) {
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
