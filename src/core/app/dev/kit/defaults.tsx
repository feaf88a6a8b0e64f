import { type ComponentType, useState } from 'react'
import { View } from 'react-native'
import { say } from '@/core/app/dev/Group'
import {
  Button,
  CheckField,
  DateField,
  ListPage,
  ListRow,
  Page,
  RadioField,
  ResultPage,
  rules,
  Section,
  SelectField,
  Sheet,
  TextField,
  useForm,
} from '@/core/components'
import { CalendarIcon, LockIcon } from '@/core/components/icons/drawings'
import type { Variant } from '@/core/components/messages/variants'
import { FullScreen } from '@/core/components/sheets/FullScreen'
import { useTimer } from '@/core/state/useTimer'

type Example = { close: () => void }

const today = new Date()

const purposes = () => [
  { value: 'RENT', label: say('Rent', 'إيجار') },
  { value: 'SCHOOL', label: say('School fees', 'رسوم دراسية') },
  { value: 'CAR', label: say('Car instalments', 'أقساط سيارة') },
]

const ways = () => [
  { value: 'COURIER', label: say('By courier', 'بالبريد السريع'), text: say('In three days', 'خلال ثلاثة أيام') },
  { value: 'BRANCH', label: say('At a branch', 'من الفرع'), text: say('From tomorrow', 'اعتباراً من الغد') },
]

function FormExample({ close }: Example) {
  const [stage, setStage] = useState<'form' | 'waiting' | 'done'>('form')
  const bank = useTimer()
  const form = useForm(
    { email: '', purpose: '', way: 'COURIER', day: null as Date | null, agreed: false },
    {
      email: [rules.required(), rules.email()],
      purpose: rules.required(),
      agreed: rules.required(say('Please accept the terms', 'يُرجى قبول الشروط')),
    },
    { keeps: false },
  )
  const send = () => {
    setStage('waiting')
    bank.start(() => setStage('done'), 1500)
  }
  if (stage === 'done') return <ResultExample close={close} />
  return (
    <Page
      title={say('Cheque book', 'دفتر شيكات')}
      progress={0.5}
      onBack={close}
      heading={say('How shall we send it?', 'كيف نرسله إليك؟')}
      intro={say('We will write to you once it is on its way.', 'سنراسلك فور إرساله إليك.')}
      action={{ label: say('Order', 'اطلب'), onPress: form.submit(send), loading: stage === 'waiting' }}
    >
      <TextField label={say('Email', 'البريد الإلكتروني')} keyboardType="email-address" {...form.text('email')} />
      <SelectField label={say('Purpose', 'الغرض')} options={purposes()} {...form.choice('purpose')} />
      <Section title={say('Delivery', 'التسليم')}>
        <RadioField options={ways()} {...form.choice('way')} />
        <DateField label={say('Not before', 'ليس قبل')} minimumDate={today} {...form.choice('day')} />
      </Section>
      <CheckField label={say('I accept the terms', 'أوافق على الشروط')} {...form.choice('agreed')} />
    </Page>
  )
}

const months = Array.from({ length: 24 }, (_, at) => at + 1)
const states = {
  rows: { response: months },
  loading: { loading: true },
  empty: { response: [] },
  failed: { error: {} },
}

const MonthRow = ({ month, onPress }: { month: number; onPress: () => void }) => (
  <ListRow
    icon={<CalendarIcon />}
    title={say(`Statement ${month}`, `كشف الحساب ${month}`)}
    text={say('Current account', 'الحساب الجاري')}
    onPress={onPress}
  />
)

function ListExample({ close, first }: Example & { first: keyof typeof states }) {
  const [shown, setShown] = useState(first)
  return (
    <ListPage<number>
      title={say('Statements', 'كشوف الحساب')}
      onBack={close}
      state={states[shown]}
      onRetry={() => setShown('rows')}
      empty={{
        title: say('No statements yet', 'لا توجد كشوف بعد'),
        text: say('Your first one comes at the end of the month.', 'يصلك أول كشف في نهاية الشهر.'),
      }}
      row={(month) => <MonthRow month={month} onPress={close} />}
    />
  )
}

const ResultExample = ({ close, variant }: Example & { variant?: Variant }) => (
  <ResultPage
    variant={variant}
    title={
      variant === 'error'
        ? say("We couldn't place your order", 'تعذّر تقديم طلبك')
        : say('Your cheque book is ordered', 'تم طلب دفتر الشيكات')
    }
    text={
      variant === 'error'
        ? say('Nothing was charged. Please try again later.', 'لم يُخصم أي مبلغ. يُرجى المحاولة لاحقاً.')
        : say('It will reach you within three working days.', 'سيصلك خلال ثلاثة أيام عمل.')
    }
    action={{ label: say('Done', 'تم'), onPress: close }}
  />
)

const SheetExample = ({ close, long }: Example & { long?: boolean }) => (
  <Sheet
    onDismiss={close}
    icon={long ? undefined : <LockIcon />}
    title={say('Lock this card?', 'هل تريد قفل البطاقة؟')}
    text={say('Nobody can pay with it until you unlock it.', 'لن يتمكن أحد من الدفع بها حتى تلغي قفلها.')}
    secondary={!long && { label: say('Not now', 'ليس الآن'), onPress: close }}
    action={{ label: say('Lock', 'قفل'), onPress: close }}
  >
    {long && (
      <Section gap="none">
        {months.map((month) => (
          <MonthRow key={month} month={month} onPress={close} />
        ))}
      </Section>
    )}
  </Sheet>
)

const examples: Record<string, ComponentType<Example>> = {
  Form: FormExample,
  List: (props) => <ListExample {...props} first="rows" />,
  'List, loading': (props) => <ListExample {...props} first="loading" />,
  'List, empty': (props) => <ListExample {...props} first="empty" />,
  'List, failed': (props) => <ListExample {...props} first="failed" />,
  Result: ResultExample,
  'Result, under way': (props) => <ResultExample {...props} variant="inProgress" />,
  Error: (props) => <ResultExample {...props} variant="error" />,
  Sheet: SheetExample,
  'Sheet, long': (props) => <SheetExample {...props} long />,
}

/** The defaults of docs/screens.md. */
export default function DefaultsSection() {
  const [name, setName] = useState('')
  const Shown = examples[name]
  const close = () => setName('')
  const isSheet = name.startsWith('Sheet')
  return (
    <View style={{ gap: 8 }}>
      {Object.keys(examples).map((example) => (
        <Button key={example} transparent onPress={() => setName(example)}>
          {example}
        </Button>
      ))}
      {Shown && isSheet && <Shown close={close} />}
      {Shown && !isSheet && (
        <FullScreen onDismiss={close}>
          <View style={{ flex: 1, backgroundColor: '#fff' }}>
            <Shown close={close} />
          </View>
        </FullScreen>
      )}
    </View>
  )
}
