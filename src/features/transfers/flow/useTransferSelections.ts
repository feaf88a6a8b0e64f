import { useDispatch } from 'react-redux'
import { newestOf } from '@/core/journey/sources'
import { finishJourneyAt } from '@/core/navigation/navigationService'
import { useAppSelector } from '@/core/state/useAppSelector'
import { BottomNavs } from '@/core/navigation/bottomNavs'
import { clearPromo, selectAccountClear, selectAmountClear } from './state'
import type { AccountSelection } from './types'

const nothing: AccountSelection = {}

/** What the customer has chosen on the steps so far. */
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

/** A step forgets what was chosen after it when it is taken, not when it is left: screens slide out with their data. */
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
