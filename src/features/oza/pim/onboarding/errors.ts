import type { KeyIn, TextKey, Translate } from '@/core/i18n/textKeys'
import { getEventPrefix, getScreenName } from '@/core/analytics/eventNames'
import { navigate } from '@/core/navigation/navigationService'
import { ROUTE_PIMCHILD_ETB_ONBOARDING_ERROR_SCREEN } from '@/core/navigation/routeNames'
import type { ApiFailure } from '@/core/state/requestState'
import { BannerType } from '@/features/dashboard/home/bannerConfigs'
import {
  EFRInfoErrorCodes,
  EFROCRAPIErrorCodes,
  EfrErrorCodes,
  ERFLivenessCheckCodes,
  EtbChildOnboardingErrorCodes,
  MoengageErroCodeSuffix,
} from '@/features/identity/shared/errorCodes'
import '@/features/identity/faceCheck/texts'

/** The texts of each error code. `stop` ends the journey. */
type Table = Record<string, [texts: `codes.oza.pim.etbChildOnboarding.errors.${string}`, ending?: 'stop']>

/** Codes with an analytics event of their own. */
const counted: Table = {
  [EFROCRAPIErrorCodes.E_JOURNEY_ACCOUNT_ALREADY_EXIST]: ['codes.oza.pim.etbChildOnboarding.errors.exists', 'stop'],
  [EFROCRAPIErrorCodes.E_ABOVE_17]: ['codes.oza.pim.etbChildOnboarding.errors.tooOld', 'stop'],
  [EFROCRAPIErrorCodes.E_UNDER_12]: ['codes.oza.pim.etbChildOnboarding.errors.tooYoung', 'stop'],
  [EtbChildOnboardingErrorCodes.E_INVALID_OCR_AGE_ABOVE_17]: ['codes.oza.pim.etbChildOnboarding.errors.tooOld', 'stop'],
  [EtbChildOnboardingErrorCodes.E_INVALID_OCR_AGE_UNDER_12]: [
    'codes.oza.pim.etbChildOnboarding.errors.tooYoung',
    'stop',
  ],
  [ERFLivenessCheckCodes.E_EFR_TECHNICAL_ERROR]: ['codes.oza.pim.etbChildOnboarding.errors.livenessCheckFailed'],
  [ERFLivenessCheckCodes.E_EFR_INPUT_VALIDATION_FAILED]: [
    'codes.oza.pim.etbChildOnboarding.errors.livenessCheckFailed',
  ],
  [ERFLivenessCheckCodes.E_EFR_LIVELINESS_NO_MATCH]: ['codes.oza.pim.etbChildOnboarding.errors.livenessSoftStop'],
  [ERFLivenessCheckCodes.E_EFR_LIVELINESS_NO_MATCH_STOP]: [
    'codes.oza.pim.etbChildOnboarding.errors.livenessHardStop',
    'stop',
  ],
  [EfrErrorCodes.LIVENESS_CHECK_FAILED]: ['codes.oza.pim.etbChildOnboarding.errors.livenessCheckFailed'],
  [EfrErrorCodes.LIVENESS_CHECK_MAX_RETRIES]: ['codes.oza.pim.etbChildOnboarding.errors.livenessHardStop', 'stop'],
  [EFRInfoErrorCodes.E_JOURNEY_NOT_ALLOWED_SOW_LIMIT_REACHED]: [
    'codes.oza.pim.etbChildOnboarding.errors.branch',
    'stop',
  ],
  [EFRInfoErrorCodes.E_JOURNEY_NOT_ALLOWED_L3_CUSTOMER]: ['codes.oza.pim.etbChildOnboarding.errors.branch', 'stop'],
}
const known: Table = {
  ...counted,
  [EtbChildOnboardingErrorCodes.E_OZA_PIM_ELIGIBILITY_CHECK]: [
    'codes.oza.pim.etbChildOnboarding.errors.notEligible',
    'stop',
  ],
  [EFROCRAPIErrorCodes.E_JOURNEY_ACCOUNT_BLACKLISTED]: ['codes.oza.pim.etbChildOnboarding.errors.branch', 'stop'],
  [EFROCRAPIErrorCodes.E_INVALID_OCR_EID_EXPIRED]: ['codes.oza.pim.etbChildOnboarding.errors.expired'],
  [EFROCRAPIErrorCodes.E_INVALID_OCR_BLANK]: ['codes.oza.pim.etbChildOnboarding.errors.unreadable'],
  [EFROCRAPIErrorCodes.E_OCR_UNABLE_TO_PROCESS]: ['codes.oza.pim.etbChildOnboarding.errors.unreadable'],
  [EFRInfoErrorCodes.E_CREATE_USERNAME_FAILED]: ['codes.oza.pim.etbChildOnboarding.errors.credentials'],
}

export function getPimErrorMessage(t: Translate, errorCode: string) {
  const [texts = 'codes.oza.pim.etbChildOnboarding.errors.generic', ending] = known[errorCode] ?? []
  return {
    errorMessage: t(`${texts}.errorMessage`),
    errorDetails: t(`${texts}.errorDetails`),
    buttonLabel: t(ending ? 'common.backToHome' : 'common.tryAgain'),
    stop: Boolean(ending),
  }
}

export const getErrorEventName = (errorCode: string) =>
  `${getEventPrefix()}${errorCode in counted ? errorCode : MoengageErroCodeSuffix.Others}_${getScreenName()}`

export const showError = ({ errorCode }: ApiFailure) =>
  navigate(ROUTE_PIMCHILD_ETB_ONBOARDING_ERROR_SCREEN, { errorCode: errorCode ?? '' })

/** Handlers for a step that only overwrites earlier data, so it can be repeated after a lost response. */
export const repeatableForChild = { onError: showError, onLost: showError }

/** The message for a parent whose own details need an update. */
export function getKycErrorData(bannerType: string | undefined, t: Translate) {
  const kind =
    bannerType === BannerType.ID_EXPIRY_BANNER
      ? 'codes.oza.pim.etbChildOnboarding.started.error.id'
      : 'codes.oza.pim.etbChildOnboarding.started.error.kyc'
  const text = (name: KeyIn<typeof kind>) => t(`${kind}.${name}` as TextKey)
  return {
    heading: text('heading'),
    message: text('message'),
    secondaryCta: text('secondaryCta'),
    primaryCta: text('primaryCta'),
    info: bannerType === BannerType.KYC_EXPIRY_BANNER ? text('info') : undefined,
  }
}
