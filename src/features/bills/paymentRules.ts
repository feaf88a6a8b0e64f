import { amountProblem, type AmountRules } from '@/core/journey/amountRules'
import { isCardSource } from '@/core/journey/sources'
import type { PaymentSource } from '@/core/state/paymentSource'
import { BeneficiaryStatus } from '@/features/beneficiaries/shared/vocabulary'
import { BILL_CURRENCY, BillType, canDetectBill, isPostpaid, minMaxType } from './billerCodes'
import { isPartialPaymentAllowed } from './billerLookups'
import { billers } from './billers'
import type { BillBeneficiary, BillerAccount, BillerService, BillLimits, BillPayment, DetectedBill } from './types'

/** The words by which the bank keeps a saved biller or card from being paid. Of an active one it may say nothing. */
const NOT_YET: unknown[] = [BeneficiaryStatus.IN_COOLING_PERIOD, BeneficiaryStatus.DRAFT, BeneficiaryStatus.INACTIVE]
export const isPayable = ({ status }: Pick<BillBeneficiary, 'status'>) => !NOT_YET.includes(status)

const numberOf = (value: number | string | undefined) => Number(value) || undefined

/** How a biller may be paid. What its record doesn't forbid is allowed; the bank has the last word. */
export function billerPaymentRules(code: string, service?: BillerService) {
  const isPostpaidType = isPostpaid(code)
  return {
    isPostpaidType,
    hasBillPresentment: canDetectBill(code),
    isFractionsAllowed: service?.partialPayment ?? true,
    isExcessPaymentAllowed: service?.overPayment ?? true,
    /** A bill that is paid as it stands, or not at all. */
    postpaidWithNoCustomPayment: isPostpaidType && !isPartialPaymentAllowed(service),
    minAmount: numberOf(service?.minAmount),
    maxAmount: numberOf(service?.maxAmount),
    multiplesAllowedByBiller: numberOf(service?.multipleOf),
  }
}
export type PaymentRules = ReturnType<typeof billerPaymentRules>

/** The amount of a detected bill that counts for its biller. */
export const detectedAmount = (code: string, bill: DetectedBill) =>
  isPostpaid(code)
    ? { kind: minMaxType.OUTSTANDING_DUE_AMOUNT, amount: bill.dueAmount }
    : { kind: minMaxType.AVAILABLE_BALANCE_AMOUNT, amount: bill.balanceAmount }

/**
 * A prepaid account can always be topped up, an empty one most of all. Of a bill that comes without its amount nobody
 * knows that it is paid: the customer may tell how much, where the biller takes any amount.
 */
export const canBePaid = (rules: PaymentRules, { dueAmount }: DetectedBill) =>
  !rules.isPostpaidType ||
  (dueAmount ?? 0) > 0 ||
  (!rules.postpaidWithNoCustomPayment && (dueAmount === undefined || rules.isExcessPaymentAllowed))

const lowest = (...amounts: (number | undefined)[]) => {
  const known = amounts.filter((amount) => amount !== undefined)
  return known.length ? Math.min(...known) : undefined
}

/** The biller's rules, the bill and what is left of the customer's limit, as the rules of the amount field. */
export function amountRulesOf(rules: PaymentRules, { dueAmount = 0 }: DetectedBill, limits?: BillLimits | null) {
  const due = rules.isPostpaidType && dueAmount > 0 ? dueAmount : undefined
  const left = limits?.currentAvailableAmount
  const amountRules: AmountRules & { min?: number; max?: number } = rules.postpaidWithNoCustomPayment
    ? { currency: BILL_CURRENCY, min: due, max: lowest(due, left) }
    : {
        currency: BILL_CURRENCY,
        decimals: rules.isFractionsAllowed ? undefined : 0,
        multipleOf: rules.multiplesAllowedByBiller,
        // A small bill can be settled, whatever the least payment is.
        min: rules.minAmount && lowest(rules.minAmount, due),
        max: lowest(rules.maxAmount, left, rules.isExcessPaymentAllowed ? undefined : due),
      }
  return amountRules
}

/** Which of the customer's limits leaves no payment to make. */
export function exceededLimit({ min = 0, max }: ReturnType<typeof amountRulesOf>, limits?: BillLimits | null) {
  if (limits?.currentAvailableCount === 0) return 'count'
  return max !== undefined && (max <= 0 || max < min) ? 'amount' : undefined
}

export const hasPreSelectedAmounts = (code: string) => billers[code]?.hasPreSelectedAmounts ?? false

export const presetAmounts = (code: string, rules: AmountRules) =>
  hasPreSelectedAmounts(code)
    ? [25, 50, 100, 200, 500].filter((one) => !amountProblem(String(one), rules)).slice(0, 4)
    : []

/** A payment as the customer has prepared it. */
export type ReviewData = {
  account: BillerAccount
  amount: number
  billRefNo?: string
  /** What was due when the customer chose the amount. */
  dueAmount?: number
}

export function paymentOf({ account, amount, billRefNo }: ReviewData, source: PaymentSource): BillPayment {
  const { serviceTypeCode, accountNumber, salikPinCode, dpPublicKeyIndex, dpRandomNumber } = account
  const isCardType = isCardSource(source)
  return {
    consumerId: accountNumber,
    billerType: serviceTypeCode,
    paymentMode: isCardType ? 'CARD' : 'ACCOUNT',
    paidAmount: amount,
    debitAccountNo: (isCardType ? source.encryptedCardNumber : source.accountNumber) ?? '',
    ...(billRefNo && { billRefNo }),
    ...(serviceTypeCode === BillType.RTA_SALIK && { checkDigit: salikPinCode, dpPublicKeyIndex, dpRandomNumber }),
  }
}
