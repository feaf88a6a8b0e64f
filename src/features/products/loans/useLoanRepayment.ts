import { useDispatch } from 'react-redux'
import { useRead } from '@/core/state/useRead'
import { useSelectedProduct } from '../page/useSelectedProduct'
import type { LoanRepaymentInquiry } from '../shared/types'
import { loanRepayment, SetSelectedProductDetails } from '../state'

/** The repayments of the selected loan, which are stored with its details. */
export function useLoanRepayment(inquiry: LoanRepaymentInquiry) {
  const dispatch = useDispatch()
  const selected = useSelectedProduct()
  return useRead(loanRepayment, inquiry, {
    onSuccess: (loanRepaymentTransactions) => {
      const productDetails = { ...selected?.productDetails, loanRepaymentTransactions }
      dispatch(SetSelectedProductDetails({ ...selected, productDetails }))
    },
  })
}
