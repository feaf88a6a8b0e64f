import { customToFixed, decimalsOf } from './amounts'

export const OtpTransactionType = { FUNDS_TRASFER: 'FUNDS_TRANSFER', CARDLESS_CASH: 'CARDLESS_CASH' } as const
export const OtpSourcePaymentType = { ACCOUNT: 'ACCOUNT', CARD: 'CARD' } as const

type Operation = {
  currency: string
  amount: number | string
  /** The account or card that the money comes from. */
  identifier: string
  transactionType: (typeof OtpTransactionType)[keyof typeof OtpTransactionType]
  source: (typeof OtpSourcePaymentType)[keyof typeof OtpSourcePaymentType]
  beneficiaryName?: string
}

/** The operation's details for the text message with the one-time password. */
export const getOtpMessagePayload = ({ amount, ...operation }: Operation) => ({
  ...operation,
  amount: customToFixed(amount, decimalsOf(operation.currency)),
})
