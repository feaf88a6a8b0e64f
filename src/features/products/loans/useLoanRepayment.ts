import { useDispatch } from 'react-redux'
import type { ApiFailure } from '@/core/state/requestState'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOutcome } from '@/core/state/useOutcome'
import { loanRepaymentActivityClear, loanRepaymentActivityRequest, SetSelectedProductDetails } from '../state'
import type { LoanRepaymentInquiry } from '../types'

/** The repayments of the loan that the customer looks at; they are kept with its details. */
export function useLoanRepayment(onError: (error: ApiFailure) => void = () => {}, onSuccess: () => void = () => {}) {
  const dispatch = useDispatch()
  const selected = useAppSelector((state) => state.products.productDetails.selectedItem)
  const loanRepaymentInfo = useAppSelector((state) => state.products.loan.loanRepayment)

  useOutcome(loanRepaymentInfo, {
    onSuccess: (loanRepaymentTransactions) => {
      const productDetails = { ...selected?.productDetails, loanRepaymentTransactions }
      dispatch(SetSelectedProductDetails({ ...selected, productDetails }))
      onSuccess()
    },
    onError,
  })

  return {
    loanRepaymentInfo,
    getRepaymentTransactions: (inquiry: LoanRepaymentInquiry) => void dispatch(loanRepaymentActivityRequest(inquiry)),
    clearRepaymentInfo: () => void dispatch(loanRepaymentActivityClear()),
  }
}
