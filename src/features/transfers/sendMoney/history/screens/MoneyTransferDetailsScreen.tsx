import { useTranslation } from 'react-i18next'
import { Loaded, Page } from '@/core/components'
import { HeaderButton } from '@/core/components/headers/HeaderButton'
import { ShareIcon } from '@/core/components/icons/drawings'
import { TabbedPage } from '@/core/components/layouts/TabbedPage'
import type { Translate } from '@/core/i18n/textKeys'
import { Reference } from '@/core/journey/ReceiptPage'
import { ReviewList } from '@/core/journey/ReviewList'
import { describeSource } from '@/core/journey/sources'
import type { ReviewRows } from '@/core/journey/summary'
import type { NAVIGATOR_MONEY_TRANSFER_DETAILS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { accountText } from '@/features/beneficiaries/shared/status'
import { chargeBearerText, purposeText } from '../../../shared/choices'
import { exchangeRateText } from '../../../shared/vocabulary'
import { PaymentTrackerView } from '../../../tracking/components/PaymentTrackerView'
import { Panel } from '../../components/Panel'
import { scheduleRows } from '../../components/schedule'
import { noteRows } from '../../paymentNotes'
import { chargesText } from '../../transfer/summary'
import { ReceiptButtons, useReceipt } from '../components/receipt'
import { TransactionRow } from '../components/TransactionRow'
import { payeeNameOf, stepsOf } from '../rules'
import { transactionDetailsRequest } from '../state'
import type { Details } from '../types'

function rowsOf(details: Details, t: Translate): ReviewRows {
  const { source, transactionCurrency: currency, exchangeRate, charges } = details
  const from = source && describeSource(source)
  const money = (amount?: number) => getCurrencyFormattedString(amount, source?.currency)
  return [
    { label: t('lable.from'), value: from?.name, note: from?.identifier },
    { label: t('lable.to'), value: payeeNameOf(details), note: accountText(details.beneficiaryAccount) },
    { label: t('sendMoney.bank'), value: details.beneficiaryBank },
    ...scheduleRows(details.schedule ?? {}, t),
    source &&
      source.currency !== currency && {
        label: t('sendMoney.exchangeRate'),
        value: exchangeRateText(currency, exchangeRate, source.currency),
      },
    { label: t('sendMoney.charges'), value: chargesText(charges, source?.currency, details.chargeBearer, t) },
    { label: t('sendMoney.total'), value: money(details.debitAmount), strong: true },
    { label: t('sendMoney.feesPaidBy'), value: chargeBearerText(details.chargeBearer, t) },
    { label: t('sendMoney.purposeOfPayment'), value: purposeText(details.purpose, t) },
    ...noteRows(details, t),
  ]
}

const TransactionDetailsHeader = ({ details }: { details: Details }) => (
  <Panel>
    {/* A standing instruction's days are shown below, with labels. */}
    <TransactionRow transaction={details} lines={details.schedule?.frequency ? [] : undefined} />
  </Panel>
)

export default function MoneyTransferDetailsScreen({
  route: { params },
}: ScreenProps<typeof NAVIGATOR_MONEY_TRANSFER_DETAILS>) {
  const { t } = useTranslation()
  const read = useRead(transactionDetailsRequest, params)
  if (read.response) return <TransactionDetailsView details={read.response} showDownload={params.isProcessed} />
  return (
    <Page title={t('sendMoney.moneyTransferDashboard.detailsTitle')}>
      <Loaded state={read}>{() => null}</Loaded>
    </Page>
  )
}

function TransactionDetailsView({ details, showDownload }: { details: Details; showDownload: boolean }) {
  const { t } = useTranslation()
  const reference = details.txnRefNo || details.transactionReferenceNo || details.hostRefNum || ''
  const receipt = useReceipt(reference)
  const firstView = (
    <>
      <TransactionDetailsHeader details={details} />
      <Reference reference={reference} />
      <ReviewList rows={rowsOf(details, t)} />
      {showDownload && <ReceiptButtons receipt={receipt} />}
    </>
  )
  const secondView = (
    <>
      <TransactionDetailsHeader details={details} />
      <PaymentTrackerView steps={stepsOf(details.tracker)} />
    </>
  )
  return (
    <TabbedPage
      title={t('sendMoney.moneyTransferDashboard.detailsTitle')}
      headerRight={
        showDownload && (
          <HeaderButton
            label={t('sendMoney.shareReceipt')}
            loading={Boolean(receipt.activity)}
            onPress={receipt.handleShare}
          >
            <ShareIcon />
          </HeaderButton>
        )
      }
      tabs={[
        { label: t('sendMoney.moneyTransferDashboard.transactiondetails'), content: firstView },
        { label: t('sendMoney.moneyTransferDashboard.paymentTracker'), content: secondView },
      ]}
    />
  )
}
