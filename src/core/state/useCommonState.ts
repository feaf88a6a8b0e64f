/*
 * Pairs two parts of `state.commonState` with functions that dispatch their request and clear
 * actions, so that a screen needs neither the selector nor the actions.
 */
import { useDispatch } from 'react-redux'
import { useAppSelector } from '@/core/state/useAppSelector'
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
    accountSummaryResponse: useAppSelector((state) => state.commonState.accountSummary),
    // Returns nothing, so callers follow the selected state instead. It is a new function on each
    // render, which matters in dependency lists.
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
    ibanSummaryResponse: useAppSelector((state) => state.commonState.ibanSummary),
    requestIbanValidation: (request: IbanCheck) => {
      dispatch(requestIbanValidation(request))
    },
    clearIbanValidation: () => {
      dispatch(requestIbanValidationClear())
    },
  }
}
