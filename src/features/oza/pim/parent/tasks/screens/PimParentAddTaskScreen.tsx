import { Button, DateField, FieldBox, Page, rules, useForm } from '@/core/components'
import { chevronForward, ChoiceField } from '@/core/components/forms/ChoiceField'
import { useTexts } from '@/core/i18n/useTexts'
import { AmountField } from '@/core/journey/AmountField'
import { validAmount } from '@/core/journey/amountRules'
import { notBefore } from '@/core/journey/dayRules'
import {
  ROUTE_PIMPARENT_ADD_NEW_TASK,
  ROUTE_PIMPARENT_ADD_NEW_TASK_REVIEW,
  ROUTE_PIMPARENT_ADD_NEW_TASK_TYPE,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useToday } from '@/core/state/useToday'
import { bankDay, toDate } from '@/core/utils/dates'
import type { TaskWords } from '../../routes'

const rewardLimits = { currency: 'AED', min: 1, max: 1000 }

export default function PimParentAddTaskScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_PIMPARENT_ADD_NEW_TASK>) {
  const { title, customerCif: assignedTo, taskType } = route.params
  const text = useTexts('codes.oza.pim.parent.tasks')
  const today = useToday()
  const task = useForm({ words: undefined as TaskWords | undefined }, { words: rules.required() }, { keeps: taskType })
  const form = useForm(
    { reward: '', deadline: undefined as Date | undefined },
    { reward: validAmount(rewardLimits), deadline: notBefore(today) },
    { keeps: assignedTo },
  )
  const { value: chosen, onChange: onSave, ...box } = task.choice('words')
  const review = task.submit(
    form.submit(({ reward, deadline }) =>
      navigation.navigate(ROUTE_PIMPARENT_ADD_NEW_TASK_REVIEW, {
        taskData: {
          title,
          assignedTo,
          taskType,
          name: chosen?.taskName ?? '',
          description: chosen?.taskDetails ?? '',
          reward: Number(reward),
          deadline: bankDay(deadline),
        },
      }),
    ),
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
      <DateField label={text('newTask.step2.deadline')} minimumDate={toDate(today)} {...form.choice('deadline')} />
      {form.values.deadline && (
        <Button link onPress={() => form.set('deadline', undefined)}>
          {text('newTask.step2.removeDeadline')}
        </Button>
      )}
    </Page>
  )
}
