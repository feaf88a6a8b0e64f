import { buildTransferRequest } from '../../shared/transferRequest'
import type { TransferSource } from '../../shared/vocabulary'
import { isVelmora } from '../moneyTransferConstants'
import { notesOf } from '../paymentNotes'
import type { ExchangeRateRequest, PaymentSchedule } from '../types'
import type { Transfer } from './transfer'

const whenOf = ({ type, transferDate, startDate, endDate, frequency }: PaymentSchedule) => ({
  orderType: type,
  startDate: transferDate ?? startDate,
  endDate,
  frequency,
})

/** The first day of a scheduled transfer. */
export const firstDayOf = ({ isNow, paymentSchedule }: Transfer) =>
  isNow ? undefined : whenOf(paymentSchedule).startDate

/** Source, payee, amount and days. The bank returns a verdict for each possible service type. */
export const getPaymentEligibilityRequestBody = ({
  source = {} as TransferSource,
  beneficiary,
  amount,
  currency,
  fxDeal,
  paymentSchedule,
}: Transfer) =>
  buildTransferRequest({
    serviceType: beneficiary?.serviceTypeCode,
    finTxnNo: '',
    source,
    to: beneficiary ?? {},
    amount,
    currency,
    dealNumber: fxDeal?.dealNumber,
    ...whenOf(paymentSchedule),
  })

/** A card uses the rate of the customer's account in the native currency. */
export const exchangeRateRequestOf = (
  { source, isCard, amount, currency, isLocalCurrency, fxDeal }: Transfer,
  nativeAccount?: TransferSource,
): ExchangeRateRequest => ({
  accountNumber: (isCard ? nativeAccount : source)?.accountNumber,
  accountCurrency: source?.currency ?? '',
  transactionCurrency: currency,
  transactionAmount: amount,
  dealNumber: fxDeal?.dealNumber,
  localCurrencyConversionRateRequired: isLocalCurrency ? undefined : 'Y',
})

/** Whether the customer can choose who pays the charges. */
export const hasChargeBearer = ({ beneficiary, isCard, isQrPayment }: Transfer) =>
  !isVelmora(beneficiary) && !isCard && !isQrPayment

export const chargeBearerOf = (transfer: Transfer) =>
  hasChargeBearer(transfer) ? transfer.selectedServiceCharge : undefined

export function getPayloads(transfer: Transfer, finTxnNo: string) {
  const { source, beneficiary, amount, currency, serviceType, paymentSchedule: schedule, promotion } = transfer
  const payload = buildTransferRequest({
    serviceType,
    finTxnNo,
    source: source ?? {},
    to: beneficiary ?? {},
    amount,
    currency,
    purpose: transfer.purpose,
    chargeBearer: chargeBearerOf(transfer),
    ...notesOf(transfer),
    sourceOfFund: transfer.needsSourceOfFund ? transfer.selectedSourceOfFund : undefined,
    dealNumber: transfer.fxDeal?.dealNumber,
    promoCode: promotion?.promoCode,
    ...whenOf(schedule),
    beneficiaryDetails: transfer.missingFieldValues,
  })
  return {
    payload,
    isOtpRequiredPayload: { ...getPaymentEligibilityRequestBody(transfer), serviceType },
    /** Contains no personal data of the sender or the payee. */
    moneyTranferEventData: {
      ServiceType: serviceType,
      SourceType: transfer.isCard ? 'CARD' : 'ACCOUNT',
      Currency: currency,
      Country: beneficiary?.bankCountryISO ?? '',
      PaymentType: schedule.type,
      PromoCode: promotion?.promoCode ?? '',
    },
  }
}
