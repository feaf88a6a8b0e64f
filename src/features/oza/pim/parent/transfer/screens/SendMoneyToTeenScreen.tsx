import { ErrorState, Page, useForm } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { AmountField } from '@/core/journey/AmountField'
import { validAmount } from '@/core/journey/amountRules'
import type { ROUTE_PIMPARENT_SEND_MONEY_TO_TEEN_DETAILS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { aed } from '@/core/utils/amounts'
import { TeenAvatarRow } from '../../components/TeenAvatar'
import { pimFetchTeenBeneId } from '../../state'
import { SendMoneyToTeenJourneyTypes } from '../journeys'
import { SourceAccountPicker, usePimTransferOptions, useTeenTransfer } from '../paying'

export default function SendMoneyToTeenScreen({
  route,
}: ScreenProps<typeof ROUTE_PIMPARENT_SEND_MONEY_TO_TEEN_DETAILS>) {
  const child = route.params
  const text = useTexts('codes.oza.pim.parent.sendMoneyToTeen.landing')
  const payee = useRead(pimFetchTeenBeneId, { teenCif: child.customerCif })
  const options = usePimTransferOptions()
  const { pay, waiting } = useTeenTransfer(child, options)
  const limits = { currency: 'AED', min: 1, available: options.source?.availableBalance }
  const form = useForm(
    { amount: '', source: '' },
    { amount: validAmount(limits), source: () => options.problemFor() },
    { keeps: false },
  )
  const typed = Number(form.values.amount)
  const send = form.submit(() => payee.response && pay(SendMoneyToTeenJourneyTypes.SEND_MONEY, typed, payee.response))

  if (payee.error)
    return (
      <Page title={text('header')}>
        <ErrorState onRetry={payee.retry} />
      </Page>
    )
  return (
    <Page
      title={text('header')}
      action={{
        label: typed ? text('buttonWithAmount', { amount: aed(typed) }) : text('button'),
        onPress: send,
        loading: waiting,
        disabled: payee.loading || options.listing.loading,
      }}
    >
      <TeenAvatarRow child={child} />
      <AmountField {...limits} {...form.text('amount')} suggestions={[20, 50, 100]} />
      <SourceAccountPicker options={options} field={form.choice('source')} amount={typed} />
    </Page>
  )
}
