import type { Translate } from '@/core/i18n/textKeys'
import { describeSource } from '@/core/journey/sources'
import { costRows, type Summary } from '@/core/journey/summary'
import { isLimitError } from '@/core/network/errors'
import type { PaymentSource } from '@/core/state/paymentSource'
import type { ApiFailure } from '@/core/state/requestState'
import { BILL_CURRENCY, feeOf } from './billerCodes'
import { billerName } from './billerKits'
import { getIconInfo } from './imageMap'
import type { ReviewData } from './paymentRules'

export const getTitle = (t: Translate, isAdd: boolean) =>
  t(isAdd ? 'addBillPaymentBeneficiary.addNewbeneficiary' : 'myBillPayments.makeAPaymentTitle')

/** The total debit: the amount and the biller's fee. */
export const totalOf = ({ account, amount }: ReviewData) =>
  Math.round((amount + feeOf(account.serviceTypeCode, amount)) * 100) / 100

export function summaryOf(t: Translate, payment: ReviewData, source?: PaymentSource): Summary {
  const { account, amount, billRefNo } = payment
  const { serviceTypeCode: code, nickname, accountNumber } = account
  const fee = feeOf(code, amount)
  const costs = [
    { label: t('myBillPayments.billAmount'), amount },
    { label: t('myBillPayments.billerFee'), amount: fee },
  ]
  return {
    amount: totalOf(payment),
    currency: BILL_CURRENCY,
    from: source && describeSource(source),
    to: { name: nickname || billerName(t, code), identifier: accountNumber, icon: getIconInfo(code) },
    rows: [
      ...(fee ? costRows(BILL_CURRENCY, costs, t('myBillPayments.totalToPay')) : []),
      nickname && { label: t('myBillPayments.biller'), value: billerName(t, code) },
      { label: t('myBillPayments.billRefNo'), value: billRefNo },
    ],
  }
}

const textOf = (t: Translate, key: string) => t(`codes.apiCodes.billPayment.${key}`, { defaultValue: '' })

export const getLimitsErrorMessage = (t: Translate, code: string) => textOf(t, `limit.${code}`)

/** Whether a limit on all of the customer's payments is used up, not that of a biller. The app has a page for it. */
export const isGeneralLimit = (t: Translate, { errorCode }: ApiFailure) =>
  isLimitError(errorCode) && !getLimitsErrorMessage(t, errorCode ?? '')

/** The text for a refused payment. */
export const refusalText = (t: Translate, { errorCode }: ApiFailure) =>
  (errorCode && (getLimitsErrorMessage(t, errorCode) || textOf(t, errorCode))) || textOf(t, 'default')
