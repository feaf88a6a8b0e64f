import { useTranslation } from 'react-i18next'
import { reportClick } from '@/core/analytics/reportClick'
import { finishJourney, navigate } from '@/core/navigation/navigationService'
import { ROUTE_BIOMETRIC_LOADER, ROUTE_VEVO_REGISTRATION_SUCCESS } from '@/core/navigation/routeNames'
import { showMessage } from '@/core/navigation/showMessage'
import { useOrder } from '@/core/state/useOrder'
import { backToWallet } from '../shared/backToWallet'
import { saveVevoRegistrationDetails } from '../shared/channel'
import { useVevoInitStatus, useVevoWalletData } from '../shared/hooks'

function useVevoRegistrationSuccessNavigation() {
  const { biometricSupportedDevice, biometricRegistered } = useVevoInitStatus()
  return function navigateToVevoSuccessScreen() {
    reportClick('Registration_Successful')
    if (biometricSupportedDevice && !biometricRegistered) return finishJourney(ROUTE_BIOMETRIC_LOADER)
    const biometricStatus = biometricSupportedDevice ? 'BIOMETRIC_REGISTERED' : 'NO_BIOMETRIC_SUPPORT'
    finishJourney(ROUTE_VEVO_REGISTRATION_SUCCESS, { biometricStatus })
  }
}

/**
 * The last step of a registration: stores the new wallet at the bank. If that fails, the wallet's tab offers it again.
 */
export function useSaveRegistration() {
  const { t } = useTranslation()
  const { dfp } = useVevoWalletData()
  const showUnsaved = () =>
    showMessage(
      { navigate },
      {
        variant: 'warning',
        closing: true,
        heading: t('vevo.registration.unsaved.title'),
        subHeading: t('vevo.registration.unsaved.message'),
        btnText: t('vevo.backToWallet'),
        navTo: backToWallet,
      },
    )
  const { send, waiting } = useOrder(saveVevoRegistrationDetails, {
    onSuccess: useVevoRegistrationSuccessNavigation(),
    onError: showUnsaved,
    onLost: showUnsaved,
  })
  return {
    save: (walletId: string, mobileNumber: string) => send({ walletId, dfp, mobileNo: `0${mobileNumber}` }),
    waiting,
  }
}
