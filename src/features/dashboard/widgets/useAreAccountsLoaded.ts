import { useAppSelector } from '@/core/state/useAppSelector'

/**
 * The accounts are the most important part of the home, so content below the screen's edge waits for their response.
 */
export const useAreAccountsLoaded = () =>
  useAppSelector(({ dashboard }) => {
    const { response, error } = dashboard.widgets.productSummary.accountLoanDeposit
    return Boolean(response || error)
  })
