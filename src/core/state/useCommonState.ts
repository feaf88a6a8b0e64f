import { useDispatch, useSelector } from 'react-redux'
import type { RootState } from '@/core/app/rootReducer'
import {
  clearAccountSummary,
  type IbanCheck,
  requestAccountSummary,
  requestIbanValidation,
  requestIbanValidationClear,
} from './commonState'

export function useAccountSummary() {
  const dispatch = useDispatch()
  return {
    accountSummaryResponse: useSelector((state: RootState) => state.commonState.accountSummary),
    requestAccountSummary: (identifier: string) => {
      dispatch(requestAccountSummary(identifier))
    },
    clearRequestAccountSummary: () => {
      dispatch(clearAccountSummary())
    },
  }
}

export function useIbanValidation() {
  const dispatch = useDispatch()
  return {
    ibanSummaryResponse: useSelector((state: RootState) => state.commonState.ibanSummary),
    requestIbanValidation: (request: IbanCheck) => {
      dispatch(requestIbanValidation(request))
    },
    clearIbanValidation: () => {
      dispatch(requestIbanValidationClear())
    },
  }
}
