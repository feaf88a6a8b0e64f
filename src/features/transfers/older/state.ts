import { Endpoints } from '@/core/network/endpoints'
import { fillPath, get, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineRead, listIn } from '@/core/state/defineRequest'
import { type Beneficiary, QRCountry } from '@/features/beneficiaries/shared/vocabulary'
import { followsBeneficiaries } from '@/features/beneficiaries/state'
import { selectionOf } from '../flow/state'
import type { AccountChoice, PaymentSourceSelection, TransferQuote } from '../flow/types'
import { defineTransfer } from '../shared/transferRequest'
import type { ChargeBearer, Purpose } from '../shared/vocabulary'
import type { LimitsAnswer } from './checkLimits'

/** The data collected by the steps, which each passes to the next. */
export type TransferInfo = AccountChoice & { type: string }
export type WithAmount = TransferInfo & {
  /** The received amount in `currency`, and its price in the source's currency if the rate is known. */
  amount: number
  currency: string
  sourceAmount?: number
}
export type Charges = Pick<TransferQuote, 'chargesByBearer'>
export type ReadyTransfer = WithAmount & {
  startDate?: string
  purpose?: Purpose
  chargeBearer?: ChargeBearer
  /** The quoted charges, if there are any. */
  quote?: Charges
}

export const fetchMoneyTransferSourceAccounts = defineRead<{ type: string }, PaymentSourceSelection>(
  'FETCH_MONEY_TRANSFER_SOURCE_ACCOUNTS',
  ({ type }) => get(fillPath(Endpoints.MONEY_TRANSFER_SOURCE_ENDPOINT, { type: type.toLowerCase() })),
  { response: selectionOf, showsMoney: true },
)

export const fetchBeneficiaries = followsBeneficiaries(
  defineRead<{ type: string; status: string }, Beneficiary[]>('FETCH_VELMORA_BENEFICIARIES', ({ type, status }) =>
    get(fillPath(Endpoints.MONEY_TRANSFER_BENEFICIARIES_ENDPOINT, { type, activationStatus: status })),
  ),
)

export const fetchBeneficiaryCurrency = defineRead<{ beneficiaryId: string }, Pick<Beneficiary, 'currency'>>(
  'FETCH_BENEFICIARY_CURRENCY',
  (beneficiary) => get(fillPath(Endpoints.BILL_PAYMENT_DETECTION_ENDPOINT, beneficiary)),
)

/** Whether an amount of dirhams fits a service's limits. */
export const fetchLimitsInfo = defineRead<{ serviceTypeCode: string; amount: number }, LimitsAnswer>(
  'FETCH_LIMIT',
  ({ serviceTypeCode, amount }) => get(fillPath(Endpoints.LIMITS_ENDPOINT, { serviceTypeCode, amountInAED: amount })),
  { needsData: true, types: { failure: 'FETCH_LIMITS_FAILURE' } },
)

export const getQuickRemitType = (country?: string) =>
  !country || country === QRCountry.IN || country === QRCountry.PK ? country : 'INSTAREM'

export const fetchPurposeOfPayment = defineRead<{ type: string; country?: string; customerType?: string }, Purpose[]>(
  'FETCH_MONEY_TRANSFER_PURPOSE',
  ({ type, country, customerType = 'I' }) =>
    get(
      fillPath(Endpoints.MONEY_TRANSFER_PURPOSE_OF_PAYMENT_ENDPOINT, {
        transferType: type,
        qrTypeParam: getQuickRemitType(country),
        customerTypeParam: customerType,
      }),
    ),
  { response: listIn },
)

type ChargesQuery = Record<
  'customerAccountNo' | 'transactionCurrency' | 'accountCurrency' | 'transactionAmount' | 'beneficiaryId',
  string
>

/** The charges of a quick remit. */
export const fetchChargesQT = defineRead<ChargesQuery, Charges>(
  'FETCH_MONEY_TRANSFER_CHARGES_QT',
  (query) => post(Endpoints.MONEY_TRANSFER_CHARGES_QT_ENDPOINT, query),
  { needsData: false },
)

const priceOf = ({ source, amount, currency }: WithAmount) => ({
  accountCurrency: source.currency ?? '',
  transactionCurrency: currency,
  transactionAmount: String(amount),
})
const payerOf = ({ source }: WithAmount) => source.encryptedCardNumber ?? source.accountNumber ?? ''

/** The payload for the charges of a transfer to another bank. */
export const quotePayloadOf = (transfer: WithAmount) => ({
  accountNumber: payerOf(transfer),
  ...priceOf(transfer),
  transactionType: transfer.type,
})

/** The same for a quick remit. */
export const chargesPayloadOf = (transfer: WithAmount): ChargesQuery => ({
  customerAccountNo: payerOf(transfer),
  ...priceOf(transfer),
  beneficiaryId: transfer.destination.id ?? '',
})

export const fetchMoneyTransferInitiateTransfer = defineTransfer('FETCH_MONEY_TRANSFER_INITIATE_TRANSFER')

export const velmora = combineReducers({
  source: fetchMoneyTransferSourceAccounts.reducer,
  beneficiaries: fetchBeneficiaries.reducer,
  makeTransfer: fetchMoneyTransferInitiateTransfer.reducer,
  qtCharges: fetchChargesQT.reducer,
  benefiicaryCurrency: fetchBeneficiaryCurrency.reducer,
  purposeOfPayment: fetchPurposeOfPayment.reducer,
})
