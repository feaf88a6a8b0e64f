import { ListRow, Page, RadioField, Section, TextField, useForm } from '@/core/components'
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
  const plain = reasons.flatMap(({ value, title }) => (value ? [{ value, title, label: title }] : []))
  const choose = (code: string) => {
    const { value, title } = plain.find((one) => one.value === code)!
    ;(value === OWN_WORDS ? store : settle)({ value, title })
  }
  const refine = (item: MainReason) =>
    navigation.navigate(ROUTE_CASA_ACCOUNT_SECONDARY_CLOSURE_REASON, { ...route.params, item })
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
      <Section gap="none">
        {reasons.map(
          (item) =>
            item.seondaryReasonList && <ListRow key={item.title} title={item.title} onPress={() => refine(item)} />,
        )}
      </Section>
      <RadioField options={plain} value={stored?.value} onChange={choose} />
      {isWriting && (
        <TextField label={text('clousreReasonFreeText')} maxLength={60} autoFocus {...form.text('words')} />
      )}
    </Page>
  )
}
