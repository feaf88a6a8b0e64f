import { useEffect, useEffectEvent } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import type { RootState } from '@/core/app/rootReducer'
import type { ApiFailure } from '@/core/state/requestState'
import { loanRepaymentActivityClear, loanRepaymentActivityRequest, SetSelectedProductDetails } from '../state'
import type { LoanRepaymentInquiry } from '../types'

/** The repayments of the loan that the customer looks at; they are kept with its details. */
export function useLoanRepayment(onError: (error: ApiFailure) => void = () => {}, onSuccess: () => void = () => {}) {
  const dispatch = useDispatch()
  const selected = useSelector((state: RootState) => state.products.productDetails.selectedItem)
  const loanRepaymentInfo = useSelector((state: RootState) => state.products.loan.loanRepayment)

  const report = useEffectEvent(() => {
    const { response, error } = loanRepaymentInfo
    if (response) {
      const productDetails = { ...selected?.productDetails, loanRepaymentTransactions: response }
      dispatch(SetSelectedProductDetails({ ...selected, productDetails }))
      onSuccess()
    } else if (error) onError(error)
  })
  useEffect(() => report(), [loanRepaymentInfo])

  return {
    loanRepaymentInfo,
    getRepaymentTransactions: (inquiry: LoanRepaymentInquiry) => void dispatch(loanRepaymentActivityRequest(inquiry)),
    clearRepaymentInfo: () => void dispatch(loanRepaymentActivityClear()),
  }
}
