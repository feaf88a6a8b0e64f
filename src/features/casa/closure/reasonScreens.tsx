import { useDispatch } from 'react-redux'
import { ListRow, Page, RadioField, Section, TextField, useForm } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import {
  ROUTE_CASA_ACCOUNT_CLOSURE_POST_CHECKS,
  ROUTE_CASA_ACCOUNT_CLOSURE_REASON,
  ROUTE_CASA_ACCOUNT_SECONDARY_CLOSURE_REASON,
} from '@/core/navigation/routeNames'
import { type ScreenProps, useNavigation } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { CLOSE_REASEONS_TYPES, ClosuresReasonList, type MainReason } from './reasons'
import { type Reason, setClosureReason } from './state'
import './texts'

const OWN_WORDS = CLOSE_REASEONS_TYPES.TAIL_MNGMT
const SHORTEST = 4

function useReason() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const store = (item: Reason) => dispatch(setClosureReason({ item }))
  return {
    stored: useAppSelector((state) => state.casa.closeReasonReducer.closeReason.item),
    store,
    settle: (item: Reason) => {
      store(item)
      navigation.popTo(ROUTE_CASA_ACCOUNT_CLOSURE_POST_CHECKS)
    },
  }
}

export function ClosureReason({ navigation, route }: ScreenProps<typeof ROUTE_CASA_ACCOUNT_CLOSURE_REASON>) {
  const text = useTexts('codes.casa.accountClosure.screen3')
  const { stored, store, settle } = useReason()
  const form = useForm({ words: '' }, { words: (words) => words.trim().length < SHORTEST && text('minLengthError') })
  const reasons = ClosuresReasonList(text)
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

export function SecondaryClosureReason({ route }: ScreenProps<typeof ROUTE_CASA_ACCOUNT_SECONDARY_CLOSURE_REASON>) {
  const text = useTexts('codes.casa.accountClosure.screen3')
  const { stored, settle } = useReason()
  const { accountClosureTitle, item } = route.params
  const reasons = item?.seondaryReasonList ?? []
  // Codes repeat within a list and across them; the words don't.
  const chosen = reasons.findIndex(({ title }) => title === stored?.title)
  return (
    <Page title={accountClosureTitle} heading={item?.title} intro={text('selectReason')}>
      <RadioField
        options={reasons.map(({ title }, at) => ({ value: at, label: title }))}
        value={chosen}
        onChange={(at) => settle(reasons[at]!)}
      />
    </Page>
  )
}
