/*
 * Runs a sample payment through form, review and receipt in a full screen, and shows amount fields
 * and source pickers in their different states below it. The payment component holds the step, the
 * source and both forms, so moving between steps loses nothing that was entered. The limits are
 * rebuilt from the chosen source on each render, and a single summary feeds both the review and
 * the receipt. Ending the flow unmounts it together with its state.
 */
import { useState } from 'react'
import { Button } from '@/core/components/buttons/Button'
import { required } from '@/core/components/forms/rules'
import { useForm } from '@/core/components/forms/useForm'
import { Page } from '@/core/components/layouts/Page'
import { FullScreen } from '@/core/components/sheets/FullScreen'
import { AccountSlab } from '@/core/journey/AccountSlab'
import { AmountField } from '@/core/journey/AmountField'
import { validAmount } from '@/core/journey/amountRules'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { SourcePicker } from '@/core/journey/SourcePicker'
import { availableOf, describeSource, type Source, unlessActive } from '@/core/journey/sources'
import { useSource } from '@/core/journey/useSource'
import { costRows, type Summary } from '@/core/journey/summary'
import { getFormattedDate, inDays } from '@/core/utils/dates'
import { formatIban } from '@/core/utils/masks'
import { Group, say } from '../Group'

/**
 * Spread first in the entries below, so an entry can override it, as the dormant and the KWD
 * accounts do.
 */
const account = { currency: 'AED', status: 'ACTIVE' }
/**
 * The entries differ in shape on purpose of display: some have a nickname and some a type, and the
 * card has a credit limit and a card number in place of a balance and an account number.
 */
const sources: Source[] = [
  { ...account, accountType: 'CURNEW', accountNumber: '019100458821', availableBalance: 24850.75 },
  {
    ...account,
    accountNickName: 'Old savings',
    accountNumber: '019100458834',
    availableBalance: 900,
    status: 'DORMANT',
  },
  { ...account, accountType: 'SAVOZA', accountNumber: '019100458847', availableBalance: 120.5 },
  {
    ...account,
    accountNickName: 'Kuwait',
    accountNumber: '019100458850',
    availableBalance: 1204318.125,
    currency: 'KWD',
  },
  { ...account, plasticTypeDescription: 'PLATINUM ELITE', cardNo: '4321', cardType: 'P', availableCreditLimit: 18000 },
]
const nothing = () => {}

/** The three steps of an order, as a journey puts them together. */
function Payment({ onEnd }: { onEnd: () => void }) {
  // The three values are exclusive, and the form is what remains when neither early return below
  // applies.
  const [step, setStep] = useState<'form' | 'review' | 'result'>('form')
  // The picker below receives the same whyNot rule. Keep the two alike, or the preselected source
  // and the list could disagree about what may be chosen.
  const [source, setSource] = useSource(sources, { suggested: sources[0], whyNot: unlessActive })
  // There may be no source, and the rules and the summary still need a currency.
  const currency = source?.currency ?? 'AED'
  // Goes both to validAmount and, spread, to AmountField, so the check and the field work from the
  // same limits. Choosing another source changes currency and available on the next render, while
  // 10 and 50000 stay as they are in any currency.
  const rules = { currency, min: 10, max: 50000, available: availableOf(source) }
  const form = useForm({ amount: '' }, { amount: validAmount(rules) }, { keeps: false })
  // Kept apart from the amount form so that agreeing is asked for on the review and does not hold
  // up the first step. Both forms are created above the early returns because hooks must run in
  // the same order on every render.
  const consent = useForm(
    { agreed: false },
    { agreed: required(say('Please agree first', 'يُرجى الموافقة أولًا')) },
    { keeps: false },
  )
  const { amount } = form.values
  // Built on every render, also during the form step, when the amount may still be empty. Without
  // a source, from is undefined.
  const summary: Summary = {
    amount,
    currency,
    caption: say('You send', 'سترسل'),
    from: source && describeSource(source),
    to: { name: 'Mariam Al Suwaidi', identifier: formatIban('AE070331234567890123456') },
    rows: [
      ...costRows(
        currency,
        [
          { label: say('Amount', 'المبلغ'), amount },
          { label: say('Fee, with VAT', 'الرسوم شاملة الضريبة'), amount: 1.05 },
        ],
        say('Total', 'الإجمالي'),
      ),
      { label: say('Date', 'التاريخ'), value: getFormattedDate(inDays(0)), onEdit: () => setStep('form') },
      { label: say('Purpose', 'الغرض'), value: say('Family support', 'إعالة الأسرة') },
      { label: say('Note', 'ملاحظة'), value: '' },
    ],
  }

  if (step === 'result')
    return (
      <ReceiptPage
        shareable
        title={say('Your money is on its way', 'أموالك في الطريق')}
        reference="FT26360K4821"
        summary={summary}
        onDone={onEnd}
      />
    )
  // Going back changes only the step, so the amount is still there. The way forward runs through
  // the consent form's submit, not straight to the result.
  if (step === 'review')
    return (
      <ReviewPage
        summary={summary}
        onBack={() => setStep('form')}
        footer={<ConsentLine {...consent.choice('agreed')} links={{ terms: { tncType: 'custtnc' } }} />}
        action={{ onPress: consent.submit(() => setStep('result')) }}
      />
    )
  // Back on this first step ends the whole flow, since there is no earlier step to return to.
  return (
    <Page
      title={say('Send money', 'إرسال الأموال')}
      onBack={onEnd}
      action={{
        label: say('Continue', 'متابعة'),
        onPress: form.submit(() => setStep('review')),
      }}
    >
      <SourcePicker
        sources={sources}
        value={source}
        onChange={setSource}
        whyNot={unlessActive}
        needs={{ amount, currency }}
      />
      <AmountField {...rules} {...form.text('amount')} suggestions={[100, 250, 500, 1000]} />
    </Page>
  )
}

/**
 * The first prop only seeds the state. The samples below use yen, which has no decimals, and
 * Kuwaiti dinar, which has three, as in 123456789012.125.
 */
function Amount({ currency, first = '' }: { currency: string; first?: string }) {
  const [value, setValue] = useState(first)
  return <AmountField currency={currency} value={value} onChangeText={setValue} onCurrencyPress={nothing} />
}

export default function Journey() {
  // The full screen is mounted only while this is true, so closing it discards the payment and the
  // next opening begins at the form step.
  const [isPaying, setIsPaying] = useState(false)
  // The pickers show a filled list, loading, failure and an empty list. Undefined sources stand
  // for nothing loaded, while an empty array means loaded with nothing in it.
  return (
    <>
      <Group title="Form, review, result">
        <Button onPress={() => setIsPaying(true)}>{say('Send money', 'إرسال الأموال')}</Button>
        {isPaying && (
          <FullScreen visible onRequestClose={() => setIsPaying(false)}>
            <Payment onEnd={() => setIsPaying(false)} />
          </FullScreen>
        )}
      </Group>
      <Group title="Amounts" gap={0}>
        <Amount currency="JPY" />
        <Amount currency="KWD" first="123456789012.125" />
      </Group>
      <Group title="Sources">
        <SourcePicker sources={sources} onChange={nothing} />
        <SourcePicker sources={undefined} state={{ loading: true }} onChange={nothing} />
        <SourcePicker sources={undefined} state={{ error: true, retry: nothing }} onChange={nothing} />
        <SourcePicker sources={[]} onChange={nothing} />
        <AccountSlab itemTitle={say('Gold', 'الذهب')} accountNumber="019100458863" balance={4.25} currency="XAU" />
      </Group>
    </>
  )
}
