import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useFreshRead } from '@/core/state/useFreshRead'
import { useRead } from '@/core/state/useRead'
import { canDetectBill } from './billerCodes'
import { getBillerData } from './billerLookups'
import { billerPaymentRules } from './paymentRules'
import { billDetection, billPaymentBeneficiaries, limitForBP, serviceTypes } from './state'
import type { BillerAccount } from './types'

/** The billers that the customer may see. They are asked for when they are not there yet, or with `fetchOnLoad`. */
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

/** The rules of paying a biller, once the billers are there. */
export function useBillerPaymentRules(code: string) {
  const { response, ...read } = useBillers()
  return { ...read, response: response && billerPaymentRules(code, getBillerData(response.rawServiceTypes, code)) }
}

/** The saved billers and cards; those of the last answer stand in while they are asked for again. */
export function useBillBeneficiaries() {
  const read = useFreshRead(billPaymentBeneficiaries)
  const known = useAppSelector((state) => state.beneficiaries.billpayment.manage.myBeneficiaries.beneficiaries)
  return { ...read, response: known ?? read.response }
}

/** Only what names the account travels, so that a new nickname asks nothing anew. */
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
 * What is due on an account, or left there. Most prepaid ones tell nothing and are topped up all the same: theirs is then
 * an empty bill.
 */
export function useBillDetection(account: BillerAccount, options?: { onError: () => void; onUnheard: () => void }) {
  const tellsBill = canDetectBill(account.serviceTypeCode)
  const read = useRead(billDetection, billOf(account), tellsBill ? options : undefined)
  return tellsBill || read.loading ? read : { ...read, response: read.response ?? {}, error: null }
}

/** How often, and how much, the account can still be paid today. */
export const useBillPaymentLimits = ({ serviceTypeCode, id }: BillerAccount) =>
  useRead(limitForBP, { beneficiaryTypeCode: serviceTypeCode, beneficiaryId: id })
