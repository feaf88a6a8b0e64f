import { describeSource } from '@/core/journey/sources'
import type { Summary } from '@/core/journey/summary'
import { maskNumber } from '@/core/utils/masks'
import { CreditCardPaymentType, type PaymentParams } from './types'

export const summaryOf = ({ payableAmount, debitAccount, ...payee }: PaymentParams): Summary => ({
  amount: payableAmount,
  currency: 'AED',
  from: describeSource(debitAccount),
  to:
    payee.type === CreditCardPaymentType.WITHIN_OWN_CARDS
      ? describeSource(payee.cardForPayment)
      : {
          name: payee.cardForPayment.nickname,
          identifier: maskNumber(payee.cardForPayment.maskedCardNumber ?? payee.cardForPayment.accountNumber),
        },
})
