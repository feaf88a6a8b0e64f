import type { Translate } from '@/core/i18n/textKeys'
import type { MessageScreenInfo } from '@/core/components'
import { backToDashboard } from '@/core/navigation/navigationService'
import { NAVIGATOR_DOC_VAULT, ROUTE_DASHBOARD, ROUTE_KYC_PROFILE } from '@/core/navigation/routeNames'
import type { Navigate } from '@/core/navigation/screenProps'
import { showMessage } from '@/core/navigation/showMessage'
import type { ApiFailure } from '@/core/state/requestState'
import { NRIACCOUNTCREATION } from './state'

const TEXTS = 'codes.oza.nriBankPhase2.errorCommonScreen'

/** Shows why a check has failed. Other failures are shown by the app. */
export const tellFailedCheck =
  (t: Translate, navigation: Navigate) =>
  ({ errorCode }: ApiFailure, { tell }: { tell: () => void }) =>
    errorCode && NRIACCOUNTCREATION.includes(errorCode)
      ? showMessage(navigation, getNRIErrorMessage(t, errorCode))
      : tell()

export const genericError = (t: Translate): MessageScreenInfo => ({
  variant: 'error',
  closing: true,
  heading: t('codes.oza.nriBankPhase2.genericErrorMessage.errorMessage'),
  subHeading: t('codes.oza.nriBankPhase2.genericErrorMessage.errorDetails'),
  btnText: t('codes.oza.nriBankPhase2.genericErrorMessage.buttonLabel'),
  navTo: ROUTE_DASHBOARD,
})

/** The message for a failed check, with a button to the screen where the customer can resolve it. */
function getNRIErrorMessage(t: Translate, errorCode: string): MessageScreenInfo {
  const base = (kind: string) =>
    ({
      variant: 'error',
      heading: t(`${TEXTS}.${kind}.errorTitle`),
      subHeading: t(`${TEXTS}.${kind}.errorSubtitle`),
    }) as const
  const orHome = { btnText1: t(`${TEXTS}.kycExpiry.backDashboard`), onBtn1Press: backToDashboard }
  switch (errorCode) {
    case 'NRI_KYC_EXPIRY':
      return {
        ...base('kycExpiry'),
        ...orHome,
        btnText: t(`${TEXTS}.kycExpiry.buttonLabel`),
        navTo: ROUTE_KYC_PROFILE,
      }
    case 'NRI_EID_EXPIRY':
    case 'NRI_VISA_EXPIRY':
    case 'NRI_COMMON_ERROR':
      return {
        ...base('eidExpiry'),
        ...orHome,
        btnText: t(`${TEXTS}.eidExpiry.buttonLabel`),
        navTo: NAVIGATOR_DOC_VAULT,
      }
    case 'NRI_BLACKLIST_STATUS':
      return {
        ...base('blackListError'),
        btnText: t(`${TEXTS}.blackListError.backDashboard`),
        navTo: ROUTE_DASHBOARD,
      }
    default:
      return {
        heading: t(`${TEXTS}.kycExpiry.kycErrorTitle`),
        subHeading: t(`${TEXTS}.kycExpiry.kycErrorSubtitle`),
        btnText: t('common.back'),
      }
  }
}
