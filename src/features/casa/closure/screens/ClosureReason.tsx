import { Page, RadioField, TextField, useForm } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { CUSTOMER } from '@/core/navigation/answers'
import {
  ROUTE_CASA_ACCOUNT_CLOSURE_REASON,
  ROUTE_CASA_ACCOUNT_SECONDARY_CLOSURE_REASON,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { CLOSE_REASEONS_TYPES, ClosuresReasonList, type MainReason } from '../reasons'
import { useReason } from '../useReason'

const OWN_WORDS = CLOSE_REASEONS_TYPES.TAIL_MNGMT
const SHORTEST = 4

export default function ClosureReason({ navigation, route }: ScreenProps<typeof ROUTE_CASA_ACCOUNT_CLOSURE_REASON>) {
  const text = useTexts('codes.casa.accountClosure.screen3')
  const { stored, store, settle } = useReason()
  const form = useForm(
    { words: '' },
    { words: (words) => words.trim().length < SHORTEST && text('minLengthError') },
    { keeps: CUSTOMER },
  )
  const reasons = ClosuresReasonList(useTexts('codes.casa.accountClosure.screen3.closureReasons'))
  const choose = (item: MainReason) => {
    const { value, title } = item
    if (!value) navigation.navigate(ROUTE_CASA_ACCOUNT_SECONDARY_CLOSURE_REASON, { ...route.params, item })
    else if (value === OWN_WORDS) store({ value, title })
    else settle({ value, title })
  }
  const isWriting = stored?.value === OWN_WORDS
  const submit = {
    label: text('otherSubmit'),
    onPress: form.submit(({ words }) => settle({ title: words.trim(), value: OWN_WORDS })),
    disabled: !form.values.words,
  }
  return (
    <Page
      title={route.params.accountClosureTitle}
      heading={text('selectReason')}
      action={isWriting ? submit : undefined}
    >
      <RadioField
        options={reasons.map(({ title, value }, at) => ({ value: at, label: title, opens: !value }))}
        value={stored && reasons.findIndex(({ value }) => value === stored.value)}
        onChange={(at) => choose(reasons[at]!)}
      />
      {isWriting && (
        <TextField label={text('clousreReasonFreeText')} maxLength={60} autoFocus {...form.text('words')} />
      )}
    </Page>
  )
}
