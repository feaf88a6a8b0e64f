import { ClickEventCodes } from '@/core/analytics/clickEvents'
import { reportClick } from '@/core/analytics/reportClick'
import { navigate } from '@/core/navigation/navigationService'
import {
  ROUTE_BENEFICIARY_UPDATE_UTILITY,
  ROUTE_BILLPAYMENTS_AMOUNT_ENTRY,
  ROUTE_CARD_OTHER_BANK_CARD_BENE_ADD,
  ROUTE_CARD_PAYMENT_OTHER_CC_PAYMENT_DETAILS,
  ROUTE_CARD_PAYMENT_WITHIN_VELMORA_CARD_SELECTION,
} from '@/core/navigation/routeNames'
import { BottomNavs } from '@/core/navigation/bottomNavs'
import { CardBiller, isCardBiller } from './billerCodes'
import type { ScreenType } from './routes'
import type { BillBeneficiary, BillerAccount } from './types'

/** Opens the next step for a selected biller or beneficiary. Cards have their own payment journey. */

export function handleNavigation(serviceType: string, screenType?: ScreenType) {
  reportClick(`${ClickEventCodes.BILL_PAYMENT_SELECTION}${serviceType}`)
  if (serviceType === CardBiller.CCP) navigate(ROUTE_CARD_PAYMENT_WITHIN_VELMORA_CARD_SELECTION)
  else if (serviceType === CardBiller.PMTO) navigate(ROUTE_CARD_OTHER_BANK_CARD_BENE_ADD)
  else navigate(ROUTE_BENEFICIARY_UPDATE_UTILITY, { billType: { serviceType }, screenType })
}

/** The biller is always that of the account. */
export const navigateToAmountEntry = (beneData: BillerAccount) =>
  navigate(ROUTE_BILLPAYMENTS_AMOUNT_ENTRY, { beneDetails: { beneData } })

export function navigateBeneToBillPayWithDetails(beneficiary: BillBeneficiary) {
  if (isCardBiller(beneficiary.serviceTypeCode)) navigate(ROUTE_CARD_PAYMENT_OTHER_CC_PAYMENT_DETAILS, { beneficiary })
  else navigateToAmountEntry(beneficiary)
}

/** Closes a payment, and opens the payments tab. */
export const resetBillPayments = () => navigate(BottomNavs.Payments)
