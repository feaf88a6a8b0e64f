import { amountProblem, type AmountRules } from '@/core/journey/amountRules'
import { isCardSource } from '@/core/journey/sources'
import type { PaymentSource } from '@/core/state/paymentSource'
import { BeneficiaryStatus } from '@/features/beneficiaries/shared/vocabulary'
import { BILL_CURRENCY, BillType, canDetectBill, isPostpaid, minMaxType } from './billerCodes'
import { isPartialPaymentAllowed } from './billerLookups'
import { billers } from './billers'
import type { BillBeneficiary, BillerAccount, BillerService, BillLimits, BillPayment, DetectedBill } from './types'

/** The statuses of saved billers and cards that can't be paid yet. Active ones may have no status. */
const NOT_YET: unknown[] = [BeneficiaryStatus.IN_COOLING_PERIOD, BeneficiaryStatus.DRAFT, BeneficiaryStatus.INACTIVE]
export const isPayable = ({ status }: Pick<BillBeneficiary, 'status'>) => !NOT_YET.includes(status)

const numberOf = (value: number | string | undefined) => Number(value) || undefined

/** The payment rules of a biller. What its record doesn't forbid is allowed, and the bank checks it. */
export function billerPaymentRules(code: string, service?: BillerService) {
  const isPostpaidType = isPostpaid(code)
  return {
    /** Without the biller's record, no text may say what the biller takes. */
    isKnown: Boolean(service),
    isPostpaidType,
    hasBillPresentment: canDetectBill(code),
    isFractionsAllowed: service?.partialPayment ?? true,
    isExcessPaymentAllowed: service?.overPayment ?? true,
    /** The bill can only be paid in full. */
    postpaidWithNoCustomPayment: isPostpaidType && !isPartialPaymentAllowed(service),
    minAmount: numberOf(service?.minAmount),
    maxAmount: numberOf(service?.maxAmount),
    multiplesAllowedByBiller: numberOf(service?.multipleOf),
  }
}
export type PaymentRules = ReturnType<typeof billerPaymentRules>

/** The relevant amount of a detected bill. */
export const detectedAmount = (code: string, bill: DetectedBill) =>
  isPostpaid(code)
    ? { kind: minMaxType.OUTSTANDING_DUE_AMOUNT, amount: bill.dueAmount }
    : { kind: minMaxType.AVAILABLE_BALANCE_AMOUNT, amount: bill.balanceAmount }

/**
 * A prepaid account can always be topped up. A bill without an amount may still be unpaid, so the customer can enter
 * one if the biller accepts any amount.
 */
export const canBePaid = (rules: PaymentRules, { dueAmount }: DetectedBill) =>
  !rules.isPostpaidType ||
  (dueAmount ?? 0) > 0 ||
  (!rules.postpaidWithNoCustomPayment && (dueAmount === undefined || rules.isExcessPaymentAllowed))

/** Whether the biller takes this amount for the bill. Unless the amount due is known, the bank decides. */
export const isAccepted = (rules: PaymentRules, bill: DetectedBill, amount: number) =>
  bill.dueAmount === undefined || (canBePaid(rules, bill) && !amountProblem(String(amount), amountRulesOf(rules, bill)))

const lowest = (...amounts: (number | undefined)[]) => {
  const known = amounts.filter((amount) => amount !== undefined)
  return known.length ? Math.min(...known) : undefined
}

/** Combines the biller's rules, the bill and the customer's remaining limit into rules for the amount field. */
export function amountRulesOf(rules: PaymentRules, { dueAmount = 0 }: DetectedBill, limits?: BillLimits | null) {
  const due = rules.isPostpaidType && dueAmount > 0 ? dueAmount : undefined
  const left = limits?.currentAvailableAmount
  const amountRules: AmountRules & { min?: number; max?: number } = rules.postpaidWithNoCustomPayment
    ? { currency: BILL_CURRENCY, min: due, max: lowest(due, left) }
    : {
        currency: BILL_CURRENCY,
        decimals: rules.isFractionsAllowed ? undefined : 0,
        multipleOf: rules.multiplesAllowedByBiller,
        // A bill below the minimum payment can still be paid in full.
        min: rules.minAmount && lowest(rules.minAmount, due),
        max: lowest(rules.maxAmount, left, rules.isExcessPaymentAllowed ? undefined : due),
      }
  return amountRules
}

/** Which of the customer's limits prevents any payment. */
export function exceededLimit({ min = 0, max }: ReturnType<typeof amountRulesOf>, limits?: BillLimits | null) {
  if (limits?.currentAvailableCount === 0) return 'count'
  return max !== undefined && (max <= 0 || max < min) ? 'amount' : undefined
}

export const hasPreSelectedAmounts = (code: string) => billers[code]?.hasPreSelectedAmounts ?? false

export const presetAmounts = (code: string, rules: AmountRules) =>
  hasPreSelectedAmounts(code)
    ? [25, 50, 100, 200, 500].filter((one) => !amountProblem(String(one), rules)).slice(0, 4)
    : []

/** A payment that is ready for the review. */
export type ReviewData = {
  account: BillerAccount
  amount: number
  billRefNo?: string
  /** What was due when the customer entered the amount. */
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
