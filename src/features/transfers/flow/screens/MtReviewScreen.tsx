import { useTranslation } from 'react-i18next'
import { rules, SelectField, TextField, useForm } from '@/core/components'
import { ReviewList } from '@/core/journey/ReviewList'
import { ReviewPage } from '@/core/journey/ReviewPage'
import type { ReviewRows, Summary } from '@/core/journey/summary'
import { usePrice } from '@/core/journey/usePrice'
import { ROUTE_MT_TRANSACTION_AMOUNT } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { useIsAwaited } from '@/core/state/useIsAwaited'
import { TransferType } from '@/features/beneficiaries/shared/vocabulary'
import { getPaymentCharges, purposeId, purposeText } from '../../shared/choices'
import { heldRows } from '../../shared/heldRows'
import { getTncServiceType } from '../../shared/terms'
import { buildTransferRequest } from '../../shared/transferRequest'
import { ChargeBearer } from '../../shared/vocabulary'
import '../../texts'
import { chargesIn, isEligibleForExchange, isShort, payeeOf, quoteRequestOf } from '../amount'
import { FxDealBanner } from '../components/FxDealBanner'
import { PurposeOfPaymentSelect } from '../components/PurposeOfPaymentSelect'
import { useStepHeader } from '../components/StepHeader'
import { ExchangeInfo, InfoNote, plainText, TncCallout } from '../components/notes'
import { getPromoProps } from '../components/promos'
import { debitOf, partiesOf, priceRowsOf } from '../review'
import { exchangeRequest } from '../state'
import { getServiceType, isExternal, isInAnyCurrency } from '../transferStepHelpers'
import type { AccountChoice, AmountRecord } from '../types'
import { usePayment } from '../usePayment'
import { useReceivedRows } from '../useReceivedRows'
import { useTransferSelections } from '../useTransferSelections'

export default function MtReviewScreen() {
  const { accInfo, amtInfo } = useTransferSelections()
  const { source, destination, financialTxnNumber = '' } = accInfo
  return source && destination && amtInfo && <Review {...{ source, destination, financialTxnNumber, amtInfo }} />
}

function Review({
  source,
  destination,
  financialTxnNumber,
  amtInfo: entered,
}: AccountChoice & { amtInfo: AmountRecord }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { type, qrCountryCode, accInfo, promo } = useTransferSelections()
  const { transactionAmount, transactionCurrency, fxDeal } = entered
  const price = usePrice(
    exchangeRequest,
    quoteRequestOf(accInfo, { amount: String(transactionAmount), currency: transactionCurrency, fxDeal }),
    chargesIn(source.currency, transactionCurrency),
    {
      skip: !isEligibleForExchange(accInfo, transactionCurrency),
      known: entered.data,
      changed: t('moneyTransfer.review.charge.changed'),
    },
  )
  const quote = price.response ?? entered.data
  const amtInfo = { ...entered, data: quote }
  const isQuickRemit = type === TransferType.QUICK_REMIT
  const needsBearer = isExternal(type)
  const needsPurpose = (needsBearer || isQuickRemit) && Boolean(quote.purposeCodesList?.length)

  const purposeOf = (id: string) => quote.purposeCodesList?.find((one) => purposeId(one) === id)
  const balanceError = (bearer?: ChargeBearer) =>
    isShort(source, debitOf(amtInfo, bearer)) && t('moneyTransfer.error.insufficientBal')
  const form = useForm(
    { chargeBearer: undefined as ChargeBearer | undefined, paidFor: '', note: '' },
    {
      chargeBearer: needsBearer ? [rules.required(), balanceError] : [],
      // The purpose that was chosen earlier may not be offered any more.
      paidFor: (id) => needsPurpose && !purposeOf(id) && t('kit.required'),
      note: plainText(t),
    },
    { keeps: payeeOf(accInfo) },
  )
  const { chargeBearer, paidFor, note } = form.values
  const purpose = purposeOf(paidFor)

  const received = useReceivedRows(type, destination, amtInfo)
  // Nobody confirms before the rate is shown, unless it can't be loaded or takes too long.
  const isRateAwaited = useIsAwaited(received.some((row) => row && !row.value))

  const head = { amount: transactionAmount, currency: transactionCurrency, ...partiesOf({ source, destination }, t) }
  const rowsWith = (received: ReviewRows) => [
    ...priceRowsOf(accInfo, amtInfo, chargeBearer, t, Boolean(promo)),
    ...received,
    { label: t('moneyTransfer.review.finalBene'), value: accInfo.finalBene },
  ]
  // Quotes don't include the promotion.
  const promoRow = (note: string) =>
    promo && { label: t('moneyTransfer.account.promoCode.appliedSubtitle'), value: getPromoProps(promo).code, note }
  const page = t(`moneyTransfers.${TransferType.QRDASHBOARD}`)
  const summary: Summary = {
    ...head,
    rows: [
      ...rowsWith(received),
      promoRow(t('moneyTransfer.account.promoCode.whatWasTaken', { page })),
      { label: t('moneyTransfer.paymentFor'), value: purposeText(purpose, t) },
    ],
  }
  const isCharged = needsBearer ? chargeBearer !== ChargeBearer.RECIEVER : isQuickRemit
  const unconfirmed = isCharged && t('moneyTransfer.review.charge.unconfirmed')
  const { makePayment, loading } = usePayment(summary, () => !price.latest().isConfirmed && unconfirmed)
  const header = useStepHeader(3, loading)

  const getRequest = () => ({
    ...buildTransferRequest({
      serviceType: getServiceType(type),
      finTxnNo: financialTxnNumber,
      source,
      to: destination,
      amount: transactionAmount,
      currency: transactionCurrency,
      purpose,
      chargeBearer,
      paymentNote: note,
      dealNumber: fxDeal,
      promoCode: promo?.code,
      beneficiaryDetails: accInfo.finalBene ? { finalName: accInfo.finalBene } : undefined,
    }),
    ...(isQuickRemit && { gatewayType: price.latest().response?.gatewayType ?? '' }),
  })
  // Without the deal the rate changes, so the amount needs a new quote.
  const removeDeal = () => loading || navigation.popTo(ROUTE_MT_TRANSACTION_AMOUNT, { fxDeleted: true })

  return (
    <ReviewPage
      {...header}
      summary={{ ...head, caption: t('moneyTransfer.review.amount.creditLabel') }}
      problem={!needsBearer && balanceError()}
      price={price}
      unconfirmed={unconfirmed}
      submit={form.submit}
      action={{
        label: t('moneyTransfer.review.submit'),
        loading: loading || isRateAwaited,
        onPress: () => makePayment(getRequest()),
      }}
    >
      {!!fxDeal && (
        <FxDealBanner srcCurrency={source.currency} destCurrency={transactionCurrency} onRemove={removeDeal} />
      )}
      {needsBearer && (
        <SelectField
          label={t('moneyTransfer.review.charge.popuptitle')}
          options={getPaymentCharges(t)}
          {...form.choice('chargeBearer')}
          error={balanceError(chargeBearer) || form.errorOf('chargeBearer')}
        />
      )}
      {needsPurpose && <PurposeOfPaymentSelect purposes={quote.purposeCodesList} {...form.choice('paidFor')} />}
      <ReviewList rows={[...rowsWith(heldRows(received)), promoRow(t('moneyTransfer.account.promoCode.isChecked'))]} />
      {(isQuickRemit || isInAnyCurrency(type) || transactionCurrency !== source.currency || received.length > 0) && (
        <ExchangeInfo />
      )}
      {!isQuickRemit && (
        <TextField
          label={t('moneyTransfer.review.additionalDetails.label')}
          tip={t('moneyTransfer.review.additionalDetails.tip')}
          maxLength={needsBearer ? 75 : 50}
          charCount={needsBearer ? 75 : undefined}
          {...form.text('note')}
          error={plainText(t)(note, undefined) || false}
        />
      )}
      {type === TransferType.LOCAL && <InfoNote section="moneyTransfer.amountSelection.banner" />}
      <TncCallout tncType={getTncServiceType(type, qrCountryCode)} />
    </ReviewPage>
  )
}
