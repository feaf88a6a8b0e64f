import type { TextsOf, Translate } from '@/core/i18n/textKeys'
import { useTranslation } from 'react-i18next'
import { EmptyState, ListRow, Page, rules, Section, Text, useForm } from '@/core/components'
import { CalendarIcon, EditIcon, WalletIcon } from '@/core/components/icons/drawings'
import { StatusPicture } from '@/core/components/messages/StatusPicture'
import { useTexts } from '@/core/i18n/useTexts'
import { AmountField } from '@/core/journey/AmountField'
import { validAmount } from '@/core/journey/amountRules'
import { Pills } from '@/core/journey/Pills'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { ReviewPage } from '@/core/journey/ReviewPage'
import type { Summary } from '@/core/journey/summary'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  NAVIGATOR_MONEY_TRANSFER_DASHBOARD,
  type ROUTE_PIMPARENT_SCHEDULE_POCKET_MONEY,
  ROUTE_PIMPARENT_SCHEDULE_POCKET_MONEY_REVIEW,
  ROUTE_PIMPARENT_SCHEDULE_POCKET_MONEY_SUCCESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { getFormattedDate } from '@/core/utils/dates'
import { STANDING_INSTRUCTION } from '@/features/transfers/vocabulary'
import type { PocketMoney } from '../routes'
import { pimFetchTeenBeneId, pocketMoney } from '../state'
import { TeenAvatarRow } from '../TeenAvatar'
import { SourceAccountPicker, summaryOf, tellRefusal, usePimTransferOptions } from './paying'
import { PocketMoneyDateField } from './PocketMoneyDateField'
import {
  getCalendarProps,
  getFrequencyPayload,
  SchedulePocketMoneyAllowanceTypes,
  SchedulePocketMoneyDates,
  yearsEnd,
} from './pocketMoneyRules'
import '../texts'

const limits = { currency: 'AED', min: 1 }
const { START_DATE, END_DATE } = SchedulePocketMoneyDates

export function PocketMoneyScreen({ navigation, route }: ScreenProps<typeof ROUTE_PIMPARENT_SCHEDULE_POCKET_MONEY>) {
  const child = route.params
  const { t } = useTranslation()
  const text = useTexts('codes.oza.pim.parent.schedulePocketMoney.landing')
  const payee = useRead(pimFetchTeenBeneId, { teenCif: child.customerCif })
  const options = usePimTransferOptions()
  const form = useForm(
    { amount: '', frequency: 'WEEKLY' as SchedulePocketMoneyAllowanceTypes, startDate: '', endDate: '', source: '' },
    { amount: validAmount(limits), startDate: rules.required(), source: () => options.problemFor() },
  )

  const setStart = (day: string) => {
    form.set('startDate', day)
    const { minDate, maxDate } = getCalendarProps(END_DATE, t, day)
    if (form.values.endDate < minDate || form.values.endDate > maxDate) form.set('endDate', '')
  }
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
      <PocketMoneyDateField
        label={text('startDate')}
        calendar={getCalendarProps(START_DATE, t)}
        {...form.choice('startDate')}
        onChange={setStart}
      />
      <PocketMoneyDateField
        label={text('endDate')}
        tip={text('noEndDate')}
        calendar={getCalendarProps(END_DATE, t, form.values.startDate)}
        {...form.choice('endDate')}
      />
      <SourceAccountPicker options={options} field={form.choice('source')} />
    </Page>
  )
}

function scheduleSummaryOf(t: Translate, order: PocketMoney): Summary {
  const text: TextsOf<'codes.oza.pim.parent.schedulePocketMoney'> = (key: string) =>
    t(`codes.oza.pim.parent.schedulePocketMoney.${key}`)
  return {
    ...summaryOf(order),
    caption: text('review.caption'),
    rows: [
      { label: text('landing.frequency'), value: text(`landing.${order.frequency}`) },
      { label: text('landing.startDate'), value: getFormattedDate(order.startDate) },
      { label: text('landing.endDate'), value: getFormattedDate(order.endDate) },
    ],
  }
}

export function PocketMoneyReviewScreen({ route }: ScreenProps<typeof ROUTE_PIMPARENT_SCHEDULE_POCKET_MONEY_REVIEW>) {
  const { financialTxnNumber, beneId, ...order } = route.params
  const { t } = useTranslation()
  const { send, waiting } = useOrder(pocketMoney, {
    onSuccess: (receipt) => finishJourney(ROUTE_PIMPARENT_SCHEDULE_POCKET_MONEY_SUCCESS, { ...receipt, ...order }),
    onError: tellRefusal('schedulePocketMoney.review'),
    lost: {
      subHeading: t('codes.oza.pim.parent.schedulePocketMoney.review.lost'),
      btnText: t('codes.oza.pim.parent.schedulePocketMoney.review.lostButton'),
      navTo: NAVIGATOR_MONEY_TRANSFER_DASHBOARD,
      navData: { orderType: STANDING_INSTRUCTION },
    },
  })
  const schedule = () =>
    send({
      teenCif: order.child.customerCif,
      beneId,
      finTxnNo: financialTxnNumber,
      fromAccount: order.fromAccountDetails.accountNumber,
      amount: order.amountToTransfer,
      frequency: getFrequencyPayload(order.frequency),
      startDate: order.startDate,
      endDate: order.endDate,
    })
  return (
    <ReviewPage
      summary={scheduleSummaryOf(t, order)}
      action={{
        label: t('codes.oza.pim.parent.schedulePocketMoney.review.button'),
        onPress: schedule,
        loading: waiting,
      }}
    />
  )
}

/** What happens once the pocket money is scheduled. */
const getScheduleSocketData = (text: TextsOf<'codes.oza.pim.parent.schedulePocketMoney.success'>) =>
  [CalendarIcon, WalletIcon, EditIcon].map((Drawing, at) => ({ Drawing, description: text(`timeLine.${at + 1}`) }))

export function PocketMoneySuccessScreen({
  route: { params },
}: ScreenProps<typeof ROUTE_PIMPARENT_SCHEDULE_POCKET_MONEY_SUCCESS>) {
  const { t } = useTranslation()
  const text: TextsOf<'codes.oza.pim.parent.schedulePocketMoney.success'> = (key: string) =>
    t(`codes.oza.pim.parent.schedulePocketMoney.success.${key}`, { name: params.child.title })
  return (
    <ReceiptPage
      title={text('title')}
      reference={params.transactionRefNo}
      summary={scheduleSummaryOf(t, params)}
      onDone={() => finishJourney()}
    >
      <Section title={text('next')} gap="none">
        {getScheduleSocketData(text).map(({ Drawing, description }) => (
          <ListRow key={description} icon={<Drawing />} title={description} />
        ))}
      </Section>
    </ReceiptPage>
  )
}
