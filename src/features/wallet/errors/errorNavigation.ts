import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { backToDashboard, finishJourney, navigate } from '@/core/navigation/navigationService'
import {
  ROUTE_VEVO_GENERIC_ERROR,
  ROUTE_VEVO_PAYMENT_ERROR,
  ROUTE_VEVO_REGISTRATION_USER_ERROR,
} from '@/core/navigation/routeNames'
import { showMessage } from '@/core/navigation/showMessage'
import type { ApiFailure } from '@/core/state/requestState'
import type { AttemptedPayment } from '../routes'
import { genericRegistrationError, getVevoSdkErrorInfo } from '../sdk/errorCodes'
import { resetInitError } from '../sdk/init'

export function useVevoPaymentErrorNavigation() {
  const { t } = useTranslation()
  function navigateToErrorScreen({ message: error = '' }: ApiFailure, payment: AttemptedPayment) {
    const known = getVevoSdkErrorInfo(error)
    if (known.type !== 'COMMON_ERROR_SCREEN') return finishJourney(ROUTE_VEVO_GENERIC_ERROR)
    const texts = { heading: t(known.heading), subHeading: t(known.subHeading), btnText: t(known.buttonText) }
    navigate(ROUTE_VEVO_PAYMENT_ERROR, { info: { ...texts, ...payment, error } })
  }
  return { navigateToErrorScreen }
}

export function useVevoRegistrationErrorNavigation() {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  function navigateToErrorScreen({ message: exception = '' }: ApiFailure) {
    // Restarts the wallet on the next visit, which also finds a wallet that exists already.
    dispatch(resetInitError())
    const info = getVevoSdkErrorInfo(exception, { ofCreation: true })
    if (info.type === 'SPECIFIC') return finishJourney(ROUTE_VEVO_REGISTRATION_USER_ERROR, { info: { exception } })
    const { heading, subHeading, buttonText } = info.type === 'GENERIC' ? genericRegistrationError : info
    showMessage(
      { navigate },
      {
        variant: 'error',
        closing: true,
        customerCare: info.type === 'GENERIC',
        heading: t(heading),
        subHeading: t(subHeading),
        btnText: t(buttonText),
        onBtnPress: backToDashboard,
      },
    )
  }
  return { navigateToErrorScreen }
}
