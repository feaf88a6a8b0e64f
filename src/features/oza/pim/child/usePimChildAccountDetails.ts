import { useDispatch } from 'react-redux'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useLast } from '@/core/state/useLast'
import { sumAmounts } from '@/core/utils/amounts'
import { AccountType } from '@/features/products/holdings/pimAccounts'
import { AccountStatusForPimChildDashboard, pimChildFetchAccountDetails } from './state'

/** The child's accounts. Doesn't fetch them automatically. The last details stay while a refetch is pending. */
export function usePimChildAccountDetails() {
  const dispatch = useDispatch()
  const { accountDetails, init } = useAppSelector((state) => state.ozaPim.child.dashboard)
  const { loading, error, response } = accountDetails
  const last = useLast(response)
  const childAccountsData = error ? null : last
  const { accountStatusDto, accountLoanDepositSummary, totalGoalAmount, teenDetails } = childAccountsData ?? {}

  const accounts = accountLoanDepositSummary?.products?.acc ?? []
  const primaryAccountDetails = accounts.find(({ accountNo }) => accountNo === init.primaryAccountNo)
  const goalAccounts = accounts.filter(({ accountClassType }) => accountClassType === AccountType.WISP_SAVER_ACCOUNT)
  return {
    ...init,
    loading,
    error,
    fetchAccountDetails: () => void dispatch(pimChildFetchAccountDetails.request()),
    childAccountsData,
    isAccountActivated: init.accountStatus === AccountStatusForPimChildDashboard.ACTIVATED,
    accountActivationStatus: accountStatusDto?.bpmStatus ?? '',
    customerClarificationQuestions: accountStatusDto?.questionAnswerDtos ?? [],
    primaryAccountDetails,
    primaryAccountBalance: primaryAccountDetails?.availableBalance,
    totalGoalAmount,
    goalAccounts,
    currentSavings: sumAmounts(goalAccounts.map(({ availableBalance }) => availableBalance)),
    avatarLink: teenDetails?.avatarLink,
  }
}
