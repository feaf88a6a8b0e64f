import { encryptNumbers } from '@/core/crypto/encryptNumbers'
import { Endpoints } from '@/core/network/endpoints'
import { fillPath, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder } from '@/core/state/defineRequest'
import type { BillBeneficiary } from '@/features/bills/types'
import { beneficiaryReads, refusalCodes } from '@/features/beneficiaries/state'
import { transferReads } from '@/features/products/shared/transferReads'
import { CreditCardPaymentType, type PaymentParams } from './types'

/** Payments to this bank's cards and to other banks' cards have different endpoints and field names. */
export function prepareDataForFinalAPI({ payableAmount, debitAccount, ...payee }: PaymentParams) {
  const { accountNumber: debitAccountNumber, branch } = debitAccount
  const within = {
    serviceType: 'UNKNOWN_credit_card_payment_service_type',
    paidAmount: payableAmount,
    debitAccountNumber,
    branch,
  }
  if (payee.type === CreditCardPaymentType.WITHIN_OWN_CARDS) {
    const {
      encryptedCardNumber,
      plasticTypeDescription,
      cardDescription = plasticTypeDescription,
    } = payee.cardForPayment
    return { cardNumber: encryptedCardNumber, ...within, ownAccount: true, cardName: cardDescription }
  }
  const { id, accountNumber, swiftCode = '', fullName, nickname } = payee.cardForPayment
  if (payee.type === CreditCardPaymentType.WITHIN_OTHER_CARDS)
    return { beneficiaryId: id, ...within, ownAccount: false, cardName: nickname }
  return {
    creditAccountNumber: accountNumber,
    awInstBICCode: swiftCode,
    creditBenName: fullName,
    amount: payableAmount,
    debitAccountNumber,
    debitTransferBranch: branch,
    debitCurrency: 'AED',
    beneficiaryId: id,
    cardName: 'Other Bank Card',
  }
}

export const ccBookPayment = defineOrder<PaymentParams, { referenceNo?: string }>(
  'CARD_BOOK_PAYMENT',
  (paymentParams) => {
    const body = prepareDataForFinalAPI(paymentParams)
    const paymentDestination = 'awInstBICCode' in body ? 'other' : 'velmora'
    return post(fillPath(Endpoints.CARD_PAYMENT_BOOK_ENDPOINT, { paymentDestination }), body)
  },
  { needsData: true, refreshes: transferReads },
)

type NewCardBeneficiary = Record<'serviceTypeCode' | 'accountNumber' | 'nickname' | 'fullName', string> & {
  swiftCode?: string
  bankName?: string
}

/** Saves another person's card as a draft, which is then activated with a one-time password. */
export const ccAddBeneVelmoraOther = defineOrder<NewCardBeneficiary, BillBeneficiary>(
  'CARD_ADD_BENE_VELMORA_OTHER',
  async (card) => {
    const number = await encryptNumbers({ accountNumber: card.accountNumber })
    return post(Endpoints.ADD_EDIT_BENEFICIARY_ENDPOINT, { ...card, ...number })
  },
  {
    needsData: true,
    // The activation needs the id.
    response: ({ data }: { data?: BillBeneficiary }) => (data?.id ? data : undefined),
    codes: refusalCodes,
    refreshes: beneficiaryReads,
  },
)

export const ccPayment = combineReducers({ ccBookPayment: ccBookPayment.reducer })
