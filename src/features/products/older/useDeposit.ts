import { useAppSelector } from '@/core/state/useAppSelector'
import { type Amount, getCurrencyFormattedString } from '@/core/utils/amounts'
import { type DateInput, getFormattedDate } from '@/core/utils/dates'

type Deposit = {
  assetCode?: string
  dealReferenceNumber?: string
  currency?: string
  availableBalance?: Amount
  depositAmount?: Amount
  maturityAmount?: Amount
  maturityDate?: DateInput
}

/** The selected deposit, formatted for display. */
export function useDeposit() {
  const deposit: Deposit = useAppSelector((state) => state.products.deposit.selected) ?? {}
  const amount = (value: Amount) => getCurrencyFormattedString(value, deposit.currency)
  return {
    assetCode: deposit.assetCode,
    dealReferenceNumber: deposit.dealReferenceNumber,
    availableBalance: amount(deposit.availableBalance),
    depositAmount: amount(deposit.depositAmount),
    maturityAmount: amount(deposit.maturityAmount),
    maturityDate: getFormattedDate(deposit.maturityDate),
  }
}
