import { useDispatch } from 'react-redux'
import type { Dispatch } from 'redux'
import { errorFloatingMessage, warningFloatingMessage } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { buildConfig } from '@/core/config/buildConfig'
import { backToDashboard, finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_LOANS_GENERIC_LANDING, ROUTE_LOANS_GENERIC_REJECTION } from '@/core/navigation/routeNames'
import type { Order } from '@/core/state/defineRequest'
import { type ApiFailure, isRefusal } from '@/core/state/requestState'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOrder } from '@/core/state/useOrder'
import { THEMES, USERTYPES } from '@/themes/segments'
import { useAppTheme } from '@/themes/useAppTheme'
import type { Rejection } from '../results/routes'
import { CUSTOMER_TYPE, type LoanProductType, PRODUCT_TYPE } from './loansEnums'
import { clearPersonalLoanJourney, setProductType } from './state'
import { type LoanText, useLoanTranslation } from './useLoanTranslation'

export const amountOf = (typed: string) => Number(typed.replaceAll(',', '')) || 0

export const useLoanJourney = () => useAppSelector((state) => state.loans.personalLoanJourney.shared)

/** Somebody without an account here; the journey itself knows, whatever the bank's answers name. */
export const useIsNewcomer = () => useLoanJourney().customerType === CUSTOMER_TYPE.NTB

/** Shows the app in the brand of the product that somebody new has chosen. */
export function useProductTheme() {
  const dispatch = useDispatch()
  const { select } = useAppTheme()
  return {
    setProductTheme(productType: LoanProductType) {
      dispatch(setProductType(productType))
      select({
        userSegments: productType === PRODUCT_TYPE.CONVENTIONAL ? THEMES.CONVENTIONAL : productType,
        userType: USERTYPES.RETAIL,
        countryCode: buildConfig.COUNTRY_CODE,
      })
    },
  }
}

export function onExitJourney(dispatch: Dispatch) {
  backToDashboard()
  dispatch(clearPersonalLoanJourney())
}

/** The way out of a screen that has no way back; the back key takes it too. */
export function useLoanExit() {
  const dispatch = useDispatch()
  const exit = () => onExitJourney(dispatch)
  useBackKey(exit)
  return exit
}

export const reject = (texts: Rejection) => finishJourney(ROUTE_LOANS_GENERIC_REJECTION, texts)

export const refusalText = (lt: LoanText, error: ApiFailure) =>
  isRefusal(error)
    ? lt(`refusals.${error.errorCode}`, { defaultValue: '' }) || error.errorMessage || lt('refusals.general')
    : lt('refusals.unheard')

/** Tells of a refusal over the filled step. */
export function useRefusalBanner() {
  const lt = useLoanTranslation()
  const dispatch = useDispatch()
  return (error: ApiFailure) => errorFloatingMessage(dispatch, refusalText(lt, error), true)
}

/** After a lost answer somebody new sees how far the application has come: the landing asks the bank. */
export function useLookAtLanding() {
  const lt = useLoanTranslation()
  const dispatch = useDispatch()
  return () => {
    finishJourney(ROUTE_LOANS_GENERIC_LANDING)
    warningFloatingMessage(dispatch, lt('ntbLanding.unsure'), true)
  }
}

/** Sends details that may be sent again without harm: whatever goes wrong, the filled step stays. */
export function useCapture<Payload, Response>(
  order: Order<Payload, Response>,
  onSuccess?: (response: Response, payload: Payload) => unknown,
) {
  const tell = useRefusalBanner()
  return useOrder(order, { onSuccess, onError: tell, onLost: tell })
}
