import type { PaymentSource } from '@/core/state/paymentSource'
import type { BillBeneficiary } from '@/features/bills/types'
import type { AnyCard } from '../shared/card'

export const CreditCardPaymentType = {
  WITHIN_OWN_CARDS: 'WITHIN_OWN_CARDS',
  WITHIN_OTHER_CARDS: 'WITHIN_OTHER_CARDS',
  OTHER_BANK_CARDS: 'OTHER_BANK_CARDS',
} as const

export type OwnCardPayee = { type: 'WITHIN_OWN_CARDS'; cardForPayment: AnyCard }
export type CardPayee =
  OwnCardPayee | { type: 'WITHIN_OTHER_CARDS' | 'OTHER_BANK_CARDS'; cardForPayment: BillBeneficiary }

export const cardIdOf = (payee: CardPayee) =>
  payee.type === CreditCardPaymentType.WITHIN_OWN_CARDS
    ? payee.cardForPayment.encryptedCardNumber
    : payee.cardForPayment.id

export type PaymentParams = CardPayee & {
  payableAmount: number
  debitAccount: PaymentSource & { branch?: string }
  /** True if another journey needs the account to be empty, and continues after this payment. */
  isEmptying?: boolean
}
