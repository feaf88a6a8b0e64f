import { useTranslation } from 'react-i18next'
import { EmptyState, Page, rules, Section, Text, useForm } from '@/core/components'
import { StatusPicture } from '@/core/components/messages/StatusPicture'
import { useTexts } from '@/core/i18n/useTexts'
import { AmountField } from '@/core/journey/AmountField'
import { Pills } from '@/core/journey/Pills'
import { validAmount } from '@/core/journey/amountRules'
import { notBefore } from '@/core/journey/dayRules'
import {
  type ROUTE_PIMPARENT_SCHEDULE_POCKET_MONEY,
  ROUTE_PIMPARENT_SCHEDULE_POCKET_MONEY_REVIEW,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { useToday } from '@/core/state/useToday'
import { TeenAvatarRow } from '../../components/TeenAvatar'
import { pimFetchTeenBeneId } from '../../state'
import { PocketMoneyDateField } from '../components/PocketMoneyDateField'
import { SourceAccountPicker, usePimTransferOptions } from '../paying'
import {
  getCalendarProps,
  SchedulePocketMoneyAllowanceTypes,
  SchedulePocketMoneyDates,
  yearsEnd,
} from '../pocketMoneyRules'

const limits = { currency: 'AED', min: 1 }
const { START_DATE, END_DATE } = SchedulePocketMoneyDates

export default function PocketMoneyScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_PIMPARENT_SCHEDULE_POCKET_MONEY>) {
  const child = route.params
  const { t } = useTranslation()
  const text = useTexts('codes.oza.pim.parent.schedulePocketMoney.landing')
  const payee = useRead(pimFetchTeenBeneId, { teenCif: child.customerCif })
  const options = usePimTransferOptions()
  const today = useToday()
  const starts = getCalendarProps(START_DATE, t, '', today)
  const form = useForm(
    { amount: '', frequency: 'WEEKLY' as SchedulePocketMoneyAllowanceTypes, startDate: '', endDate: '', source: '' },
    {
      amount: validAmount(limits),
      startDate: [rules.required(), notBefore(starts.minDate)],
      // A later start may leave the chosen end out of range. Without an end, it would run for a year.
      endDate: (end, { startDate }) => {
        const { minDate, maxDate } = getCalendarProps(END_DATE, t, startDate, today)
        return Boolean(end) && (end < minDate || end > maxDate) && text('endDateAgain')
      },
      source: () => options.problemFor(),
    },
    { keeps: false },
  )

  const review = form.submit(({ amount, frequency, startDate, endDate }) => {
    if (!options.source || !payee.response) return
    navigation.navigate(ROUTE_PIMPARENT_SCHEDULE_POCKET_MONEY_REVIEW, {
      child,
      frequency,
      startDate,
      endDate: endDate || yearsEnd(startDate),
      amountToTransfer: Number(amount),
      fromAccountDetails: options.source,
      financialTxnNumber: options.financialTxnNumber,
      beneId: payee.response.beneId,
    })
  })

  if (payee.error)
    return (
      <Page title={text('header')}>
        <EmptyState
          picture={<StatusPicture small variant="warning" />}
          title={text('error.title')}
          text={text('error.message')}
          action={{ label: text('error.button'), onPress: payee.retry }}
        />
      </Page>
    )
  return (
    <Page
      title={text('header')}
      action={{ label: text('button'), onPress: review, disabled: payee.loading || options.listing.loading }}
    >
      <TeenAvatarRow child={child} />
      <AmountField {...limits} {...form.text('amount')} suggestions={[25, 50, 100]} />
      <Section gap="sm">
        <Text variant="subtitle3">{text('frequency')}</Text>
        <Pills
          label={text('frequency')}
          options={Object.values(SchedulePocketMoneyAllowanceTypes)}
          textOf={text}
          isChosen={(one) => one === form.values.frequency}
          onChoose={(one) => form.set('frequency', one)}
        />
      </Section>
      <PocketMoneyDateField label={text('startDate')} calendar={starts} {...form.choice('startDate')} />
      <PocketMoneyDateField
        label={`${text('endDate')} (${t('codes.oza.pim.optional')})`}
        tip={text('noEndDate')}
        calendar={getCalendarProps(END_DATE, t, form.values.startDate, today)}
        {...form.choice('endDate')}
      />
      <SourceAccountPicker options={options} field={form.choice('source')} />
    </Page>
  )
}
