import { useTranslation } from 'react-i18next'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { usePrice } from '@/core/journey/usePrice'
import { costRows, indicative, type Summary } from '@/core/journey/summary'
import '@/core/journey/texts'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  type ROUTE_TRANSFERS_TRANSFER_REVIEW,
  ROUTE_TRANSFERS_TRANSFER_REVIEW_CONFIRMATION,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { getFormattedDate } from '@/core/utils/dates'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { TransferType } from '@/features/beneficiaries/shared/vocabulary'
import { TncCallout } from '../../flow/components/notes'
import { openEndOf, outcomeOf, refusalOf } from '../../flow/result'
import { partiesOf } from '../../flow/review'
import { exchangeRequest } from '../../flow/state'
import type { TransferQuote } from '../../flow/types'
import { getHeaderText, getServiceType, isExternal, staysInBank } from '../../flow/transferStepHelpers'
import { purposeText } from '../../shared/choices'
import { getTncServiceType } from '../../shared/terms'
import { buildTransferRequest, codeForTransfer } from '../../shared/transferRequest'
import { ChargeBearer, movesWithRate, PAY_LATER } from '../../shared/vocabulary'
import '../../texts'
import {
  type Charges,
  chargesPayloadOf,
  fetchChargesQT,
  fetchMoneyTransferInitiateTransfer,
  quotePayloadOf,
  type ReadyTransfer,
} from '../state'

/**
 * The current charges in the source's currency, if the bank returns them. Until the response, and if it fails, the
 * charges of the previous step are used.
 */
function useCharge(transfer: ReadyTransfer) {
  const { t } = useTranslation()
  const { type, source, chargeBearer, quote } = transfer
  const changed = t('moneyTransfer.review.charge.changed')
  const chargeIn = ({ chargesByBearer }: Charges) => chargeBearer && chargesByBearer?.[chargeBearer]
  // With another source currency the charge changes with the exchange rate, which must not stop the payment.
  const priceIn = (charges: Charges) => source.currency === 'AED' && chargeIn(charges)
  const usual = usePrice(exchangeRequest, quotePayloadOf(transfer), priceIn, {
    skip: !quote || !isExternal(type),
    known: quote as TransferQuote,
    changed,
  })
  const quick = usePrice(fetchChargesQT, chargesPayloadOf(transfer), priceIn, {
    skip: !quote || isExternal(type),
    known: quote,
    changed,
  })
  const price = isExternal(type) ? usual : quick
  return { charge: staysInBank(type) ? 0 : price.response && chargeIn(price.response), price }
}

export default function TransferReviewScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_TRANSFERS_TRANSFER_REVIEW>) {
  const { t } = useTranslation()
  const { transferInfo } = route.params
  const { type, source, destination, amount, currency, sourceAmount, purpose, chargeBearer, startDate } = transferInfo
  const { charge, price } = useCharge(transferInfo)
  const unconfirmed = chargeBearer !== ChargeBearer.RECIEVER && t('moneyTransfer.review.charge.unconfirmed')
  // The rate of a scheduled transfer is still open when the receipt is shown.
  const moving = startDate ? { note: t('journey.price.indicative') } : indicative(t)
  const notes = movesWithRate(source.currency, currency, charge) ? moving : undefined
  const chargesText = t('moneyTransfer.review.charge.chargesText')
  const costs = [
    { label: t('moneyTransfer.review.charge.debitAmount'), amount: sourceAmount },
    { label: chargesText, amount: charge },
  ]
  const beforeCharges = {
    label: t('moneyTransfer.review.amount.beforeCharges'),
    value: getCurrencyFormattedString(sourceAmount, source.currency),
    ...notes,
    strong: true,
  }
  // The total is shown only if both parts are known.
  const known =
    sourceAmount !== undefined
      ? [beforeCharges]
      : [!!charge && { label: chargesText, value: getCurrencyFormattedString(charge, source.currency) }]
  const summary: Summary = {
    amount,
    currency,
    ...partiesOf(transferInfo, t),
    rows: [
      ...(charge === undefined || sourceAmount === undefined
        ? known
        : costRows(source.currency ?? '', costs, t('moneyTransfer.review.charge.totalDebitAmount'), notes)),
      { label: t('moneyTransfer.paymentFor'), value: purposeText(purpose, t) },
      { label: t('transferSteps.date'), value: getFormattedDate(startDate) },
    ],
  }
  const { send, sendWithCode, waiting } = useOrderWithCode(fetchMoneyTransferInitiateTransfer, {
    onSuccess: (response) =>
      finishJourney(ROUTE_TRANSFERS_TRANSFER_REVIEW_CONFIRMATION, {
        data: {
          ...outcomeOf(type, response),
          summary: { ...summary, notice: !price.latest().isConfirmed && unconfirmed },
        },
        isLater: Boolean(startDate),
      }),
    onError: refusalOf((data) => navigation.navigate(ROUTE_TRANSFERS_TRANSFER_REVIEW_CONFIRMATION, { data })),
    onLost: openEndOf((data) => finishJourney(ROUTE_TRANSFERS_TRANSFER_REVIEW_CONFIRMATION, { data })),
  })

  const confirm = () => {
    const body = buildTransferRequest({
      ...{ source, amount, currency, purpose, chargeBearer, startDate },
      serviceType: getServiceType(type),
      finTxnNo: transferInfo.financialTxnNumber,
      to: destination,
      orderType: startDate ? PAY_LATER : undefined,
    })
    if (type === TransferType.WITHIN_CIF) send(body)
    else
      sendWithCode(body, {
        header: { headerText: getHeaderText(t, type) },
        ...codeForTransfer({ source, amount, currency, payee: summary.to?.name }),
      })
  }
  return (
    <ReviewPage
      progress={1}
      summary={summary}
      starts={startDate}
      price={price}
      unconfirmed={unconfirmed}
      action={{ onPress: confirm, loading: waiting }}
    >
      <TncCallout tncType={getTncServiceType(type, destination.bankCountryISO)} />
    </ReviewPage>
  )
}
