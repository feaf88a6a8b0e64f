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

/** Whether the applicant has no account here. Comes from the journey, as responses may not contain it. */
export const useIsNewcomer = () => useLoanJourney().customerType === CUSTOMER_TYPE.NTB

/** Switches the app to the brand of the product that a new applicant has chosen. */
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

/** Leaves a screen that has no back button. The back key does the same. */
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

/** Returns a function that shows a refusal as a banner, while the step stays open. */
export function useRefusalBanner() {
  const lt = useLoanTranslation()
  const dispatch = useDispatch()
  return (error: ApiFailure) => errorFloatingMessage(dispatch, refusalText(lt, error), true)
}

/** After a lost order, opens a new applicant's landing page, which fetches the status of the application. */
export function useLookAtLanding() {
  const lt = useLoanTranslation()
  const dispatch = useDispatch()
  return () => {
    finishJourney(ROUTE_LOANS_GENERIC_LANDING)
    warningFloatingMessage(dispatch, lt('ntbLanding.unsure'), true)
  }
}

/** For details that are safe to send again: after any failure the step stays open with its input. */
export function useCapture<Payload, Response>(
  order: Order<Payload, Response>,
  onSuccess?: (response: Response, payload: Payload) => unknown,
) {
  const showRefusal = useRefusalBanner()
  return useOrder(order, { onSuccess, onError: showRefusal, onLost: showRefusal })
}
