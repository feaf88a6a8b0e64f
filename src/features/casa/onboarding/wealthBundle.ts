import type { RootState } from '@/core/app/rootReducer'
import { defineAction } from '@/core/state/requestState'

type Selection<Item> = { selectedItem?: Item | null }
type WealthBundle = {
  wealthClientNTB?: Selection<{ isNTBWealthJourney?: boolean; casaAccountCreated?: boolean }>
  selectedProducts?: Selection<{ activeProducts?: string[] }>
}

/** Whether the start-investing journey waits for this account, and with which products. */
export function wealthBundleSelector(state: RootState) {
  const { wealthClientNTB, selectedProducts } = (state as { wealthBundle?: WealthBundle }).wealthBundle ?? {}
  const { isNTBWealthJourney = false, casaAccountCreated = false } = wealthClientNTB?.selectedItem ?? {}
  return {
    isNTBWealthJourney,
    isAwaited: isNTBWealthJourney && !casaAccountCreated,
    userSelectedProducts: selectedProducts?.selectedItem?.activeProducts,
  }
}

export const eligibilityTokenRequest = defineAction<{ data: { userSelectedProducts: string[] } }>(
  'WEALTH_GET_ELIGIBILITY_CHECK_REQUEST',
)
