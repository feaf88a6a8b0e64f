import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useFreshRead } from '@/core/state/useFreshRead'
import { useRead } from '@/core/state/useRead'
import { canDetectBill, CardBiller } from './billerCodes'
import { getBillerData } from './billerLookups'
import { billerPaymentRules, isPayable } from './paymentRules'
import { billDetection, billPaymentBeneficiaries, limitForBP, serviceTypes } from './state'
import type { BillBeneficiary, BillerAccount } from './types'

/**
 * The billers that the customer is allowed to see. They are fetched if they aren't stored yet, or with `fetchOnLoad`.
 */
export function useBillers({ fetchOnLoad = false } = {}) {
  const { isActionRestricted } = useEntitlement()
  const landing = useAppSelector((state) => state.beneficiaries.billpayment.landing)
  const isKnown = Boolean(landing.rawServiceTypes)
  const restrictions = {
    isCCPRestrict: isActionRestricted(ActionKeys.VELMORA_CARDPAYMENTS_CCP_VIEW),
    isPMTORestrict: isActionRestricted(ActionKeys.OTHERBANK_CARDPAYMENTS_PMTO_VIEW),
  }
  const read = useRead(serviceTypes, restrictions, { skip: isKnown && !fetchOnLoad })
  return { ...read, response: isKnown ? landing : null }
}

/**
 * The payment rules of a biller, once the billers have loaded. If that fails, bills can only be paid in full, and the
 * bank checks whether the biller takes a top-up.
 */
export function useBillerPaymentRules(code: string) {
  const { response, loading } = useBillers()
  return response || !loading ? billerPaymentRules(code, getBillerData(response?.rawServiceTypes, code)) : undefined
}

/** The saved billers and cards. During a refetch, the last response is returned. */
export function useBillBeneficiaries() {
  const read = useFreshRead(billPaymentBeneficiaries)
  const known = useAppSelector((state) => state.beneficiaries.billpayment.manage.myBeneficiaries.beneficiaries)
  return { ...read, response: known ?? read.response }
}

const cardKeys: Record<string, string> = {
  [CardBiller.CCP]: ActionKeys.VELMORA_CARDPAYMENTS_CCP_VIEW,
  [CardBiller.PMTO]: ActionKeys.OTHERBANK_CARDPAYMENTS_PMTO_VIEW,
}

/** Whether a saved biller or card can be paid now. Those that the customer may not pay stay in the lists. */
export function useCanPay() {
  const { isActionRestricted } = useEntitlement()
  return (beneficiary: BillBeneficiary) =>
    isPayable(beneficiary) && !isActionRestricted(cardKeys[beneficiary.serviceTypeCode] ?? ActionKeys.BILLPAYMENTS_VIEW)
}

/** Contains only what identifies the account, so that a new nickname doesn't cause a refetch. */
export const billOf = ({
  id,
  serviceTypeCode,
  accountNumber,
  salikPinCode,
  dpPublicKeyIndex,
  dpRandomNumber,
}: BillerAccount): BillerAccount => ({
  id,
  serviceTypeCode,
  accountNumber,
  salikPinCode,
  dpPublicKeyIndex,
  dpRandomNumber,
})

/**
 * The amount due on an account, or its balance. The bank returns neither for most prepaid accounts. They can be topped
 * up anyway, so the response is an empty bill then.
 */
export function useBillDetection(account: BillerAccount, options?: { onError: () => void; onUnheard: () => void }) {
  const canDetect = canDetectBill(account.serviceTypeCode)
  const read = useRead(billDetection, billOf(account), canDetect ? options : undefined)
  return canDetect || read.loading ? read : { ...read, response: read.response ?? {}, error: null }
}

/** How often the account can still be paid today, and how much. */
export const useBillPaymentLimits = ({ serviceTypeCode, id }: BillerAccount) =>
  useRead(limitForBP, { beneficiaryTypeCode: serviceTypeCode, beneficiaryId: id })
