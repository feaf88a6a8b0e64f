import { useAppSelector } from '@/core/state/useAppSelector'

/** The accounts are what customers come for: whatever is out of sight waits until the bank has told of them. */
export const useAreAccountsAnswered = () =>
  useAppSelector(({ dashboard }) => {
    const { response, error } = dashboard.widgets.productSummary.accountLoanDeposit
    return Boolean(response || error)
  })
