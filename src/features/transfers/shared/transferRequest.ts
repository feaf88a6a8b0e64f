import { isCardSource, type Source } from '@/core/journey/sources'
import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { defineOrder } from '@/core/state/defineRequest'
import type { FamilyTypes } from '@/core/state/requestState'
import { getOtpMessagePayload, OtpSourcePaymentType, OtpTransactionType } from '@/core/utils/otpMessage'
import { TransferType } from '@/features/beneficiaries/shared/vocabulary'
import { transferReads } from '@/features/products/shared/transferReads'
import { type Purpose, QrPaymentStatus, type TransferRequest, type TransferResult } from './vocabulary'

/** A record without its empty texts and absent values. */
export const getValidObject = <Fields extends object>(record: Fields) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => (value ?? '') !== '')) as Fields

type Parts = Omit<TransferRequest, 'fromAccount' | 'toAccount' | 'beneficiaryId' | 'amount' | keyof Purpose> & {
  source: { accountNumber?: string; encryptedCardNumber?: string }
  /** The customer's own account for `WITHIN_CIF`, else a beneficiary. */
  to: { id?: string; accountNumber?: string }
  amount: string | number
  purpose?: Purpose
}

/** The body of a transfer from what the customer has chosen. */
export function buildTransferRequest({ source, to, amount, purpose, ...rest }: Parts): TransferRequest {
  return getValidObject({
    ...rest,
    ...purpose,
    fromAccount: source.encryptedCardNumber ?? source.accountNumber ?? '',
    ...(rest.serviceType === TransferType.WITHIN_CIF ? { toAccount: to.accountNumber } : { beneficiaryId: to.id }),
    amount: String(Number(amount)),
    paymentNote: rest.paymentNote?.trim(),
  })
}

type Confirmed = { source?: Source; amount: string | number; currency: string; payee?: string }

/** Has the message that brings the code say how much goes to whom: nobody is to confirm what they haven't seen. */
export const codeForTransfer = ({ source = {}, amount, currency, payee = '' }: Confirmed) => ({
  generateOtpEndpoint: Endpoints.POSTLOGIN_CUSTOM_OTP_GENERATE,
  generateOtpPayload: getOtpMessagePayload({
    currency,
    amount,
    identifier: source.accountNumber ?? source.cardNo ?? '',
    transactionType: OtpTransactionType.FUNDS_TRASFER,
    source: isCardSource(source) ? OtpSourcePaymentType.CARD : OtpSourcePaymentType.ACCOUNT,
    beneficiaryName: payee,
  }),
})

/** How a transfer stands. One word of the bank's is a no; without a word, or with one of its own, the order is taken. */
export const statusOf = ({ status }: TransferResult) =>
  Object.values(QrPaymentStatus).find((known) => known === status) ?? QrPaymentStatus.COMPLETED

/**
 * A journey's order for a transfer. A quick remit that the partner declines is answered, as `REJECTED`. With `needsData`
 * the bank has to tell of the transfer; else it may say no more than that it is made.
 */
export const defineTransfer = (name: string, types?: FamilyTypes, needsData = false) =>
  defineOrder<TransferRequest, TransferResult>(
    name,
    ({ serviceType, ...rest }) =>
      serviceType === TransferType.QUICK_REMIT
        ? post(Endpoints.MONEY_TRANSFER_INITIATE_TRANSFER_QR_ENDPOINT, rest)
        : post(Endpoints.MONEY_TRANSFER_INITIATE_TRANSFER_ENDPOINT, { serviceType, ...rest }),
    { types, needsData, refreshes: transferReads },
  )
