import { isCardSource, type Source } from '@/core/journey/sources'
import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { defineOrder } from '@/core/state/defineRequest'
import type { FamilyTypes } from '@/core/state/requestState'
import { getOtpMessagePayload, OtpSourcePaymentType, OtpTransactionType } from '@/core/utils/otpMessage'
import { TransferType } from '@/features/beneficiaries/shared/vocabulary'
import { transferReads } from '@/features/products/shared/transferReads'
import {
  OTP_REQUIRED_ERROR_CODE,
  type Purpose,
  QrPaymentStatus,
  type TransferRequest,
  type TransferResult,
} from './vocabulary'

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

/** The payload of a transfer from the customer's choices. */
export function buildTransferRequest({ source, to, amount, purpose, ...rest }: Parts): TransferRequest {
  return getValidObject({
    ...rest,
    ...purpose,
    // Who pays the charges is the customer's choice. The purpose's other fields override the payload.
    ...(rest.chargeBearer && { chargeBearer: rest.chargeBearer }),
    fromAccount: source.encryptedCardNumber ?? source.accountNumber ?? '',
    ...(rest.serviceType === TransferType.WITHIN_CIF ? { toAccount: to.accountNumber } : { beneficiaryId: to.id }),
    amount: String(Number(amount)),
    paymentNote: rest.paymentNote?.trim(),
  })
}

type Confirmed = { source?: Source; amount: string | number; currency: string; payee?: string }

/** Adds the amount and the payee to the message with the code, so that the customer sees what it confirms. */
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

/**
 * The status of a transfer. Only `REJECTED` is a refusal. A missing or unknown status means that the order was
 * accepted.
 */
export const statusOf = ({ status }: TransferResult) =>
  Object.values(QrPaymentStatus).find((known) => known === status) ?? QrPaymentStatus.COMPLETED

/**
 * Defines a journey's order for a transfer. If the partner declines a quick remit, the response is a success with the
 * status `REJECTED`. With `needsData`, a response without data marks the order as lost.
 */
export const defineTransfer = (name: string, types?: FamilyTypes, needsData = false) =>
  defineOrder<TransferRequest, TransferResult>(
    name,
    ({ serviceType, ...rest }) =>
      serviceType === TransferType.QUICK_REMIT
        ? post(Endpoints.MONEY_TRANSFER_INITIATE_TRANSFER_QR_ENDPOINT, rest)
        : post(Endpoints.MONEY_TRANSFER_INITIATE_TRANSFER_ENDPOINT, { serviceType, ...rest }),
    { types, needsData, codes: [OTP_REQUIRED_ERROR_CODE], refreshes: transferReads },
  )
