import { useDispatch } from 'react-redux'
import { newestOf } from '@/core/journey/sources'
import { finishJourneyAt } from '@/core/navigation/navigationService'
import { useAppSelector } from '@/core/state/useAppSelector'
import { BottomNavs } from '@/core/navigation/bottomNavs'
import { clearPromo, selectAccountClear, selectAmountClear } from './state'
import type { AccountSelection } from './types'

const nothing: AccountSelection = {}

/** The customer's choices in the steps so far. */
export function useTransferSelections() {
  const { account, amount } = useAppSelector((state) => state.beneficiaries.moneyTransfer.interactions)
  const chosen = account.info.selectedItem ?? nothing
  const { response: sources } = account.chooseAccount
  const accInfo = chosen.source ? { ...chosen, source: newestOf(chosen.source, sources?.source.accounts) } : chosen
  return {
    accInfo,
    amtInfo: amount.info.selectedItem,
    promo: amount.promo.info.selectedItem,
    type: accInfo.serviceTypeCode ?? '',
    qrCountryCode: accInfo.country?.code ?? '',
    backToTransfers: () => finishJourneyAt(accInfo.landing ?? BottomNavs.Transfers),
  }
}

/**
 * Later choices are cleared when an earlier step is completed, not when a step closes: closing screens still show them.
 */
export function useTransferStepReset() {
  const dispatch = useDispatch()
  const clearAmt = () => {
    dispatch(clearPromo())
    dispatch(selectAmountClear())
  }
  const clearAll = () => {
    dispatch(selectAccountClear())
    clearAmt()
  }
  return { clearAmt, clearAll }
}
