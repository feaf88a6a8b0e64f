import { useTranslation } from 'react-i18next'
import { Page, rules, TextField, useForm } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_PIMPARENT_ADD_NEW_TASK, ROUTE_PIMPARENT_ADD_NEW_TASK_DETAILS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'

export default function PimParentCustomTaskScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_PIMPARENT_ADD_NEW_TASK_DETAILS>) {
  const { chosen = { taskName: '', taskDetails: '' }, onSave } = route.params
  const { t } = useTranslation()
  const text = useTexts('codes.oza.pim.parent.tasks.newTask.step2.customTask')
  const form = useForm(chosen, { taskName: rules.required() }, { keeps: false })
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
