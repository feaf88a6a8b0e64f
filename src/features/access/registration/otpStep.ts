import type { TextKey, Translate } from '@/core/i18n/textKeys'
import { ROUTE_PRELOGIN_OTP } from '@/core/navigation/routeNames'
import type { Navigation } from '@/core/navigation/screenProps'
import { COUNTRY } from '@/core/state/appActions'
import type { OtpConfig } from '../otp/state'
import { CardAuthType } from '../shared/types'
import { getSuccessByType } from './cardAuthForms'
import type { CardAuthAnswer } from './state'

const headers: Partial<Record<CardAuthType, [text: TextKey, progress: number]>> = {
  [CardAuthType.SIGN_UP]: ['signup.headerText', 0.32],
  [CardAuthType.GENERATE_SIGNUP_PASSWORD_CIF_ACCOUNT]: ['signup.headerText', 0.32],
  [CardAuthType.GENERATE_PASSWORD]: ['resetPassword.headerText', 0.7],
  [CardAuthType.GENERATE_PASSWORD_CIF_ACCOUNT]: ['resetPassword.headerText', 0.7],
}

type Journey = { type: CardAuthType; country?: string; t: Translate; navigation: Navigation }

/** Opens the one-time password after the card or account check, and then the journey's next step. */
export function openOtpStep(response: CardAuthAnswer, { type, country = COUNTRY.AE, t, navigation }: Journey) {
  const { identifier, mobileNumber = '', flow } = response
  const [text = 'retrieveUn.headerText', progress] = headers[type] ?? []
  const ownFlow = type === CardAuthType.GENERATE_PASSWORD_CIF_ACCOUNT ? CardAuthType.GENERATE_PASSWORD : type
  const otpConfig: OtpConfig = {
    header: { headerText: t(text), progress },
    apiPayload: { identifier, country, mobileNumber, flow: flow || ownFlow },
    onSuccessHandler: () => {
      const next = getSuccessByType(type)
      if (next) navigation.navigate(next, { type })
    },
  }
  navigation.navigate(ROUTE_PRELOGIN_OTP, { otpConfig })
}
