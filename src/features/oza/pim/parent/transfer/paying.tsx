import { useTranslation } from 'react-i18next'
import { apiErrorNotice } from '@/core/components/banners/bannerNotice'
import type { FieldBoxProps } from '@/core/components/forms/FieldBox'
import { textsIn } from '@/core/i18n/texts'
import { translate } from '@/core/i18n/texts'
import { SourcePicker } from '@/core/journey/SourcePicker'
import { describeSource, unlessActive } from '@/core/journey/sources'
import { useSource } from '@/core/journey/useSource'
import type { Summary } from '@/core/journey/summary'
import { finishJourney, navigate } from '@/core/navigation/navigationService'
import { ROUTE_PIMPARENT_SEND_MONEY_TO_TEEN_SUCCESS } from '@/core/navigation/routeNames'
import { showMessage } from '@/core/navigation/showMessage'
import { isLimitError } from '@/core/network/errors'
import type { ApiFailure } from '@/core/state/requestState'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { pimFetchTransferInfo } from '../../shared/state'
import type { Child, ChildPayment } from '../routes'
import { teenTransfer } from '../state'
import type { SendMoneyToTeenJourneyTypes } from './journeys'

/** Shared by the three ways of paying a child. */

/** The parent's accounts to pay from, and the chosen one. The default is the bank's suggestion, or the only account. */
export function usePimTransferOptions() {
  const { t } = useTranslation()
  const listing = useRead(pimFetchTransferInfo)
  const { source: offered, financialTxnNumber = '' } = listing.response ?? {}
  const activeSourceAedAccounts = offered?.accounts?.filter(
    (account) => account.currency === 'AED' && !unlessActive(account),
  )
  const [source, setSource] = useSource(activeSourceAedAccounts, { suggested: offered?.suggestedAccount })
  /** The error text if this amount can't be paid. */
  const problemFor = (amount = 0) =>
    source ? amount > source.availableBalance && t('global.insufficientFunds') : t('kit.required')
  return { listing, financialTxnNumber, activeSourceAedAccounts, source, setSource, problemFor }
}
type TransferOptions = ReturnType<typeof usePimTransferOptions>

type PickerProps = { options: TransferOptions; field: FieldBoxProps; amount?: number }

export function SourceAccountPicker({ options, field: { ref, error }, amount = 0 }: PickerProps) {
  const { t } = useTranslation()
  return (
    <SourcePicker
      ref={ref}
      error={error}
      state={options.listing}
      sources={options.activeSourceAedAccounts}
      value={options.source}
      onChange={options.setSource}
      needs={{ amount, currency: 'AED' }}
      sheetTitle={t('codes.oza.pim.parent.sendMoneyToTeen.landing.accountsList.title')}
      empty={t('codes.oza.pim.parent.sendMoneyToTeen.landing.accountsList.none')}
    />
  )
}

/** Shows the message for the refusal's code if there is one, else the screen's own. */
export const tellRefusal =
  (screen: 'sendMoneyToTeen.landing' | 'schedulePocketMoney.review') =>
  (error: ApiFailure, { tell }: { tell: () => void }) => {
    const errorCode = error.errorCode ?? undefined
    if (isLimitError(errorCode) || apiErrorNotice({ errorCode }, translate)) return tell()
    const text = textsIn(`codes.oza.pim.parent.${screen}.error`)
    showMessage(
      { navigate },
      { variant: 'error', heading: text('title'), subHeading: text('message'), btnText: text('button') },
    )
  }

/** Pays the child from the chosen account and opens the receipt. */
export function useTeenTransfer(child: Child, { source, financialTxnNumber }: TransferOptions) {
  const { send, waiting } = useOrder(teenTransfer, { onError: tellRefusal('sendMoneyToTeen.landing') })
  async function pay(
    journeyType: SendMoneyToTeenJourneyTypes,
    amount: number,
    about: { beneId: string } | { id: string; status: 'APPROVED' },
  ) {
    if (!source) return
    const paid = await send({
      ...about,
      journeyType,
      amount,
      teenCif: child.customerCif,
      fromAccount: source.accountNumber,
      finTxnNo: financialTxnNumber,
    })
    if (!paid.ok) return
    const payment = { child, amountToTransfer: amount, fromAccountDetails: source }
    finishJourney(ROUTE_PIMPARENT_SEND_MONEY_TO_TEEN_SUCCESS, { ...paid.response, ...payment, journeyType })
  }
  return { pay, waiting }
}

export const summaryOf = ({ child, amountToTransfer, fromAccountDetails }: ChildPayment): Summary => ({
  amount: amountToTransfer,
  currency: 'AED',
  from: describeSource(fromAccountDetails),
  to: { name: child.title, identifier: child.accountNo },
})
